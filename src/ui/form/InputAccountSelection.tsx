import type { ComponentProps } from 'react'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Button from '@/ui/buttons/Button'
import { EditionTextField } from './InputField'
import { type BoundProps, withField } from './withField'

type Props = Omit<ComponentProps<typeof EditionTextField>, 'lockLabel'> & {
  buttonLabel: string
  /** The customer wants the list of accounts. `choose` writes a number into the field. */
  onPress: (choose: (accountNumber: string) => void) => void
  /** Told every text, typed or chosen. */
  onChangeText?: (text: string) => void
  /** Keeps the label raised, while the list is open. */
  lockFieldOpen?: boolean
  /** Hides the button, when there is no account to choose. */
  disableInline?: boolean
}

/** An account number, typed or, from the focused and empty field, chosen. */
export function DInputAccountSelection({
  buttonLabel,
  onPress,
  onChangeText,
  onValueChange,
  lockFieldOpen,
  disableInline,
  inputProps,
  style,
  theme: _,
  ...field
}: Themed<Props, typeof styles>) {
  function change(text: string) {
    onValueChange?.(text)
    onChangeText?.(text)
  }

  const renderInline = (filled: boolean, focused: boolean) =>
    focused && !filled && !disableInline ? (
      <Button type="rounded" testID="selectCreditAccount" onPress={() => onPress(change)} style={style.button}>
        {buttonLabel}
      </Button>
    ) : null

  return (
    <EditionTextField
      maxLength={34}
      withoutBlanks
      {...field}
      lockLabel={lockFieldOpen}
      onValueChange={change}
      inputProps={{ ...inputProps, renderInline }}
      style={style.parent}
    />
  )
}
DInputAccountSelection.displayName = 'InputAccountSelection'

const styles = (theme: Theme, { type }: Props) =>
  StyleSheet.create({ button: { backgroundColor: theme.color(), marginRight: type === 'simple' ? spacings.xs : 0 } })

const Field = withField(inject(DInputAccountSelection, styles))

export default function InputAccountSelection(props: BoundProps<Props>) {
  return <Field testID="InputAccountSelection" {...props} />
}

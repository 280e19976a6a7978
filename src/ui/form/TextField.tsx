/*
 * Draws a caption above a boxed input. `useTextField` turns the props into those of the input and
 * tells whether it has focus; `FieldRow` receives the same props and the focus and stands around
 * the box. The caption is hidden from screen readers, as the input bears the name.
 */
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import FieldRow from './FieldRow'
import Input from './Input'
import { type CommonFieldProps, useTextField } from './useTextField'

export type TextFieldProps = CommonFieldProps & {
  /** For dark backgrounds. */
  contrast?: boolean
}

/** A label above a boxed input. */
export function DTextField(props: Themed<TextFieldProps, typeof styles>) {
  const { label, contrast, style } = props
  // When the screen empties the value, this field does not report it back as a change.
  const { input, focused } = useTextField({ ...props, reportsEmptiedValue: false })

  // What the hook returns is spread after the defaults of the box and may replace them. The text
  // style is set last, on top of the hook's `textInputProps`, so that these survive except for a
  // style of their own.
  return (
    <View style={style.parent}>
      {label ? (
        <View aria-hidden style={style.label}>
          <Text type="captionsmall" color={contrast ? 'white-disabled' : 'dark-light'} numberOfLines={0}>
            {label.toUpperCase()}
          </Text>
        </View>
      ) : null}
      <FieldRow field={props} focused={focused} iconSize="sm">
        <Input
          outline
          visibilityToggleIconColor="primary"
          style={style.box}
          {...input}
          textInputProps={{ ...input.textInputProps, style: style.text }}
        />
      </FieldRow>
    </View>
  )
}
DTextField.displayName = 'TextField'

const styles = (theme: Theme) =>
  StyleSheet.create({
    label: { marginBottom: spacings.xs },
    box: { backgroundColor: theme.color('primary', 'light'), borderColor: 'transparent' },
    text: { padding: spacings.sm },
  })

export default inject(DTextField, styles)

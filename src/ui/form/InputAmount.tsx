import { type ReactNode, use, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import {
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { useIsFocused } from '@/navigation/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import { minimumTarget } from '@/ui/base/Touchable'
import { IsCovered } from '@/ui/screen/IsCovered'
import { useEnterSubmit } from './EnterKey'
import FormErrorMessage from './FormErrorMessage'
import { focusLine } from './focusLine'
import SystemInput from './SystemInput'
import { useAmountEntry } from './useAmountEntry'

export type InputAmountProps = Omit<TextInputProps, 'value' | 'defaultValue' | 'style'> & {
  /**
   * A text is what a form holds, and all that shows. A number may be typed over until it changes. Without one, as with
   * `null` or NaN, the entry keeps what it holds.
   */
  value?: number | string | null
  /** Told the amount as a text with a point and all its decimals: "1234.50". */
  onValueChange?: (amount: string) => void
  /** 0 where whole units are typed. Cents that `value` has show all the same. */
  minimumFractionDigits?: number
  error?: string
  /** Under the amount, followed by `currency`. */
  caption?: string
  currency?: string
  onDone?: () => void
  /** The done key submits the form. */
  submitOnDone?: boolean
  getInputRef?: (input: TextInputInstance | null) => void
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

const fullSize = scale.vertical(34)
/** So many characters fit the narrowest phone at full size. */
const roomFor = 13
const errorText = { align: 'right' } as const

/**
 * Digits shift in from the right, as on a cash register. The first one behind an amount that was filled in begins a new
 * amount. It takes the focus whenever its screen does.
 */
export function DInputAmount({
  value,
  onValueChange,
  minimumFractionDigits: decimals = 2,
  error,
  caption,
  currency,
  onDone,
  submitOnDone,
  getInputRef,
  editable = true,
  autoFocus = editable,
  style,
  containerStyle,
  ...props
}: InputAmountProps) {
  const intl = useIntl()
  const theme = useTheme()
  const submit = useEnterSubmit()
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(getInputRef, () => input.current, [])

  const isFocused = useIsFocused()
  const entry = useAmountEntry(value, decimals, isFocused, onValueChange)
  const { shown } = entry

  const isCovered = use(IsCovered)
  const takesFocus = isFocused && !isCovered && autoFocus
  useEffect(() => {
    if (takesFocus) input.current?.focus()
  }, [takesFocus])

  function done() {
    onDone?.()
    if (submitOnDone) submit?.()
  }

  const look = {
    color: theme.color('common', 'black'),
    fontFamily: theme.fontFamily('title'),
    fontSize: fullSize * Math.min(1, roomFor / shown.length),
  }

  return (
    <View style={[styles.container, containerStyle]}>
      <FocusLine>
        <SystemInput
          filled={shown !== ''}
          aria-label={intl.formatMessage({ id: 'app.amount' })}
          accessibilityHint={error}
          {...{ 'aria-invalid': Boolean(error) }}
          keyboardType="number-pad"
          returnKeyType="done"
          autoComplete="off"
          caretHidden
          maxFontSizeMultiplier={1}
          placeholder={entry.format(0)}
          placeholderTextColor={theme.color('dark', 'light')}
          {...props}
          ref={input}
          editable={editable}
          autoFocus={autoFocus && !isCovered}
          value={shown}
          selection={entry.selection}
          onSelectionChange={({ nativeEvent }) => entry.mark(nativeEvent.selection)}
          onChangeText={entry.type}
          onSubmitEditing={done}
          style={[styles.amount, look, style]}
        />
      </FocusLine>
      <FormErrorMessage errorMessage={error} textProps={errorText} />
      {/* Keeps the error's room, so that it moves nothing. */}
      {!error && (
        <View aria-hidden>
          <Text type="footnote">{'\u00a0'}</Text>
        </View>
      )}
      {caption || currency ? (
        <Text type="caption" color="dark-light" align="right" numberOfLines={0}>
          {caption ? `${caption.trimEnd()} ` : ''}
          <Text type="callout">{currency?.toUpperCase()}</Text>
        </Text>
      ) : null}
    </View>
  )
}

/** Draws itself alone: the input, drawn anew as it gets the focus, would lose what was marked in it by then. */
function FocusLine({ children }: { children: ReactNode }) {
  const theme = useTheme()
  const [hasFocus, setHasFocus] = useState(false)
  return (
    <View
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.line, hasFocus && focusLine(theme)]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { padding: spacings.md },
  line: { borderBottomWidth: 1, borderColor: 'transparent' },
  amount: {
    height: Math.max(minimumTarget, 1.3 * fullSize),
    padding: 0,
    textAlign: 'right',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})

export default DInputAmount

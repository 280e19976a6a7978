import { type ReactNode, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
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
import { amountText, decimalsOf, typedAmount, withoutDecimals } from './amountText'
import { useEnterSubmit } from './EnterKey'
import FormErrorMessage from './FormErrorMessage'
import { focusLine } from './focusLine'
import SystemInput from './SystemInput'

export type InputAmountProps = Omit<TextInputProps, 'value' | 'defaultValue' | 'style'> & {
  /** Without one, or with NaN, the entry keeps what it holds. */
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

  const given = amountText(value, decimals)
  const [amount, setAmount] = useState(given ?? '')
  if (given !== undefined && given !== amount) setAmount(given)
  const [ownAmount, setOwnAmount] = useState<string>()
  const isFilledIn = amount !== ownAmount
  const typedOver = useRef('')
  const [marked, setMarked] = useState<{ start: number; end: number }>()

  // A value that the screen sets is told in the same form as a typed one.
  const known = useRef(amount)
  const report = useEffectEvent((text: string) => onValueChange?.(text))
  useEffect(() => {
    if (given && given !== known.current && given !== value) report(given)
    known.current = given ?? known.current
  }, [given, value])

  // Who comes back to the screen types anew, and doesn't go on with what they typed before.
  const isFocused = useIsFocused()
  const [wasFocused, setWasFocused] = useState(isFocused)
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused)
    setOwnAmount(undefined)
  }

  const isCovered = use(IsCovered)
  const takesFocus = isFocused && !isCovered && autoFocus
  useEffect(() => {
    if (takesFocus) input.current?.focus()
  }, [takesFocus])

  /** `text` without a filled-in amount, which a phone's field keeps in front of the new one until that is drawn. */
  function ownPart(text: string) {
    const isDrawn = text.slice(0, -1) === shown || text === shown.slice(0, -1)
    if (isFilledIn && !hasMark) typedOver.current = /\d/.test(text.slice(shown.length)) ? shown : ''
    else if (isDrawn || hasMark) typedOver.current = ''
    return text.startsWith(typedOver.current) ? text.slice(typedOver.current.length) : text
  }

  function type(text: string) {
    const own = ownPart(text)
    const typed = typedAmount(decimals > 0 ? own : withoutDecimals(own, own === text ? shown : ''), decimals)
    if (typed === undefined) return
    known.current = typed
    setAmount(typed)
    setMarked(undefined)
    // A sign that changes nothing doesn't make a filled-in amount the customer's.
    if (!isFilledIn || own !== text || typed !== amount) setOwnAmount(typed)
    onValueChange?.(typed)
  }

  function done() {
    onDone?.()
    if (submitOnDone) submit?.()
  }

  function format(number: number) {
    const digits = decimalsOf(number, decimals)
    return intl.formatNumber(number, { minimumFractionDigits: digits, maximumFractionDigits: digits })
  }
  const shown = Number(amount) !== 0 || (ownAmount !== undefined && amount) ? format(Number(amount)) : ''
  const hasMark = marked !== undefined && marked.start !== marked.end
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
          placeholder={format(0)}
          placeholderTextColor={theme.color('dark', 'light')}
          {...props}
          ref={input}
          editable={editable}
          autoFocus={autoFocus && !isCovered}
          value={shown}
          // The caret can't be seen: left where a finger put it, it would take digits in the middle of the amount.
          selection={hasMark ? marked : { start: shown.length, end: shown.length }}
          onSelectionChange={({ nativeEvent }) => setMarked(nativeEvent.selection)}
          onChangeText={type}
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
          <Text type="callout">{currency}</Text>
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

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { amountText, decimalsOf, typedAmount, withoutDecimals } from './amountText'
import type { InputAmountProps } from './InputAmount'

/** What an amount's field holds, and what a key makes of it. */
export function useAmountEntry(
  value: InputAmountProps['value'],
  decimals: number,
  isFocused: boolean,
  onValueChange: InputAmountProps['onValueChange'],
) {
  const intl = useIntl()
  const given = amountText(value, decimals)
  const [amount, setAmount] = useState(given ?? '')
  // A text is what a form holds: nothing else may show. A number counts when it changes, and may be typed over.
  const [taken, setTaken] = useState(value)
  const isNew = !Object.is(value, taken)
  if (isNew) setTaken(value)
  if (given !== undefined && given !== amount && (isNew || typeof value === 'string')) setAmount(given)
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
  const [wasFocused, setWasFocused] = useState(isFocused)
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused)
    setOwnAmount(undefined)
  }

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

  function format(number: number) {
    const digits = decimalsOf(number, decimals)
    return intl.formatNumber(number, { minimumFractionDigits: digits, maximumFractionDigits: digits })
  }
  const shown = Number(amount) !== 0 || (ownAmount !== undefined && amount) ? format(Number(amount)) : ''
  const hasMark = marked !== undefined && marked.start !== marked.end
  // The caret can't be seen: left where a finger put it, it would take digits in the middle of the amount.
  const selection = hasMark ? marked : { start: shown.length, end: shown.length }

  return { shown, selection, mark: setMarked, type, format }
}

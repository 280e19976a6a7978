import { zelboLimit } from '@/utils/businessConstants'

const mostWholeDigits = String(Math.trunc(zelboLimit)).length

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** The digits of a text, shifted in from the right: "1,23" and "4" make "12.34". Nothing for one above the limit. */
export function typedAmount(text: string, decimals: number) {
  const digits = digitsOf(text)
    .replace(/^0+/, '')
    .padStart(decimals + 1, '0')
  const point = digits.length - decimals
  if (point > mostWholeDigits) return undefined
  return decimals > 0 ? `${digits.slice(0, point)}.${digits.slice(point)}` : digits
}

/**
 * The text of a field of whole units without its decimals. A pasted "1500,00" is 1500, and "1.500" has thousands. Fast
 * fingers leave "1.5000" behind a `shown` "1.500": that is 15000. A backspace in "850,75" leaves 850.
 */
export function withoutDecimals(text: string, shown: string) {
  const whole = shown.replace(/[.,]\d\d$/, '')
  if (whole !== shown && text.startsWith(shown.slice(0, whole.length + 1))) return whole
  if (shown.startsWith(text)) return text
  const isTyped = shown !== '' && digitsOf(text).startsWith(digitsOf(shown))
  return text.replace(isTyped ? /[.,]\d{0,2}\D*$/ : /[.,](?!\d{3}(?!\d))\d*\D*$/, '')
}

/** Cents that a screen has set are not rounded away, also where fewer decimals are typed. */
export const decimalsOf = (amount: number, least: number) =>
  Number(amount.toFixed(least)) === amount ? least : Math.max(least, 2)

/** A value as the field reports it. Empty for an emptied one, and nothing for what is no number. */
export function amountText(value: number | string | null | undefined, decimals: number) {
  if (value === '') return ''
  const amount = Number(value ?? Number.NaN)
  return Number.isFinite(amount) ? amount.toFixed(decimalsOf(amount, decimals)) : undefined
}

import { zelboLimit } from '@/utils/businessConstants'

const mostWholeDigits = String(Math.trunc(zelboLimit)).length

/** The digits of a text, shifted in from the right: "1,23" and "4" make "12.34". Nothing for one above the limit. */
export function typedAmount(text: string, decimals: number) {
  const digits = text
    .replace(/\D/g, '')
    .replace(/^0+/, '')
    .padStart(decimals + 1, '0')
  const point = digits.length - decimals
  if (point > mostWholeDigits) return undefined
  return decimals > 0 ? `${digits.slice(0, point)}.${digits.slice(point)}` : digits
}

/** A value as the field reports it. Empty for no amount, and nothing for what is no number. */
export function amountText(value: number | string | null | undefined, decimals: number) {
  if (value === null || value === '') return ''
  const amount = Number(value)
  return Number.isFinite(amount) ? amount.toFixed(decimals) : undefined
}

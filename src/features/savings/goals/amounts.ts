import type { IntlShape } from 'react-intl'
import { formatAmount, formatRounded, shortenCurrencyValue } from '@/utils/formatters'

// Goals are set in whole amounts, so cents show only where there are some.

export const exactAmount = (amount: number, intl: IntlShape) =>
  Number.isInteger(amount) ? formatRounded(amount, intl, {}) : formatAmount(amount, intl)

/** Not for a summary: millions are cut short. */
export const shortAmount = (amount: number, intl: IntlShape) =>
  Number.isFinite(amount)
    ? shortenCurrencyValue(amount, intl, { minimumFractionDigits: Number.isInteger(amount) ? 0 : 2 })
    : '-'

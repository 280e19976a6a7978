import type { IntlShape } from 'react-intl'
import type { Numeric } from '@/api/records/money'
import { shortenCurrencyValue } from '@/utils/formatters'

/** An amount that the bank left out must not read as 0 to somebody who is about to sign for it. */
export const shownAmount = (amount: Numeric, intl: IntlShape) =>
  Number.isFinite(Number.parseFloat(String(amount))) ? shortenCurrencyValue(amount, intl) : '-'

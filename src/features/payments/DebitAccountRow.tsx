import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { RecapRow } from '@/ui/form/Recap'
import type { DebitAccount } from './params'

/** Opens the banner of a payment's later steps. */
export default function DebitAccountRow({ account: { number, name, currency } }: { account: DebitAccount }) {
  return <RecapRow label={number} value={name || '-'} beside={<CurrencyBadge label={currency} />} />
}

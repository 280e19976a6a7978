/*
 * Shows an account as one recap row, with its number as the label and its currency as a badge.
 */
import type { CurrentAccount } from '@/api/records/accounts'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { RecapRow } from '@/ui/form/Recap'

type Props = { account: Pick<CurrentAccount, 'number' | 'name' | 'currency'> }

/** Opens the banner of an order's later steps. */
export default function DebitAccountRow({ account: { number, name, currency } }: Props) {
  // An empty name gets the dash too, not just a missing one.
  return <RecapRow label={number} value={name || '-'} beside={<CurrencyBadge label={currency} />} />
}

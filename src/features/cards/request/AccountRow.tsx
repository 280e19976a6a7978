import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { RecapRow } from '@/ui/form/Recap'
import type { DebitAccount } from './RequestCard'

export default function AccountRow({ account }: { account: DebitAccount }) {
  return (
    <RecapRow label={account.number} value={account.name || '-'} beside={<CurrencyBadge label={account.currency} />} />
  )
}

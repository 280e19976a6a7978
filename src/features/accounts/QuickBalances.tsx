/*
 * Hands the list plain account numbers and finds the record again when a disc is drawn.
 */
import type { CurrentAccount } from '@/api/records/accounts'
import AccountBalanceList from './carousel/AccountBalanceList'
import AccountBalanceListItem from './carousel/AccountBalanceListItem'

/** A disc for each account, one at a time. */
export default function QuickBalances({ accounts }: { accounts: CurrentAccount[] }) {
  function disc(accountNumber: string) {
    const account = accounts.find(({ number }) => number === accountNumber)
    // A number without a record gives undefined, which React draws as nothing.
    return account && <AccountBalanceListItem account={account} />
  }

  return <AccountBalanceList accountIds={accounts.map(({ number }) => number)} renderItem={disc} />
}

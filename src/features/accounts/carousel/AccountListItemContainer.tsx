import { useAppSelector } from '@/reducers/hooks'
import { getAccount, getAccountsIds } from '../selectors'
import type { Account } from '../types'
import AccountListItem, { type AccountListItemProps } from './AccountListItem'

type Props = Omit<AccountListItemProps, 'account'> & { accountId: string }

function amountOf(account: Account, isCredit: boolean) {
  if (isCredit && 'debtToEquity' in account) return account.debtToEquity
  return 'balance' in account ? account.balance : undefined
}

/** The slide of an account of the store: of a credit it shows what is owed, of any other its balance. */
export function DAccountListItemContainer({ accountId, ...slide }: Props) {
  const account = useAppSelector(state => getAccount(state, accountId))
  const isCredit = useAppSelector(state => getAccountsIds(state, 'credit').includes(accountId))
  if (!account) return null
  return <AccountListItem {...slide} account={{ ...account, amount: amountOf(account, isCredit) }} />
}

export default DAccountListItemContainer

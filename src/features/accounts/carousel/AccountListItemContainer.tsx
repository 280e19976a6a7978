import { shallowEqual } from 'react-redux'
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
  const isCredit = useAppSelector(state => getAccountsIds(state, 'credit').includes(accountId))
  // Not the record itself, which changes with every page of its movements.
  const shown = useAppSelector(state => {
    const account = getAccount(state, accountId)
    if (!account) return
    const { number, name, currency } = account
    return { number, name, currency, amount: amountOf(account, isCredit) }
  }, shallowEqual)
  return shown ? <AccountListItem {...slide} account={shown} /> : null
}

export default DAccountListItemContainer

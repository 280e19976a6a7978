import { useAppSelector } from '@/reducers/hooks'
import AccountPicker from './AccountPicker'
import { getAccountsOfType } from './selectors'
import { useAccountChoice } from './useAccountChoice'
import { useOpeningAccount } from './useOpeningAccount'

/** An order's current account: the one selected at first, until the customer picks another from the list called `title`. */
export function useDebitAccount(title?: string) {
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const choice = useAccountChoice(accounts, useOpeningAccount())
  return { account: choice.account, picker: <AccountPicker title={title} {...choice} /> }
}

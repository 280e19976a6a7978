import { useAppSelector } from '@/reducers/hooks'
import AccountPicker from './AccountPicker'
import { getAccountsOfType, getSelectedAccountId } from './selectors'
import { useAccountChoice } from './useAccountChoice'

/** An order's current account: the selected one, until the customer picks another from the list called `title`. */
export function useDebitAccount(title?: string) {
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const choice = useAccountChoice(accounts, selected)
  return { account: choice.account, picker: <AccountPicker title={title} {...choice} /> }
}

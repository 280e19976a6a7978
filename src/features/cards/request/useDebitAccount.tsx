import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { getAccountsOfType, getSelectedAccountId } from '@/features/accounts/selectors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useChoice } from '@/ui/lists/useChoice'
import { useLoad } from '@/ui/screen/useLoad'

/** The account that the new card is for: the selected one, until the customer picks another. */
export function useDebitAccount() {
  const dispatch = useAppDispatch()
  const load = useLoad(() => dispatch(getAccounts('current')))
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [chosen, choose] = useChoice(
    accounts.map(({ number }) => number),
    selected,
  )
  const account = accounts.find(({ number }) => number === chosen)
  const picker = <AccountPicker accounts={accounts} account={account} onChange={({ number }) => choose(number)} />

  return { load, account, picker }
}

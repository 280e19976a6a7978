import { useAppSelector } from '@/reducers/hooks'
import { useChoice } from '@/ui/lists/useChoice'
import AccountPicker from './AccountPicker'
import { getAccountsOfType, getSelectedAccountId } from './selectors'

/** An order's current account: the selected one, until the customer picks another from the list called `title`. */
export function useDebitAccount(title?: string) {
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [chosen, choose] = useChoice(
    accounts.map(({ number }) => number),
    selected,
  )
  const account = accounts.find(({ number }) => number === chosen)
  const picker = <AccountPicker {...{ title, accounts, account }} onChange={({ number }) => choose(number)} />

  return { account, picker }
}

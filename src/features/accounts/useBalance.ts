import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useLoad } from '@/ui/screen/useLoad'
import { getAccounts } from './actions'
import { getAccount } from './selectors'

/** An account's balance as it is now, and not as in the record that a step was handed: an order may have changed it. */
export function useBalance(number: string) {
  const dispatch = useAppDispatch()
  const account = useAppSelector(state => getAccount(state, number))
  useLoad(() => (account && account.balance === undefined ? dispatch(getAccounts()) : undefined))
  return account?.balance
}

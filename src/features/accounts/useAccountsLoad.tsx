import { useAppDispatch } from '@/reducers/hooks'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import { getAccounts } from './actions'
import NoAccounts from './NoAccounts'

/**
 * What the `Preloader` of an order takes that needs one of the customer's accounts: who has none reads so at once, in place
 * of the form. `account` is the one that the form starts with, and `request` is for a form that needs more than accounts.
 */
export function useAccountsLoad(account: object | undefined, request?: () => Promise<unknown> | undefined) {
  const dispatch = useAppDispatch()
  const ask = request ?? (() => dispatch(getAccounts('current')))
  // Once is enough, unless a load that failed elsewhere has emptied the list since.
  const load: Load = useLoad(() => (load.hasLoaded && account ? undefined : ask()))
  return { load, empty: !account && <NoAccounts /> }
}

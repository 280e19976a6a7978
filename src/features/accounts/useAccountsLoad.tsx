import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import { useAppDispatch } from '@/reducers/hooks'
import { type Load, useLoadOnce } from '@/ui/screen/useLoad'
import { getAccounts } from './actions'
import NoAccounts from './NoAccounts'

/**
 * What the `Preloader` of an order takes that needs one of the customer's accounts: who has none reads so at once, in place
 * of the form. `account` is the one that the form starts with, and `request` is for a form that needs more than accounts.
 */
export function useAccountsLoad(account: object | undefined, request?: () => Promise<unknown> | undefined) {
  const dispatch = useAppDispatch()
  const isBarred = useIsBarredFromAccounts('current')
  const accounts = useLoadOnce(request ?? (() => dispatch(getAccounts('current'))), undefined, Boolean(account))
  // Once there is an account, it is something else that was refused.
  const load: Load = { ...accounts, isBarred: isBarred && !account }
  return { load, empty: !account && <NoAccounts /> }
}

import { inBackground } from '@/api/requestAction'
import { menus } from '@/features/frame/menu/actions'
import { getMenu } from '@/features/frame/menuWeb/actions'
import { inTime } from '@/platform/inTime'
import type { AppThunk } from '@/reducers/hooks'
import { getSensitiveInfo, getUserPermissions } from './actions'

/** How long the menus wait for a reply that they can do without. */
const PATIENCE = 2_000

/**
 * Loads what the customer who has just logged in may do, one request after the other. No menu is offered without its
 * permissions: when one of the two fails, the session stays open, and the private area offers another try. Neither the
 * rules for passwords nor the web front-end's menu keeps the others away, be it refused or late.
 */
export const loadAccess = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = getState().session
  const hasEnded = () => getState().session.token !== token

  await inTime(dispatch({ ...getSensitiveInfo(), meta: inBackground }), PATIENCE).catch(() => {})
  if (hasEnded()) return
  await dispatch(getUserPermissions())
  await inTime(dispatch(getMenu()), PATIENCE).catch(() => {})
  if (hasEnded()) return
  await dispatch(menus())
}

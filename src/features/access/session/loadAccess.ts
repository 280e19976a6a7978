import { inBackground } from '@/api/requestAction'
import { menus } from '@/features/frame/menu/actions'
import { getMenu } from '@/features/frame/menuWeb/actions'
import { inTime } from '@/platform/inTime'
import type { AppThunk } from '@/reducers/hooks'
import { getSensitiveInfo, getUserPermissions } from './actions'

const PATIENCE = 2_000

/** The menus can do without this reply: a failure doesn't count, and the customer doesn't wait for long. */
const waitBriefly = (reply: Promise<unknown>) => {
  const end = () => {}
  return { type: 'WAIT_FOR_ACCESS', payload: inTime(reply, PATIENCE).then(end, end) }
}

/**
 * Loads what the customer who has just logged in may do, one request after the other. No menu is offered without its
 * permissions: when one of the two fails, the session stays open, and the private area offers another try.
 */
export const loadAccess = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = getState().session
  const hasEnded = () => getState().session.token !== token

  await dispatch(waitBriefly(dispatch({ ...getSensitiveInfo(), meta: inBackground })))
  if (hasEnded()) return
  await dispatch(getUserPermissions())
  await dispatch(waitBriefly(dispatch(getMenu())))
  if (hasEnded()) return
  await dispatch(menus())
}

import { menus } from '@/features/frame/menu/actions'
import { getMenu } from '@/features/frame/menuWeb/actions'
import type { AppThunk } from '@/reducers/hooks'
import { getSensitiveInfo, getUserPermissions } from './actions'

/**
 * Loads what the customer who has just logged in may do. The first failure ends it, so that no menu is offered
 * without its permissions; the session stays open, and the private area offers another try.
 */
export const loadAccess = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(getSensitiveInfo())
  await dispatch(getUserPermissions())
  await dispatch(getMenu())
  await dispatch(menus())
}

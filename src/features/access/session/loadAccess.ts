import { inBackground } from '@/api/requestAction'
import { menus } from '@/features/frame/menu/actions'
import { getMenu } from '@/features/frame/menuWeb/actions'
import type { AppThunk } from '@/reducers/hooks'
import { getSensitiveInfo, getUserPermissions } from './actions'

/**
 * Loads what the customer who has just logged in may do. No menu is offered without its permissions: when one of the two
 * fails, the session stays open, and the private area offers another try.
 */
export const loadAccess = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch({ ...getSensitiveInfo(), meta: inBackground })
  dispatch(getMenu())
  await dispatch(getUserPermissions())
  await dispatch(menus())
}

import { notifications } from '@/platform/notifications'
import type { AppThunk } from '@/reducers/hooks'
import { removeProfile } from '@/reducers/profiles/actions'

/** Removes a saved user from this device, with what the phone would still announce to them. */
export const removeUser =
  (userId: string, options?: Parameters<typeof removeProfile>[1]): AppThunk =>
  dispatch => {
    dispatch(removeProfile(userId, options))
    notifications.cancelAllOf(userId)
  }

import { welcomeOperations } from '@/api/groups/welcome'
import { plainRequest } from '@/api/plainRequest'
import { getKeys } from '@/platform/deviceKeys'
import type { AppThunk } from '@/reducers/hooks'
import { findProfile } from '@/reducers/profiles/selectors'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { getApiParams } from '@/reducers/system'
import { accountTypes } from '@/utils/businessConstants'
import { normalizeWelcome } from './normalizeWelcome'

/** Asks, before any login, for a saved user's name, photo, last session and balances. */
export const welcomeProfile =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { deviceId } = await getKeys()
    const profile = findProfile(getState().profiles, userId)
    if (!profile) return
    const { database, username } = profile
    const params = { ...getApiParams(getState()), ...(database && { coreVersion: database.id }), username, deviceId }
    await dispatch({
      type: WELCOME_PROFILE.DEFAULT,
      request: plainRequest(welcomeOperations.getWelcome, { params }),
      onSuccess: normalizeWelcome,
      meta: { userId, accountType: accountTypes.CURRENT },
    })
  }

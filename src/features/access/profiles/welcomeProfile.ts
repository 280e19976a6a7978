import { welcomeOperations } from '@/api/groups/welcome'
import { plainRequest } from '@/api/plainRequest'
import type { inBackground } from '@/api/requestAction'
import { getKeys } from '@/platform/deviceKeys'
import type { AppThunk } from '@/reducers/hooks'
import { findProfile } from '@/reducers/profiles/selectors'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { getApiParams } from '@/reducers/system'
import { accountTypes } from '@/utils/businessConstants'
import { normalizeWelcome } from './normalizeWelcome'

/** Asks, before any login, for a saved user's name, photo, last session and balances. */
export const welcomeProfile =
  (userId: string, meta?: typeof inBackground): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { deviceId } = await getKeys()
    const { profiles, session } = getState()
    const profile = findProfile(profiles, userId)
    // Who has logged in meanwhile has accounts of their own on show.
    if (!profile || session.user) return
    const { database, username } = profile
    const params = { ...getApiParams(getState()), ...(database && { coreVersion: database.id }), username, deviceId }
    return dispatch({
      type: WELCOME_PROFILE.DEFAULT,
      request: plainRequest(welcomeOperations.getWelcome, { params }),
      onSuccess: normalizeWelcome,
      meta: { ...meta, userId, accountType: accountTypes.CURRENT },
    })
  }

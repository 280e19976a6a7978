import type { ProfileDetails, UpdateUserDetailsBody, WelcomeReply } from '@/api/records/users'
import type { RequestAction } from '@/api/requestAction'
import { normalizeAccounts } from '@/features/accounts/normalizer'
import { transactional } from '@/features/orders/confirmation/actions'
import { getKeys } from '@/platform/deviceKeys'
import type { TransactionRoutes } from '@/reducers/confirmations'
import type { AppThunk } from '@/reducers/hooks'
import { findProfile } from '@/reducers/profiles/selectors'
import {
  DELETE_PROFILE_IMAGE,
  EDIT_PROFILE_DETAILS,
  GET_PROFILE_DETAILS,
  UPLOAD_PROFILE_IMAGE,
  WELCOME_PROFILE,
} from '@/reducers/profiles/types'
import { getApiParams } from '@/reducers/system'
import { accountTypes } from '@/utils/businessConstants'
import { wellTyped } from './wellTyped'

export const getUsersDetails = (): RequestAction<ProfileDetails> => ({
  type: GET_PROFILE_DETAILS.DEFAULT,
  request: { url: 'users/settings/details', method: 'GET' },
})

export const updateUserDetails = (data: UpdateUserDetailsBody, routes: TransactionRoutes) =>
  transactional({
    type: EDIT_PROFILE_DETAILS.DEFAULT,
    request: { url: 'users/settings/details', method: 'PUT', data },
    meta: { ...routes, data },
  })

/** Tells only the bank: `addProfileImage` keeps the photo on this device. */
export const updateUserPhoto = (photo: string): RequestAction => ({
  type: UPLOAD_PROFILE_IMAGE.DEFAULT,
  request: { url: 'users/settings/photo', method: 'PUT', data: { photo } },
  logHandler({ request }) {
    request.data = { photo: '' }
  },
})

export const deleteProfileImage = (): RequestAction => ({
  type: DELETE_PROFILE_IMAGE.DEFAULT,
  request: { url: 'users/settings/photo', method: 'DELETE' },
})

export function normalizeWelcome({ accounts, ...greeting }: WelcomeReply) {
  const { entities, result } = normalizeAccounts(accounts)
  return { entities, result: { ...wellTyped(greeting), accounts: result } }
}

export type Welcome = ReturnType<typeof normalizeWelcome>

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
      request: { url: 'users/welcome', method: 'GET', params },
      onSuccess: normalizeWelcome,
      meta: { userId, accountType: accountTypes.CURRENT },
    })
  }

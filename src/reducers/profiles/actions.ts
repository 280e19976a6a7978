/*
 * Builds the plain actions that change saved profiles without a request of their own, for
 * `profilesReducer` to apply. Most name their customer by `userId`, so a change can reach a
 * profile that isn't selected. Nothing is checked here: what happens to an id that isn't saved is
 * decided in the reducer.
 */
import { createAction } from '@reduxjs/toolkit'
import type { LoginMethod } from './types'

export const setSelectedProfile = createAction<string>('SET_SELECTED_PROFILE')
export const setDefaultProfile = createAction<string>('SET_DEFAULT_PROFILE')

/**
 * For the reducers: a customer is removed by `removeUser`. Clears the selection, unless a session rests on it: the
 * permissions are those of the selected profile.
 */
export const removeProfile = createAction('REMOVE_PROFILE', (userId: string, options?: { keepSelection: boolean }) => ({
  payload: userId,
  meta: options,
}))

export const addProfileImage = createAction('ADD_PROFILE_IMAGE', (userId: string, image: string) => ({
  payload: { userId, image },
}))

export const setAdsPermission = createAction('SET_ADS_PERMISSION', (userId: string, showAds: boolean) => ({
  payload: { userId, showAds },
}))

/**
 * `disable` is the value that gets stored, not a toggle: false clears the flag again.
 */
export const disableLoginMethod = createAction(
  'DISABLE_LOGIN_METHOD',
  (userId: string, method: LoginMethod, disable: boolean) => ({ payload: { userId, method, disable } }),
)

/**
 * The limit travels with each search because the reducer holds none: it cuts the list to the
 * number given here.
 */
export const addSearchHistory = createAction(
  'ADD_SEARCH_HISTORY',
  (userId: string, term: string, type: string, searchHistoryLimit: number) => ({
    payload: { userId, term, type, searchHistoryLimit },
  }),
)

/**
 * Leaving out `lock` erases the saved one, since the reducer writes the field even when it is
 * undefined.
 */
export const setupFingerprint = createAction(
  'SETUP_FINGERPRINT',
  (userId: string, enableFingerprint: boolean, lock?: string) => ({ payload: { userId, enableFingerprint, lock } }),
)

const ofUser = (userId: string) => ({ payload: { userId } })

export const skipSetupImage = createAction('SKIP_SETUP_IMAGE', ofUser)
export const skipSetupBalance = createAction('SKIP_SETUP_BALANCE', ofUser)
export const skipSetupPin = createAction('SKIP_SETUP_PIN', ofUser)
export const skipSetupFingerprint = createAction('SKIP_SETUP_FINGERPRINT', ofUser)
export const setupComplete = createAction('SETUP_COMPLETE', ofUser)

export const showSetupPrompt = createAction<boolean>('SHOW_SETUP_PROMPT')

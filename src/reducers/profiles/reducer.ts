/*
 * Keeps the customers saved on this device, which of them is selected or default, and the details
 * and status of the latest requests. A login adds or refreshes a profile; the other changes look
 * theirs up by id or by the selection and mostly do nothing when it isn't saved. `items` and
 * `entities` describe the same customers and have to change together. The handlers edit an Immer
 * draft or return a new state, and matchers run after the case for the same action, so a changed
 * password first clears its expiry flag and then leaves its reply in `status`.
 */
import { createReducer, type UnknownAction } from '@reduxjs/toolkit'
import type { PreLoginBalanceBody, ProfileDetails, WelcomeReply } from '@/api/records/users'
import type { Fulfilled } from '@/api/requestAction'
import {
  CHANGE_CONFIRMATION_KEY,
  CHANGE_PASSWORD,
  CHANGE_PIN,
  SETUP_BALANCE,
  SETUP_PIN,
  UPDATE_CONFIRMATION_KEY,
  UPDATE_PASSWORD,
} from '../authSetupTypes'
import { AUTH_BY_PASSWORD, isLogin, type Login, loginReply, loginUserId } from '../authTypes'
import { clear } from '../clear'
import { asksForConfirmation } from '../confirmations'
import * as actions from './actions'
import { createProfile, followBank } from './createProfile'
import { findProfile } from './selectors'
import {
  type AuthSettings,
  DELETE_PROFILE_IMAGE,
  EDIT_PROFILE_DETAILS,
  GET_PROFILE_DETAILS,
  GET_USER_PERMISSIONS,
  type Profile,
  type ProfilePermissions,
  type Profiles,
  WELCOME_PROFILE,
} from './types'

/**
 * Also what remains after the last profile is removed.
 */
const initialState: Profiles = {
  default: '',
  selected: null,
  items: [],
  entities: {},
  details: {},
  status: {},
  showSetupPrompt: false,
}

// Both leave the state alone when the profile isn't saved.
function update(state: Profiles, userId: string | null, fields: Partial<Profile>) {
  // A key that is present but undefined still overwrites the saved value, so callers pass just the
  // fields they mean to replace.
  Object.assign(findProfile(state, userId) ?? {}, fields)
}

function setFlags<Group extends keyof AuthSettings>(
  state: Profiles,
  userId: string | null,
  group: Group,
  flags: Partial<AuthSettings[Group]>,
) {
  Object.assign(findProfile(state, userId)?.settings.auth[group] ?? {}, flags)
}

/**
 * Refreshes a saved profile or creates one, and selects it. The two kinds of login contribute
 * different fields, and the bank's PIN and balance flags are followed only after a password.
 */
function saveLogin(state: Profiles, login: Login) {
  const reply = loginReply(login)
  const userId = loginUserId(login)
  const saved = findProfile(state, userId)
  const byPassword = login.type === AUTH_BY_PASSWORD.FULFILLED
  // Only a login by password may create a profile. Leaving before the selection is set keeps
  // `selected` from naming a customer who has no entry.
  if (!reply || !(saved || byPassword)) return

  const { receivedAt: lastLogin = '', database, anonymous: isGuest, isSetupComplete } = login.meta ?? {}
  state.selected = userId
  if (saved) {
    const { name, photo, passwordExpired, confirmationKeyExpired, movementSearchPeriod, isDeviceAssociated } = reply
    // A reply without a photo empties the image, so a picture from an earlier login doesn't
    // linger.
    update(state, userId, { lastLogin, image: photo ?? '', passwordExpired, confirmationKeyExpired })
    // Passing both sets of fields every time would write undefined over a saved value whenever a
    // reply lacked it.
    update(state, userId, byPassword ? { name } : { movementSearchPeriod, isDeviceAssociated })
    // `saved` is still the live draft here, because `update` changes it in place and doesn't
    // replace it.
    if (byPassword) followBank(saved, reply)
  } else {
    // Has to be asked before the push, after which the list is never empty. The first customer
    // becomes the default, and a second one leaves that alone.
    if (state.items.length === 0) state.default = userId
    state.items.push(userId)
    state.entities[userId] = createProfile(reply, { userId, lastLogin, database, isGuest }, isSetupComplete)
  }
}

function remove(state: Profiles, { payload: userId, meta }: ReturnType<typeof actions.removeProfile>) {
  // An unknown id must not clear the selection either.
  if (!state.items.includes(userId)) return
  // Resets everything, the selection too, whatever `keepSelection` says. It comes before any edit
  // because Immer refuses a handler that both changes its draft and returns another state.
  if (state.items.length === 1) return initialState
  delete state.entities[userId]
  state.items = state.items.filter(id => id !== userId)
  if (!meta?.keepSelection) state.selected = null
  // The list no longer holds the removed id, so its head is the longest saved of the rest: [a, b,
  // c] without a makes b the default.
  if (state.default === userId) state.default = state.items[0] ?? null
}

/**
 * Makes the handler that clears one expiry flag of the selected profile, shared by the forced and
 * the voluntary change.
 */
const renewed =
  (flag: 'passwordExpired' | 'confirmationKeyExpired') => (state: Profiles, action: Fulfilled<unknown>) => {
    // A request that still needs confirming is also fulfilled, with the question as its reply. The
    // credential hasn't changed by then, so the flag has to stay.
    if (!asksForConfirmation(action.payload)) update(state, state.selected, { [flag]: false })
  }

/**
 * Successes and failures alike, since `status` holds whichever came last.
 */
const changeOutcomes = new Set(
  [CHANGE_PASSWORD, CHANGE_CONFIRMATION_KEY, CHANGE_PIN, EDIT_PROFILE_DETAILS].flatMap(family => [
    family.FULFILLED,
    family.REJECTED,
  ]),
)
const isChangeOutcome = (action: UnknownAction): action is Fulfilled<object | undefined> =>
  changeOutcomes.has(action.type)

type OfUser = { userId: string }

/**
 * Redux Toolkit wants every `addCase` before the first `addMatcher`, so new cases belong above the
 * matchers at the end.
 */
export const profilesReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.removeProfile, remove)
    .addCase(actions.setSelectedProfile, (state, { payload }) => ({ ...state, selected: payload }))
    .addCase(actions.setDefaultProfile, (state, { payload }) => {
      // An id that isn't saved leaves no default at all; the earlier one isn't kept.
      state.default = state.items.includes(payload) ? payload : null
    })
    .addCase(actions.setAdsPermission, (state, { payload: { userId, showAds } }) => {
      const profile = findProfile(state, userId)
      if (profile) profile.settings.showAds = showAds
    })
    .addCase(actions.addSearchHistory, (state, { payload: { userId, term, type, searchHistoryLimit } }) => {
      const searches = findProfile(state, userId)?.searches
      // A new profile has a list for movements only, so another type starts from nothing.
      const earlier = searches?.[type] ?? []
      // A repeated term keeps its old place and doesn't move to the front.
      if (!searches || earlier.some(search => search.name === term)) return
      // The newest goes first, so the cut drops the oldest: with a limit of 2, c before [b, a]
      // gives [c, b].
      searches[type] = [{ id: term, name: term }, ...earlier].slice(0, searchHistoryLimit)
    })

    .addCase(
      WELCOME_PROFILE.FULFILLED,
      (state, { payload: { result }, meta }: Fulfilled<{ result: Omit<WelcomeReply, 'accounts'> }, OfUser>) =>
        update(state, meta.userId, {
          lastLogin: result.lastLogin,
          welcomeName: result.name,
          image: result.photo ?? '',
        }),
    )
    .addCase(GET_USER_PERMISSIONS.FULFILLED, (state, { payload }: Fulfilled<ProfilePermissions>) =>
      update(state, state.selected, { permissions: payload.permissions, inputTypes: payload.inputTypes }),
    )
    .addCase(GET_PROFILE_DETAILS.FULFILLED, (state, { payload }: Fulfilled<ProfileDetails>) => {
      state.details = payload
    })
    .addCase(actions.addProfileImage, (state, { payload: { userId, image } }) => {
      update(state, userId, { image })
      // An image added later also settles the photo step of the setup.
      setFlags(state, userId, 'setup', { image: true })
    })
    .addCase(DELETE_PROFILE_IMAGE.FULFILLED, state => update(state, state.selected, { image: '' }))

    .addCase(actions.showSetupPrompt, (state, { payload }) => ({ ...state, showSetupPrompt: payload }))
    .addCase(actions.setupComplete, (state, { payload }) => {
      setFlags(state, payload.userId, 'setup', { completed: true })
      // The prompt belongs to no single profile, so it closes even when the customer isn't saved.
      state.showSetupPrompt = false
    })
    .addCase(SETUP_PIN.FULFILLED, (state, { meta }: Fulfilled<unknown, OfUser>) => {
      setFlags(state, meta.userId, 'setup', { pin: true })
      // A new profile starts with each login method disabled, so recording the setup alone would
      // leave the PIN switched off.
      setFlags(state, meta.userId, 'disabled', { pin: false })
    })
    .addCase(SETUP_BALANCE.FULFILLED, (state, { payload }: Fulfilled<OfUser & PreLoginBalanceBody>) => {
      setFlags(state, payload.userId, 'setup', { balance: true })
      // Choosing not to show the balance counts as set up, too: false gives `setup.balance` true
      // and `disabled.balance` true.
      setFlags(state, payload.userId, 'disabled', { balance: !payload.showPreLoginBalance })
    })
    .addCase(actions.setupFingerprint, (state, { payload: { userId, enableFingerprint, lock } }) => {
      setFlags(state, userId, 'setup', { fingerprint: enableFingerprint })
      // Written on switching off as well, so without a `lock` the old one is dropped.
      update(state, userId, { fingerprintLock: lock })
    })
    .addCase(actions.disableLoginMethod, (state, { payload }) =>
      setFlags(state, payload.userId, 'disabled', { [payload.method]: payload.disable }),
    )
    // The photo has no flag for being skipped: it counts as done.
    .addCase(actions.skipSetupImage, (state, { payload }) => setFlags(state, payload.userId, 'setup', { image: true }))
    .addCase(actions.skipSetupBalance, (state, { payload }) =>
      setFlags(state, payload.userId, 'skip', { balance: true }),
    )
    .addCase(actions.skipSetupPin, (state, { payload }) => setFlags(state, payload.userId, 'skip', { pin: true }))
    .addCase(actions.skipSetupFingerprint, (state, { payload }) =>
      setFlags(state, payload.userId, 'skip', { fingerprint: true }),
    )

    .addCase(UPDATE_PASSWORD.FULFILLED, renewed('passwordExpired'))
    .addCase(CHANGE_PASSWORD.FULFILLED, renewed('passwordExpired'))
    .addCase(UPDATE_CONFIRMATION_KEY.FULFILLED, renewed('confirmationKeyExpired'))
    .addCase(CHANGE_CONFIRMATION_KEY.FULFILLED, renewed('confirmationKeyExpired'))

    .addCase(clear, state => ({ ...state, status: {}, details: {} }))

    .addMatcher(isLogin, saveLogin)
    .addMatcher(isChangeOutcome, (state, { payload }) => ({ ...state, status: payload ?? {} }))
})

import type { LoginReply } from '@/api/records/login'
import { addDevice } from '@/features/access/setup/addDevice'
import { navigate } from '@/navigation/actions'
import { isCredentialUpdate, UPDATE_CONFIRMATION_KEY, UPDATE_PASSWORD } from '@/reducers/authSetupTypes'
import { isLogin, loginReply, loginUserId } from '@/reducers/authTypes'
import type { AppMiddleware } from '@/reducers/hooks'
import { showSetupPrompt } from '@/reducers/profiles/actions'
import { findProfile } from '@/reducers/profiles/selectors'
import type { LoginMethod, Profile } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'
import { openSetupSteps } from './openSetupSteps'

/** The saved profile, if there is one, under what the bank has just said of it. */
type Customer = Partial<Omit<Profile, keyof LoginReply> & LoginReply>

function hasCompleteSetup(customer: Customer, state: RootState) {
  const auth = customer.settings?.auth
  const atTheBank = {
    pin: customer.hasPin,
    fingerprint: customer.hasFingerprint,
    balance: customer.showPreLoginBalance,
  }
  const isSettled = (step: LoginMethod) => Boolean(auth ? auth.setup[step] || auth.skip[step] : atTheBank[step])
  const hasPhoto = Boolean(customer.image || customer.photo)
  return Boolean(auth?.setup.completed) || (hasPhoto && openSetupSteps(state, isSettled).length === 0)
}

/** Decides where a login leads, and the change of an expired credential after it. */
export const setupMiddleware: AppMiddleware = store => next => action => {
  if (!isLogin(action) && !isCredentialUpdate(action)) return next(action)

  const state = store.getState()
  const { type } = action
  const meta = { ...action.meta, receivedAt: new Date().toISOString() }
  const login = isLogin(action) ? action : undefined
  const anonymous = login ? Boolean(login.meta?.anonymous) : state.session.anonymous
  const customer: Customer = {
    ...findProfile(state.profiles, login ? loginUserId(login) : state.session.user),
    ...(login && loginReply(login)),
  }

  const passwordExpired = Boolean(customer.passwordExpired) && type !== UPDATE_PASSWORD.FULFILLED
  const confirmationKeyExpired = Boolean(customer.confirmationKeyExpired) && type !== UPDATE_CONFIRMATION_KEY.FULFILLED
  const isSetupComplete = hasCompleteSetup(customer, state)
  const skippedAll = customer.settings && Object.values(customer.settings.auth.skip).every(Boolean)

  // It waits for the secure store, so its request leaves after this result has stored the token.
  if (!customer.isDeviceAssociated) store.dispatch(addDevice(anonymous))

  const judged = { ...action, meta: { ...meta, isSetupComplete } }
  if (passwordExpired || confirmationKeyExpired) {
    // Only the login that saves a customer can mark their setup. Without the mark nobody would ever greet them.
    next(judged)
    store.dispatch(navigate('Expire', { passwordExpired, confirmationKeyExpired }))
  } else if (isSetupComplete || skippedAll || anonymous) {
    next(judged)
    store.dispatch(navigate('Private'))
  } else {
    next({ ...action, meta })
    store.dispatch(showSetupPrompt(true))
  }
}

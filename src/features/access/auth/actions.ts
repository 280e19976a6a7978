import { GENERIC_ERROR } from '@/api/apiError'
import { loginOperations } from '@/api/groups/login'
import type { Operation } from '@/api/operation'
import { plainRequest } from '@/api/plainRequest'
import type { ApiParams, CoreVersion } from '@/api/records/configuration'
import type { LoginReply } from '@/api/records/login'
import { wellTyped } from '@/features/access/profiles/wellTyped'
import { loadAccess } from '@/features/access/session/loadAccess'
import { getBankConfig } from '@/features/access/startup/getBankConfig'
import { debugLog } from '@/platform/debugLog'
import { type DeviceKeys, getKeys } from '@/platform/deviceKeys'
import { files } from '@/platform/files'
import { random } from '@/platform/random'
import { rsa } from '@/platform/rsa'
import {
  AUTH_BY_FINGERPRINT,
  AUTH_BY_PASSWORD,
  AUTH_BY_PIN,
  type LoginMeta,
  type LoginPayload,
} from '@/reducers/authTypes'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { findProfile } from '@/reducers/profiles/selectors'
import type { RootState } from '@/reducers/root'
import { getApiParams } from '@/reducers/system'
import { endSession } from './logout'

/** Resolves once the customer's rights and menus are loaded; rejects with the first request that fails. */
type Login = AppThunk<Promise<void>>

const fault = (message: string) => Object.assign(new Error(message), { code: GENERIC_ERROR })

/** The bank decides when an unused session ends. This is for a login reply that doesn't say. */
const FALLBACK_SESSION_TIMEOUT = 5 * 60_000
/** A timer that is set for longer ends at once. */
const LONGEST_TIMER = 2 ** 31 - 1

export function normalizeLogin(reply: LoginReply): LoginPayload {
  const known = wellTyped(reply)
  // A proxy's page comes with 200 as well.
  if (!known.token || !reply.username) throw fault('The login reply opens no session')
  // A customer number may come as a number.
  const username = String(reply.username)
  const { sessionTimeout = 0 } = known
  const profile = {
    ...known,
    username,
    name: known.name || username,
    sessionTimeout: sessionTimeout > 0 ? Math.min(sessionTimeout, LONGEST_TIMER) : FALLBACK_SESSION_TIMEOUT,
  }
  return { result: username, entities: { profile: { [username]: profile } } }
}

/**
 * On a new phone they may still be in the making, for seconds. The customer waits for that as for a request, of which
 * the store learns no more than its end. A secure store that fails must not lock them out of the login by password.
 */
const readKeys = (): AppThunk<Promise<Partial<DeviceKeys>>> => async dispatch => {
  const keys = getKeys().catch((error): Partial<DeviceKeys> => {
    debugLog('The device keys could not be read', error)
    return {}
  })
  await dispatch({ type: 'WAIT_FOR_DEVICE_KEYS', payload: keys.then(() => undefined) })
  return keys
}

/** `ask` sees the state in which the request leaves, with the bank's configuration if it has come by then. */
const logIn =
  (type: string, operation: Operation, ask: (state: RootState) => { data: object; meta: LoginMeta }): Login =>
  async (dispatch, getState) => {
    // The form is still there behind a login, and who sends it again may not be who has just logged in.
    if (getState().session.user) dispatch(endSession())
    if (getState().bank.retryStartup) await dispatch(getBankConfig())
    const { data, meta } = ask(getState())
    await dispatch({ type, request: { ...plainRequest(operation), data }, onSuccess: normalizeLogin, meta })
    // Not at the logout: a mail may still be attaching what was shared.
    files.removeAll()
    await dispatch(loadAccess())
  }

/** Members of a login's body, in place of what is configured. They never replace who logs in, with which secret. */
type LoginParams = Partial<ApiParams> & Record<string, unknown>

/** A saved customer is known in their own database, whichever is given. */
function identify(state: RootState, userId: string, params?: LoginParams) {
  const { database, username } = findProfile(state.profiles, userId) ?? {}
  return { ...getApiParams(state), ...params, ...(database && { coreVersion: database.id }), username }
}

/**
 * The database that a login without a choice goes to, if the bank has named it by now. Later logins must go there too,
 * whichever is configured then. A profile that was saved without one keeps its id, and so stays without.
 */
const findDatabase = ({ bank, profiles }: RootState, username: string, coreVersion: string | undefined) =>
  findProfile(profiles, username) ? undefined : bank.coreVersions.find(({ id }) => id === coreVersion)

/** `anonymous`: the customer chose not to be saved on this device. */
export const authByPassword =
  (
    username: string,
    password: string,
    anonymous: boolean,
    given?: LoginParams,
    database?: CoreVersion,
    meta?: object,
  ): Login =>
  async (dispatch, getState) => {
    const params = { ...getApiParams(getState()), ...(database && { coreVersion: database.id }), ...given }
    const { deviceId } = await dispatch(readKeys())
    const ask = (state: RootState) => ({
      data: { language: getLanguage(state), ...params, username, password, deviceId },
      meta: { anonymous, database: database ?? findDatabase(state, username, params.coreVersion), ...meta },
    })
    await dispatch(logIn(AUTH_BY_PASSWORD.DEFAULT, loginOperations.loginPassword, ask))
  }

export const authByPin =
  (userId: string, pin: string, given?: LoginParams): Login =>
  async (dispatch, getState) => {
    const { username, ...params } = identify(getState(), userId, given)
    const { deviceId } = await dispatch(readKeys())
    const ask = (state: RootState) => ({
      data: { ...params, pin, username, deviceId, language: getLanguage(state) },
      meta: { userId },
    })
    await dispatch(logIn(AUTH_BY_PIN.DEFAULT, loginOperations.loginPin, ask))
  }

/** For after the sensor has recognised the customer. The bank sees no finger, only this device's signature. */
export const authByFingerPrint =
  (userId: string, given?: LoginParams): Login =>
  async (dispatch, getState) => {
    const type = AUTH_BY_FINGERPRINT.DEFAULT
    const identity = identify(getState(), userId, given)
    const challenge = random.uuid()
    const { deviceId, privateKey = '' } = await dispatch(readKeys())
    const signature = await rsa
      .sign(challenge, privateKey)
      // Ends as a refused request, so that the customer is told.
      .catch(() => dispatch({ type, request: Promise.reject(fault('The device has no key to sign with')) }))
    const ask = (state: RootState) => ({
      data: { ...identity, signature, deviceId, random: challenge, language: getLanguage(state) },
      meta: { userId },
    })
    await dispatch(logIn(type, loginOperations.loginFingerprint, ask))
  }

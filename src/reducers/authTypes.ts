import { isAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { CoreVersion } from '@/api/records/configuration'
import type { LoginReply } from '@/api/records/login'
import type { Fulfilled } from '@/api/requestAction'

export const AUTH_BY_PASSWORD = asyncActionType('AUTH_BY_PASSWORD')
export const AUTH_BY_PIN = asyncActionType('AUTH_BY_PIN')
export const AUTH_BY_FINGERPRINT = asyncActionType('AUTH_BY_FINGERPRINT')
export const KEEP_ALIVE = asyncActionType('KEEP_ALIVE')
export const LOGOUT = asyncActionType('LOGOUT')

export const LOGINS = [AUTH_BY_PASSWORD, AUTH_BY_PIN, AUTH_BY_FINGERPRINT]

export type LoginPayload = {
  /** The user name, under which the reply stands in `entities`. */
  result: string
  entities?: { profile: Record<string, LoginReply> }
}

export type LoginMeta = {
  /** Of a login by PIN or fingerprint. */
  userId?: string
  /** Of a login by password: the customer chose not to be saved on this device. */
  anonymous?: boolean
  database?: CoreVersion
  /** The device's time, added by the setup stage because a reducer may not look at the clock. */
  receivedAt?: string
  /** Added by the setup stage, unless it asks for the setup. */
  isSetupComplete?: boolean
}

export type Login = Fulfilled<LoginPayload, LoginMeta | undefined>

export const isLogin = (action: unknown): action is Login =>
  isAction(action) && LOGINS.some(login => login.FULFILLED === action.type)

export const loginReply = ({ payload }: Login) => payload.entities?.profile[payload.result]

/** The same user name in another database is another profile. */
export const loginUserId = ({ payload, meta }: Login) => meta?.userId ?? payload.result + (meta?.database?.id ?? '')

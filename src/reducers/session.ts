import { createAction, createReducer } from '@reduxjs/toolkit'
import { type Failure, isBankRefusal } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type { Fulfilled } from '@/api/requestAction'
import { isLogin, KEEP_ALIVE, loginReply, loginUserId } from './authTypes'
import { clear } from './clear'
import { sessionTimedOut } from './errors'
import type { RootState } from './root'

export type Session = {
  /** The id of the profile that is logged in. It outlives a lost token, until logout. */
  user: string
  anonymous: boolean
  token: string | null
  /** Milliseconds; 0 once the customer has been away for that long. */
  timeout: number
}

export const GET_SESSION = asyncActionType('GET_SESSION')
export const clearSessionToken = createAction('CLEAR_TOKEN')
/** Nobody has touched the phone for the session's time. Its token stays, because the logout needs it. */
export const expireSession = createAction('EXPIRE_SESSION')

const initialState: Session = { user: '', anonymous: false, token: null, timeout: 0 }

const dropToken = (state: Session) => ({ ...state, token: null })

export const sessionReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_SESSION.FULFILLED, (state, { payload }: Fulfilled<Partial<Session>>) => ({ ...state, ...payload }))
    .addCase(KEEP_ALIVE.REJECTED, (state, { payload }: { type: string; payload?: Failure }) =>
      !payload || isBankRefusal(payload) ? dropToken(state) : state,
    )
    .addCase(sessionTimedOut, dropToken)
    .addCase(clearSessionToken, dropToken)
    .addCase(expireSession, state => ({ ...state, timeout: 0 }))
    .addCase(clear, () => initialState)
    .addMatcher(isLogin, (_, login) => ({
      user: loginUserId(login),
      anonymous: login.meta?.anonymous ?? false,
      token: loginReply(login)?.token ?? null,
      timeout: loginReply(login)?.sessionTimeout ?? 0,
    }))
})

/** Whether somebody is logged in and may go on. */
export const isSessionAlive = ({ session }: RootState) => Boolean(session.token) && session.timeout > 0

import { type Action, isAction } from '@reduxjs/toolkit'
import { fetch } from '@/api/httpClient'
import { sendLogActions } from '@/api/logActions'
import { LOG_REQUEST } from '@/api/logTypes'
import type { RequestAction } from '@/api/requestAction'
import type { AppMiddleware } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import type { LogLevel } from '@/utils/constants'
import { getConnection } from './apiMiddleware'
import { loggedCopy } from './loggedCopy'

/** The levels that ship actions, with the types that each leaves out. */
const skipped: Partial<Record<LogLevel, RegExp>> = {
  info: /Navigation|SEND_LOG|_PENDING/,
  debug: /SEND_LOG/,
  trace: /SEND_LOG/,
}

const announcesRequest = (action: Action): action is Action & { payload: RequestAction } =>
  action.type === LOG_REQUEST.DEFAULT

async function ship(action: Action, state: RootState, level: LogLevel) {
  const request = announcesRequest(action) ? action.payload : undefined
  const logged = request ?? action
  if (skipped[level]?.test(logged.type) ?? true) return
  const copy = loggedCopy(logged, { wholeFiles: level === 'trace' })
  request?.logHandler?.(copy)
  await fetch(sendLogActions(copy).request, getConnection(state))
}

/** Sends the bank a trace of a session. Whatever goes wrong with that, the action goes on. */
export const loggerMiddleware: AppMiddleware = store => next => action => {
  const state = store.getState()
  const level = state.system.config.logLevel
  if (state.session.token && level && isAction(action)) ship(action, state, level).catch(() => {})
  return next(action)
}

import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { SEND_LOG } from '@/api/logTypes'
import { isInBackground } from '@/api/requestAction'
import { KEEP_ALIVE } from './authTypes'

/** Stands for an outcome that came after its session, or that a reducer choked on. The payload is the base type. */
export const abandonRequest = createAction<string>('ABANDON_REQUEST')

/** Nobody waits for these, however they are sent. */
const silent = [KEEP_ALIVE.DEFAULT, SEND_LOG.DEFAULT]

function withoutFirst(state: string[], base: string) {
  const index = state.indexOf(base)
  return index < 0 ? state : state.filter((_, at) => at !== index)
}

/** The base types of the requests that the customer is waiting for, one entry per request. */
export function requestsReducer(state: string[] = [], action: UnknownAction): string[] {
  if (abandonRequest.match(action)) return withoutFirst(state, action.payload)
  const [, base, stage] = /^(.*)_(PENDING|FULFILLED|REJECTED)$/.exec(action.type) ?? []
  if (!base || silent.includes(base) || isInBackground(action.meta)) return state
  return stage === 'PENDING' ? [...state, base] : withoutFirst(state, base)
}

/*
 * Opens sessions under random tokens and finds them again for later calls. Each successful look-up
 * renews `lastUsed`, so a session runs out by lying idle.
 */
import { randomBytes } from 'node:crypto'
import type { Language } from '../src/api/records/configuration.ts'
import { now } from './calendar.ts'
import type { Customer } from './customers.ts'
import { Refusal } from './Refusal.ts'
import type { State } from './state.ts'

export type Session = { token: string; customer: Customer; language: Language; lastUsed: number }

// The application beats every half time-out, so a customer who is active may be heard of that much later.
const GRACE = 1.5

export function openSession(state: State, customer: Customer, language: Language) {
  // "Bearer " is part of the key, so a look-up needs it too.
  const token = `Bearer ${randomBytes(32).toString('hex')}`
  state.sessions.set(token, { token, customer, language, lastUsed: now(state) })
  return token
}

export function resumeSession(state: State, token = '') {
  const session = state.sessions.get(token)
  // A `sessionTimeout` of 600000 allows 900000 of idleness.
  if (!session || now(state) - session.lastUsed > session.customer.sessionTimeout * GRACE) {
    state.sessions.delete(token)
    throw new Refusal('noSession', undefined, { status: 401 })
  }
  session.lastUsed = now(state)
  return session
}

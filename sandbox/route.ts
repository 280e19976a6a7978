import type { Language } from '../src/api/records/configuration.ts'
import type { Method } from '../src/api/requestAction.ts'
import type { Customer } from './customers.ts'
import type { Session } from './sessions.ts'
import type { State } from './state.ts'

export type Fields = Record<string, unknown>
export type Text = Record<Language, string>

export type Call = {
  state: State
  method: Method
  /** As it was asked, below "/v1/". */
  path: string
  /** The named parts of the route's path. */
  params: Record<string, string | undefined>
  query: Record<string, string>
  body: Fields
  language: Language
  /** Stands in for the messages that a bank sends to its customer's phone. */
  sendSms(text: string): void
}

export type SignedInCall = Call & { session: Session; customer: Customer }

/** A path lies below "/v1/" and may hold named parts, as in "accounts/:number". What `answer` returns is the reply. */
export type Route = { method: Method; path: string } & (
  | { open: true; answer(call: Call): unknown }
  | { open?: false; answer(call: SignedInCall): unknown }
)

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const languageOf = (value: unknown): Language => (String(value).toUpperCase() === 'EN' ? 'EN' : 'PT')

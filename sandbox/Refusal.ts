/*
 * Turns a named reason into the HTTP status and the error record with which the bank says no. A
 * route throws a `Refusal`, and `answer` in api.ts catches it and calls `body` with the language
 * of the request, which the thrower need not know. `invalidField` and `requireText` do this for a
 * field that is absent or malformed.
 */
import type { Language } from '../src/api/records/configuration.ts'
import type { Fields, Text } from './route.ts'

const reasons = {
  invalidField: { status: 400, code: 2300, message: 'Missing or invalid field(s)' },
  noSession: { status: 401, code: 2301, message: 'Unauthorized user' },
  unknownPath: { status: 404, code: 2302, message: 'The sandbox does not serve this path' },
  failedLogin: { status: 401, code: 2303, message: 'Failed login' },
  passwordNotChanged: { status: 400, code: 2309, message: "Could not change user's password" },
  notProcessed: { status: 400, code: 2310, message: 'There was an error processing the request' },
  pinAlreadySet: { status: 409, code: 2322, message: 'PIN already set' },
  keyNotChanged: { status: 400, code: 2323, message: "Could not change user's confirmation key" },
  confirmationRequired: { status: 403, code: 2335, message: 'The transaction must be confirmed' },
  wrongConfirmation: { status: 400, code: 2346, message: 'Invalid authentication credentials' },
  pinNotChanged: { status: 400, code: 2360, message: 'Failed to update the PIN' },
  deviceNotRegistered: { status: 400, code: 2361, message: 'Failed to register / associate the device' },
}

/** Thrown by a route to answer with the bank's error record. `beside` stands next to `error` in the body. */
export class Refusal extends Error {
  readonly status: number
  readonly explanation?: Text
  readonly body: (language: Language) => Fields

  constructor(reason: keyof typeof reasons, explanation?: Text, beside?: Fields) {
    const { status, code, message } = reasons[reason]
    super(message)
    this.status = status
    this.explanation = explanation
    // Without an explanation `coreMessages` is an empty list. `beside` is spread last, so an
    // `error` in it would replace the record.
    this.body = language => ({
      error: { code, message, coreMessages: explanation ? [explanation[language]] : [] },
      ...beside,
    })
  }
}

export const invalidField = (name: string) =>
  new Refusal('invalidField', { PT: `Campo inválido ou em falta: ${name}`, EN: `Missing or invalid field: ${name}` })

/**
 * The default form refuses an empty string, as it needs one character. A form must not have the
 * `g` flag, which makes `test` remember its place between calls.
 */
export function requireText(fields: Fields, name: string, form = /./) {
  const value = fields[name]
  if (typeof value !== 'string' || !form.test(value)) throw invalidField(name)
  return value
}

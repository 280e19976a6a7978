/*
 * Serves the three ways of signing in (password, PIN and device signature), the sign-out and the
 * greeting that is asked for before a sign-in. The three ways in share one handler and differ in
 * their path, their test of the credential and the text of their refusal. A request passes the
 * database check, then the search for the customer, then the credential, and only after that is a
 * session opened in the shared state.
 */
import { verify } from 'node:crypto'
import type { LoginReply } from '../../src/api/records/login.ts'
import type { WelcomeReply } from '../../src/api/records/users.ts'
import { now } from '../calendar.ts'
import type { Customer } from '../customers.ts'
import { Refusal, requireText } from '../Refusal.ts'
import type { Call, Fields, Route, Text } from '../route.ts'
import { openSession } from '../sessions.ts'
import type { State } from '../state.ts'
import { requireDatabase } from './app.ts'
import { publicKeyOf, requireDevice } from './devices.ts'

/**
 * Only the typed name is lower-cased, so a stored user name must be in lower case to be found. An
 * unknown name gives undefined, and each caller turns that into its own refusal.
 */
function findCustomer(state: State, fields: Fields) {
  requireDatabase(state, fields)
  const username = requireText(fields, 'username').toLowerCase()
  return Object.values(state.customers).find(customer => customer.username === username)
}

function login(path: string, accepts: (customer: Customer, body: Fields) => boolean, otherwise: Text): Route {
  return {
    method: 'POST',
    path,
    open: true,
    answer({ state, body, language }: Call): LoginReply {
      const customer = findCustomer(state, body)
      // An unknown user name and a credential that `accepts` turns down end in the same refusal.
      if (!customer || !accepts(customer, body)) throw new Refusal('failedLogin', otherwise)
      // Read before the next statement overwrites it, because the reply has to carry the previous
      // visit and not this one.
      const { lastLogin } = customer
      customer.lastLogin = new Date(now(state)).toISOString()
      return {
        token: openSession(state, customer, language),
        username: customer.username,
        name: customer.name,
        contract: customer.contract,
        photo: customer.photo,
        sessionTimeout: customer.sessionTimeout,
        passwordExpired: customer.passwordExpired,
        confirmationKeyExpired: customer.confirmationKeyExpired,
        showPreLoginBalance: customer.showPreLoginBalance,
        hasPin: customer.pin !== '',
        isDeviceAssociated: publicKeyOf(customer, body) !== undefined,
        confirmationType: customer.confirmationTypes.find(
          type => type === 'confirmationKey' || type === 'coordinatesCard',
        ),
        movementSearchPeriod: 90,
        lastLogin,
      }
    },
  }
}

export const loginRoutes: Route[] = [
  login('login/password', (customer, body) => requireText(body, 'password') === customer.password, {
    PT: 'Utilizador ou palavra-passe incorretos.',
    EN: 'The user name or the password is wrong.',
  }),
  login(
    'login/pin',
    (customer, body) => {
      // Called here for its check alone, while the fingerprint route also uses what it returns, as
      // the key for the signature.
      requireDevice(customer, body)
      return requireText(body, 'pin') === customer.pin
    },
    { PT: 'O PIN está incorreto.', EN: 'The PIN is wrong.' },
  ),
  login(
    'login/fingerprint',
    (customer, body) =>
      verify(
        'sha1',
        Buffer.from(requireText(body, 'random')),
        requireDevice(customer, body),
        Buffer.from(requireText(body, 'signature'), 'base64'),
      ),
    { PT: 'A assinatura do dispositivo não é válida.', EN: "The device's signature is not valid." },
  ),
  {
    method: 'POST',
    path: 'logout',
    answer({ state, session }) {
      state.sessions.delete(session.token)
    },
  },
  {
    method: 'GET',
    path: 'users/welcome',
    open: true,
    answer({ state, query }: Call): WelcomeReply {
      const customer = findCustomer(state, query)
      if (!customer) throw new Refusal('failedLogin')
      requireDevice(customer, query)
      const { name, lastLogin, photo, accounts, showPreLoginBalance } = customer
      // Without showPreLoginBalance the accounts become an empty list, so the field is still
      // there.
      return { name, lastLogin, photo, accounts: showPreLoginBalance ? accounts : [] }
    },
  },
]

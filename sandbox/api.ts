/*
 * Answers one request to the sandbox bank, from the raw path to a status and a body. `answer`
 * settles the language, carries out what has fallen due for every customer, and then looks for the
 * method and path among `routes`. An open route is called at once, while another also gets the
 * session and its customer. A `Refusal` thrown on the way becomes the bank's error reply.
 */
import { inEnglish } from './english.ts'
import { Refusal } from './Refusal.ts'
import { type Call, type Fields, languageOf } from './route.ts'
import { resumeSession } from './sessions.ts'
import type { State } from './state.ts'
import { accountRoutes, settleReinforcements } from './subjects/accounts.ts'
import { appRoutes } from './subjects/app.ts'
import { beneficiaryRoutes } from './subjects/beneficiaries.ts'
import { cardlessRoutes } from './subjects/cardless.ts'
import { cardRequestRoutes } from './subjects/cardRequests.ts'
import { cardRoutes } from './subjects/cards.ts'
import { checkRoutes } from './subjects/checks.ts'
import { confirmationRoutes } from './subjects/confirmation.ts'
import { credentialRoutes } from './subjects/credentials.ts'
import { creditCardRoutes } from './subjects/creditCards.ts'
import { deviceRoutes } from './subjects/devices.ts'
import { exchangeRateRoutes } from './subjects/exchangeRates.ts'
import { expenseRoutes } from './subjects/expenses.ts'
import { frequentOperationRoutes } from './subjects/frequentOperations.ts'
import { informationRoutes } from './subjects/informations.ts'
import { loginRoutes } from './subjects/login.ts'
import { markerRoutes } from './subjects/markers.ts'
import { menuRoutes } from './subjects/menus.ts'
import { movementRoutes } from './subjects/movements.ts'
import { openAccountRoutes } from './subjects/openAccount.ts'
import { patrimonyRoutes } from './subjects/patrimony.ts'
import { paymentRoutes } from './subjects/payments.ts'
import { pendingOperationRoutes } from './subjects/pendingOperations.ts'
import { receiptRoutes } from './subjects/receipts.ts'
import { rechargeRoutes } from './subjects/recharges.ts'
import { runPlans, savingRoutes } from './subjects/savings.ts'
import { scheduledPaymentRoutes } from './subjects/scheduledPayments.ts'
import { scheduledTransferRoutes } from './subjects/scheduledTransfers.ts'
import { systemRoutes } from './subjects/system.ts'
import { termDepositRoutes } from './subjects/termDeposits.ts'
import { transferRoutes } from './subjects/transfers.ts'
import { userRoutes } from './subjects/users.ts'

export type BankRequest = {
  /**
   * Compared as it stands with the method of a route, so it must be in the same capitals.
   */
  method: string
  /** Below "/v1/", or "remote-config". */
  path: string
  /** The values of a repeated key are joined by commas. */
  query: Record<string, string>
  body: Fields
  /**
   * The bare token, since it is the key in `state.sessions`. With a prefix such as "Bearer" it
   * would not be found.
   */
  authorization?: string
}

export type Reply = { status: number; body: unknown }

// The first route that matches answers. "accounts/:number", "cards/:number" and the receipts' route match widely, and so come last.
const routes = [
  ...appRoutes,
  ...informationRoutes,
  ...exchangeRateRoutes,
  ...markerRoutes,
  ...menuRoutes,
  ...loginRoutes,
  ...deviceRoutes,
  ...systemRoutes,
  ...userRoutes,
  ...credentialRoutes,
  ...confirmationRoutes,
  ...openAccountRoutes,
  ...frequentOperationRoutes,
  ...beneficiaryRoutes,
  ...transferRoutes,
  ...savingRoutes,
  ...pendingOperationRoutes,
  ...checkRoutes,
  ...scheduledTransferRoutes,
  ...scheduledPaymentRoutes,
  ...paymentRoutes,
  ...termDepositRoutes,
  ...accountRoutes,
  ...cardlessRoutes,
  ...cardRequestRoutes,
  ...rechargeRoutes,
  ...creditCardRoutes,
  ...cardRoutes,
  ...movementRoutes,
  ...patrimonyRoutes,
  ...expenseRoutes,
  ...receiptRoutes,
].map(route => ({
  route,
  pattern: new RegExp(`^${route.path.replace('*', '.+').replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`),
}))

export async function answer(state: State, request: BankRequest, sendSms: Call['sendSms']): Promise<Reply> {
  const { method, path, query, body, authorization } = request
  // The query goes before the body, the body before the session, and the configuration comes last.
  // The session is only looked up here; `resumeSession` deals with it below.
  const language = languageOf(
    query.language ??
      body.language ??
      state.sessions.get(authorization ?? '')?.language ??
      state.configuration.startup.defaultLanguage,
  )
  // Only what a route returns passes through here. A refusal chooses its own words by language.
  const inWords = (reply: unknown) => ({ status: 200, body: language === 'EN' ? inEnglish(reply) : reply })
  // What was ordered for a day that has come is done before anybody looks.
  for (const customer of Object.values(state.customers)) {
    // This is done even for a request that is refused afterwards. It stands outside the `try`, so
    // a `Refusal` thrown here would not become a reply.
    settleReinforcements({ state, customer })
    runPlans({ state, customer })
  }
  try {
    const found = routes.find(({ route, pattern }) => route.method === method && pattern.test(path))
    if (!found) throw new Refusal('unknownPath')
    const { route, pattern } = found
    // "accounts/:number" becomes ^accounts/(?<number>[^/]+)$, so "accounts/0041" gives { number:
    // '0041' }. A pattern without named parts has no groups, hence the empty record.
    const parts = Object.entries(pattern.exec(path)?.groups ?? {})
    // Decoded after the match, so that a %2F within a part doesn't count as a separator.
    const params = Object.fromEntries(parts.map(([name, part]) => [name, decodeURIComponent(part)]))
    const call = { state, method: route.method, path, params, query, body, language, sendSms }

    if (route.open) return inWords(await route.answer(call))
    const session = resumeSession(state, authorization)
    // The customer comes from the session and not from the request, so a route works on whoever
    // logged in.
    return inWords(await route.answer({ ...call, session, customer: session.customer }))
  } catch (error) {
    if (error instanceof Refusal) return { status: error.status, body: error.body(language) }
    throw error
  }
}

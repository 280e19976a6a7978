/*
 * Puts a confirmation step between a request and its effect. `transaction` wraps an operation in
 * two routes: the first prepares it, stores it in `state.transactions` with the right answers and
 * throws a refusal that carries the challenge; the second compares the answers and runs the stored
 * `carryOut`. Where a one-time code is asked for, the `otp` route must be called in between, as it
 * adds the code to the expected answers. A stored transaction belongs to one session and one
 * confirm path, and is removed on success or when its tries run out.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { isDeepStrictEqual } from 'node:util'
import type { ConfirmationRequest, ConfirmationValues } from '../../src/api/records/confirmation.ts'
import type { Method } from '../../src/api/requestAction.ts'
import { now } from '../calendar.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import { type Fields, isFields, type Route, type SignedInCall } from '../route.ts'
import type { Session } from '../sessions.ts'

export type Transaction = {
  /**
   * Compared by identity, so only the very session that submitted the operation can confirm it or
   * ask for its code.
   */
  session: Session
  request: ConfirmationRequest
  /** The right answers. The one-time code joins them when it is sent. */
  expected: ConfirmationValues
  /**
   * On the clock of `now`. Absent until a code is sent, which counts as expired.
   */
  codeExpires?: number
  /**
   * Starts at the `maxTries` of the one-time code settings, whichever kinds of confirmation are
   * asked for.
   */
  triesLeft: number
  carryOut(): unknown
}

/**
 * Rows are counted from 1 and shown as letters, so row 3 is C.
 */
const ROWS = 'ABCDEFGH'

/** So many different numbers from 1 to `last`, ascending. */
function pick(count: number, last: number) {
  const picked = new Set<number>()
  // The set ignores repeated draws, so the loop goes on until enough different numbers are in.
  // `Math.min` keeps it from running forever when fewer exist than are wanted, as with a key of
  // two characters.
  while (picked.size < Math.min(count, last)) picked.add(randomInt(last) + 1)
  return [...picked].sort((a, b) => a - b)
}

/** Everybody's card is one that a person can work out: row, column, last digit of their sum. C5 holds 358. */
const cardDigit = (row: number, column: number, position: number) =>
  String([row, column, row + column][position - 1]).slice(-1)

/**
 * Builds the question and its answers side by side. `request` goes to the client and holds only
 * positions; `expected` stays in the stored transaction.
 */
function challenge({ customer }: SignedInCall, confirm: ConfirmationRequest['confirm']) {
  const { confirmationTypes, confirmationKey } = customer
  const request: ConfirmationRequest = { transactionId: randomUUID(), confirmationTypes, confirm }
  const expected: ConfirmationValues = {}

  if (confirmationTypes.includes('confirmationKey')) {
    // Positions count from 1, hence the `- 1` below. Answers are compared in this ascending order.
    const positions = pick(3, confirmationKey.length)
    request.confirmationKey = { positions }
    expected.confirmationKey = positions.map(position => confirmationKey.charAt(position - 1))
  }
  if (confirmationTypes.includes('coordinatesCard')) {
    const template = { rows: ROWS.length, columns: 7, cellSize: 3 }
    // The two cells lie in different rows, though their columns may be the same.
    const cells = pick(2, template.rows).map(row => ({
      row,
      column: randomInt(template.columns) + 1,
      positions: pick(2, template.cellSize),
    }))
    request.coordinatesCard = {
      template,
      positions: cells.map(({ row, column, positions }) => ({
        row: ROWS.charAt(row - 1),
        column: `${column}`,
        positions,
      })),
    }
    // One flat list of four digits, cell by cell. C5 with positions 1 and 3 adds "3" and "8".
    expected.coordinatesCard = cells.flatMap(({ row, column, positions }) =>
      positions.map(at => cardDigit(row, column, at)),
    )
  }
  // The empty object marks that a code is needed. `expected.otp` is filled in only when one is
  // sent.
  if (confirmationTypes.includes('otp')) request.otp = {}
  return { request, expected }
}

const notWaiting = () =>
  new Refusal('notProcessed', {
    PT: 'Esta operação já não aguarda confirmação.',
    EN: 'This operation is no longer waiting to be confirmed.',
  })

function findTransaction({ state, session, body }: SignedInCall) {
  const transaction = state.transactions.get(requireText(body, 'transactionId'))
  // An unknown id gives undefined here, so it gets the same refusal as a transaction of another
  // session.
  if (transaction?.session !== session) throw notWaiting()
  return transaction
}

function confirm(call: SignedInCall, path: string) {
  const { state, body } = call
  const transaction = findTransaction(call)
  const { request, expected, codeExpires = 0 } = transaction
  // Stops an operation from being confirmed through the route of another, or through the same
  // route with other path parameters.
  if (request.confirm.path !== path) throw notWaiting()
  if (!isDeepStrictEqual(body.confirmationTypes, request.confirmationTypes)) throw invalidField('confirmationTypes')
  if (!isFields(body.values)) throw invalidField('values')

  // Without a sent code `codeExpires` is 0, so this holds from the start and no answer can pass
  // yet.
  const lacksCode = request.otp !== undefined && now(state) >= codeExpires
  // Strict and deep: a missing answer, an extra one or a number in place of a string all fail.
  if (!lacksCode && isDeepStrictEqual(body.values, expected)) {
    // Removed before it runs, so that a repeated confirmation cannot carry it out twice, even if
    // `carryOut` throws.
    state.transactions.delete(request.transactionId)
    return transaction.carryOut()
  }

  // An expired or unsent code costs a try too. With three tries, the third failure removes the
  // transaction; malformed bodies were refused above at no cost.
  transaction.triesLeft -= 1
  if (transaction.triesLeft <= 0) {
    state.transactions.delete(request.transactionId)
    throw new Refusal('notProcessed', {
      PT: 'Demasiadas tentativas erradas. A operação foi cancelada.',
      EN: 'Too many wrong attempts. The operation was cancelled.',
    })
  }
  throw new Refusal(
    'wrongConfirmation',
    lacksCode ? { PT: 'O código expirou. Peça um novo.', EN: 'The code has expired. Ask for a new one.' } : undefined,
  )
}

type CarryOut = () => unknown

/**
 * The two routes of an operation that must be confirmed. `prepare` checks the request and changes nothing;
 * the function that it returns runs once, after the right answers, and gives the reply. A `quote` beside it, such as
 * the charges, is told with the request for confirmation.
 */
export function transaction(
  method: Method,
  path: string,
  prepare: (call: SignedInCall) => CarryOut | { quote: Fields; carryOut: CarryOut },
): Route[] {
  // Fills the parameters into the path: `cards/credit/:number/limit` with number 12 gives
  // "cards/credit/12/limit/confirm". Submit and confirm both compute it, and `confirm` compares
  // the two.
  const confirmPath = ({ params }: SignedInCall) =>
    `${path.replace(/:(\w+)/g, (_, name) => encodeURIComponent(params[name] ?? ''))}/confirm`

  function submit(call: SignedInCall) {
    const { state, session, customer } = call
    const prepared = prepare(call)
    const { quote, carryOut } = 'quote' in prepared ? prepared : { quote: {}, carryOut: prepared }
    // A customer without confirmation types skips the challenge, and the operation runs at once.
    if (customer.confirmationTypes.length === 0) return carryOut()

    const { request, expected } = challenge(call, { method, path: confirmPath(call) })
    const triesLeft = state.configuration.sensitive.otp.maxTries
    state.transactions.set(request.transactionId, { session, request, expected, triesLeft, carryOut })
    // Asking for confirmation is a refusal, not a reply. `confirmation` comes after the quote, so
    // no quote field can replace it.
    throw new Refusal('confirmationRequired', undefined, { ...quote, confirmation: request })
  }

  return [
    { method, path, answer: submit },
    { method, path: `${path}/confirm`, answer: (call: SignedInCall) => confirm(call, confirmPath(call)) },
  ]
}

export const confirmationRoutes: Route[] = [
  {
    method: 'POST',
    path: 'otp',
    answer(call: SignedInCall) {
      const transaction = findTransaction(call)
      // Refuses a transaction whose challenge does not include a code.
      if (!transaction.request.otp) throw invalidField('transactionId')
      // The body is spread last, so its own `type` wins and SMS is only the default.
      const type = requireText({ type: 'SMS', ...call.body }, 'type', /^(SMS|EMAIL)$/)
      const { length, expiration, emailExpiration } = call.state.configuration.sensitive.otp
      // Kept as a string, so leading zeros survive.
      const code = Array.from({ length }, () => randomInt(10)).join('')
      // A new code replaces the earlier one and restarts the clock, but gives back no tries.
      transaction.expected.otp = code
      transaction.codeExpires = now(call.state) + (type === 'EMAIL' ? emailExpiration : expiration) * 1000
      call.sendSms(`One-time code for ${call.customer.username}, by ${type}: ${code}`)
    },
  },
]

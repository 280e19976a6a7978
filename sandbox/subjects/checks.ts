/*
 * Serves cheque books: what an account may order, the cheques it holds, the ordering of new books
 * and the cancelling of a range. The state is one list of runs per account in `customer.checks`,
 * newest and highest numbers first, and both changes rely on that order and keep it. Ordering and
 * cancelling check the request and work out the charges at once, then hand `transaction` a
 * `carryOut` that moves the money and edits the runs, after confirmation where the customer has
 * any set up.
 */
import type { CheckLot, ChecksInformations, ChecksPage, ChecksPricing } from '../../src/api/records/checks.ts'
import { branches } from '../branches.ts'
import { addDays, addMonths, dayOf, today } from '../calendar.ts'
import { cents, credit, debit, requireAccount, requireFunds } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt } from './receipts.ts'

/** `price` is that of a lot. */
const books = {
  C5: { PT: 'Cruzado', EN: 'Crossed', amount: 5, price: 7.5 },
  N10: { PT: 'Não à ordem', EN: 'Not to order', amount: 10, price: 12 },
  E25: { PT: 'Livro de cheques', EN: 'Check book', amount: 25, price: 24 },
}
type BookType = keyof typeof books

/**
 * `Object.hasOwn` turns away inherited names such as "toString", which a plain lookup in `books`
 * would find.
 */
const isBookType = (type: unknown): type is BookType => typeof type === 'string' && Object.hasOwn(books, type)

/**
 * Charged once per cancellation, however many cheques the range holds, while the duty below is
 * counted per cheque.
 */
const CANCELLATION_FEE = 5
const DUTY_PER_CHECK = 0.05

/** A run of cheques. One with a `blockReason` is blocked. */
export type Run = { first: number; last: number; type: BookType; issued: string; blockReason?: string }

/**
 * Builds a starting run whose issue day is counted back from the real clock at the moment of the
 * call.
 */
const run = (first: number, last: number, type: BookType, daysAgo: number, blockReason?: string): Run => ({
  first,
  last,
  type,
  blockReason,
  issued: addDays(dayOf(Date.now()), -daysAgo),
})

// As at a real bank, every account counts its cheques from the same number.
export const privateChecks = () => ({
  '00412870510001': [run(111, 115, 'C5', 40), run(110, 110, 'N10', 190), run(107, 109, 'N10', 190, 'Extravio')],
  '00412870510002': [run(103, 105, 'C5', 120)],
})

/**
 * Builds new arrays at each call. They must not be shared between customers, because ordering and
 * cancelling edit them in place.
 */
export const corporateChecks = () => ({
  '00739104410001': [run(126, 150, 'E25', 25), run(119, 125, 'E25', 210)],
  '00739104410002': [run(153, 175, 'E25', 15), run(152, 152, 'E25', 15, 'Erro de preenchimento')],
})

/**
 * Pads to six digits, the form that `cancel` demands back: 111 becomes "000111".
 */
const printed = (number: number) => String(number).padStart(6, '0')
/**
 * Turns year-month-day into day-month-year: "2024-03-05" becomes "05-03-2024".
 */
const printedDay = (day: string) => day.split('-').reverse().join('-')

function informations({ customer, params, language }: SignedInCall): ChecksInformations {
  const { currency } = requireAccount(customer.accounts, params, 'number')
  const types = Object.entries(books).map(([type, book]) => ({
    type,
    currency,
    description: book[language],
    amount: book.amount,
  }))
  // Books are offered to euro accounts only. Any other currency gets an empty list, but still the
  // branches.
  return { checkTypes: currency === 'EUR' ? types : [], branches }
}

/**
 * Gives one lot per run, so a book that was split by a cancellation shows as several. A run from
 * 107 to 109 lists "000107", "000108" and "000109" and takes "000107" as its id. Validity ends
 * twelve months after issue.
 */
function list({ customer, params, query, language }: SignedInCall): ChecksPage {
  const { number, currency } = requireAccount(customer.accounts, params, 'number')
  const { rows, offset } = pageOf(customer.checks[number] ?? [], query)
  const checks = rows.map(
    ({ first, last, type, issued, blockReason = '' }): CheckLot => ({
      id: printed(first),
      number: Array.from({ length: last - first + 1 }, (_, index) => printed(first + index)),
      currency,
      emission: printedDay(issued),
      validity: printedDay(addMonths(issued, 12)),
      typeDescription: books[type][language],
      blocked: blockReason !== '',
      blockReason,
    }),
  )
  return { checks, offset }
}

/**
 * Both changes start here: the account must be the customer's own, and the body must repeat its
 * currency.
 */
function drawnAccount({ customer, body }: SignedInCall) {
  const account = requireAccount(customer.accounts, body, 'accountNumber')
  if (body.currency !== account.currency) throw invalidField('currency')
  return account
}

/**
 * The total is rounded from the unrounded parts, not from the rounded tax. Two C5 lots cost 15
 * plus 2 × 5 × 0.05 = 0.50 duty, so 15.50 in all.
 */
const pricing = (currency: string, price: number, commission: number, taxes: number): ChecksPricing => ({
  sumAppliedPricing: price,
  sumAppliedComissions: commission,
  sumAppliedTaxes: cents(taxes),
  sumOtherDebits: 0,
  sumAppliedExpenses: cents(price + commission + taxes),
  expensesCurrency: currency,
})

function request(call: SignedInCall) {
  const { state, customer, body } = call
  const account = drawnAccount(call)
  const { checkType: type, batchQuantity: lots } = body
  if (!isBookType(type)) throw invalidField('checkType')
  // Only the whole numbers 1 to 9 pass. The test on the printed form refuses 0, 10 and 1.5, and
  // the type test refuses the string "2".
  if (typeof lots !== 'number' || !/^[1-9]$/.test(String(lots))) throw invalidField('batchQuantity')
  if (!branches.some(({ name }) => name === body.deliveryBranch)) throw invalidField('deliveryBranch')
  requireText(body, 'deliveryType', /^B$/)
  const { amount, price } = books[type]
  const expenses = pricing(account.currency, lots * price, 0, lots * amount * DUTY_PER_CHECK)
  // Refuses before any confirmation is asked for, so that nobody confirms an order that the
  // account cannot pay.
  requireFunds(account, expenses.sumAppliedExpenses)

  // The debit comes before the runs are touched: if it throws, no cheques have been added.
  const carryOut = () => {
    debit(call, account, expenses.sumAppliedExpenses, { type: 'pricing', description: 'Requisição de cheques' })
    const runs = customer.checks[account.number] ?? []
    for (let lot = 0; lot < lots; lot++) {
      // Numbers go on from the newest run, which must therefore stay at index 0. With 111 to 115
      // on top, two N10 lots become 116 to 125 and then 126 to 135. An account without runs starts
      // at 101.
      const before = runs[0]?.last ?? 100
      runs.unshift({ first: before + 1, last: before + amount, type, issued: today(state) })
    }
    // Needed when the account had no list yet, since `runs` is then a new array that nothing else
    // holds.
    customer.checks[account.number] = runs
    return { expenses }
  }
  return { quote: { expenses }, carryOut }
}

/**
 * Blocks a range of cheques within one run. Nothing is deleted: the run is split, and the
 * cancelled part gets the motive as its `blockReason`.
 */
function cancel(call: SignedInCall) {
  const { customer, body, language } = call
  const account = drawnAccount(call)
  // At least one character is required, because a run with an empty `blockReason` counts as not
  // blocked.
  const motive = requireText(body, 'motive', /^.{1,40}$/)
  const first = Number(requireText(body, 'firstCheck', /^\d{6}$/))
  const last = Number(requireText(body, 'lastCheck', /^\d{6}$/))
  const runs = customer.checks[account.number] ?? []
  // No price, a commission of 5 and 4 % tax on it, 0.20, make 5.20.
  const expenses = pricing(account.currency, 0, CANCELLATION_FEE, CANCELLATION_FEE * 0.04)

  // The range must lie whole inside a single unblocked run. One that spans two runs, runs
  // backwards or touches blocked cheques finds none and is refused.
  function requireRun() {
    const found = runs.find(run => !run.blockReason && run.first <= first && first <= last && last <= run.last)
    if (found) return found
    throw new Refusal('notProcessed', {
      PT: 'Estes cheques já não podem ser anulados.',
      EN: 'These checks can no longer be cancelled.',
    })
  }
  // Called here to refuse early, and again in `carryOut`, because another cancellation may have
  // split or blocked the run while this one waited for confirmation.
  requireRun()

  function carryOut() {
    const whole = requireRun()
    // Listed from high to low so that the runs stay in descending order. Cancelling 112 to 113 out
    // of 111 to 115 leaves 114 to 115, the blocked 112 to 113, and 111 alone.
    const parts = [
      { ...whole, first: last + 1 },
      { ...whole, first, last, blockReason: motive },
      { ...whole, last: first - 1 },
    ]
    // The filter drops empty parts: cancelling all of 111 to 115 would otherwise leave runs 116 to
    // 115 and 111 to 110. The splice edits the customer's own array, so nothing has to be stored
    // back.
    runs.splice(runs.indexOf(whole), 1, ...parts.filter(part => part.first <= part.last))
    // A stolen cheque is stopped whatever the balance, so this fee may overdraw the account.
    credit(call, account, -expenses.sumAppliedExpenses, { type: 'pricing', description: 'Anulação de cheques' })

    const say = (text: Text) => text[language]
    const report = issueReceipt(call, say({ PT: 'Anulação de cheques', EN: 'Check cancellation' }), [
      [say({ PT: 'Conta', EN: 'Account' }), account.number],
      [say({ PT: 'Primeiro cheque', EN: 'First check' }), printed(first)],
      [say({ PT: 'Último cheque', EN: 'Last check' }), printed(last)],
      [say({ PT: 'Motivo', EN: 'Motive' }), motive],
    ])
    return { expenses, report }
  }
  return { quote: { expenses }, carryOut }
}

/**
 * Ordering and cancelling share a path and differ by method; `transaction` adds a confirm route
 * for each.
 */
export const checkRoutes: Route[] = [
  ...transaction('POST', 'checks/request', request),
  ...transaction('DELETE', 'checks/request', cancel),
  { method: 'GET', path: 'checks/:number/informations', answer: informations },
  { method: 'GET', path: 'checks/:number', answer: list },
]

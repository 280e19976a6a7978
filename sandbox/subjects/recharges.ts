/*
 * Recharges prepaid cards from an account, at once or by a schedule, and lists both. A recharge
 * has no record of its own: it is a movement on the card, and `history` rebuilds the list from
 * there. Schedules are kept in `card.schedules`, which the orders below add to, change and cut.
 * Each order checks the card and the body first, then returns a function that checks again what
 * may have changed and does the work.
 */
import { randomInt } from 'node:crypto'
import type {
  PrepaidChargesPage,
  RechargePeriodsReply,
  RechargeResult,
  RechargeSchedulesPage,
} from '../../src/api/records/recharges.ts'
import { DAY, today } from '../calendar.ts'
import { debit, requireAmount, requireFunds } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { enterOnCard, type PrepaidCard } from '../wallets.ts'
import { cardReceipt, requireActiveCard, requireSource } from './cardOrders.ts'
import { requireCard, requireOperation } from './cards.ts'
import { transaction } from './confirmation.ts'

/**
 * Three orders share this path and differ by method: POST recharges or schedules, PUT changes a
 * schedule, DELETE cancels one.
 */
const CHARGE = 'cards/pre-paid/:number/charge'
const RECHARGE = 'Carregamento'

/**
 * The keys are the values accepted as `recurringFrequency`, so a period added here is both listed
 * and allowed.
 */
const periods: Record<string, Text> = {
  weekly: { PT: 'Semanal', EN: 'Weekly' },
  monthly: { PT: 'Mensal', EN: 'Monthly' },
  quarterly: { PT: 'Trimestral', EN: 'Quarterly' },
}

const listPeriods = ({ language }: SignedInCall): RechargePeriodsReply => ({
  recurringTypes: Object.entries(periods).map(([id, name]) => ({ id, description: name[language] })),
})

/**
 * The other numbers are derived from the operation's: 123 gives document D123 and message M123.
 */
const numbered = (operationNumber: string) => ({
  operationNumber,
  documentNumber: `D${operationNumber}`,
  messageID: `M${operationNumber}`,
  sequenceNumber: 1,
  typeDescription: RECHARGE,
})

/** A recharge is a movement of the card, and has its number from it. */
const operationNumberOf = (movementId: string) => movementId.replace('-', '')

function history(call: SignedInCall): PrepaidChargesPage {
  const card = requireCard(call, 'prePaid')
  // Filtered before paging, so that pages and offsets count recharges alone and not the card's
  // purchases between them.
  const { rows, offset } = pageOf(
    card.movements.filter(({ amount }) => amount > 0),
    call.query,
  )
  // `rechargeNow` puts the number of the paying account into `transactionDescription`, which is
  // read back here as the origin. A movement without it is shown as coming from the card's own
  // account.
  return {
    offset,
    charges: rows.map(({ id, date, amount, currency, description, transactionDescription }) => ({
      ...numbered(operationNumberOf(id)),
      ...{ amount, currency, chargeDate: date },
      description: description ?? RECHARGE,
      originAccount: transactionDescription ?? card.accountNumber,
      status: 'applied',
      statusDescription: { PT: 'Aplicado', EN: 'Applied' }[call.language],
    })),
  }
}

function listSchedules(call: SignedInCall): RechargeSchedulesPage {
  const { schedules, currency } = requireCard(call, 'prePaid')
  const { rows, offset } = pageOf(schedules, call.query)
  // A schedule stores its operation number and none of those derived from it; `numbered` adds them
  // for each reply.
  return {
    offset,
    schedules: rows.map(schedule => ({
      ...schedule,
      ...numbered(schedule.operationNumber),
      currency,
      status: 'pending',
      statusDescription: { PT: 'Agendado', EN: 'Scheduled' }[call.language],
    })),
  }
}

function requireRecurrence({ state, body }: SignedInCall) {
  const recurringFrequency = requireText(body, 'recurringFrequency')
  // `hasOwn` rather than `in`, which would also accept inherited names such as `toString`.
  if (!Object.hasOwn(periods, recurringFrequency)) throw invalidField('recurringFrequency')
  const startDate = requireText(body, 'initialDate', DAY)
  const endDate = requireText(body, 'finalDate', DAY)
  // The same day for both is allowed, and so is a start today. A start in the past is refused with
  // an explanation instead of a field name.
  if (endDate < startDate) throw invalidField('finalDate')
  if (startDate < today(state)) {
    throw new Refusal('notProcessed', { PT: 'A data de início já passou.', EN: 'The start date has passed.' })
  }
  return { recurringFrequency, startDate, endDate }
}

/**
 * What an immediate recharge and a scheduled one both need. An empty description falls back to the
 * general word.
 */
function requireRecharge(call: SignedInCall, card: PrepaidCard) {
  const account = requireSource(call, card)
  return { account, amount: requireAmount(call.body), description: String(call.body.description || RECHARGE) }
}

function rechargeNow(call: SignedInCall) {
  const card = requireActiveCard(call, 'prePaid', 'recharge')
  const { account, amount, description } = requireRecharge(call, card)
  // `schedule` has no such check, as it debits nothing.
  requireFunds(account, amount)

  return (): Partial<RechargeResult> => {
    // Asked again because the card may have changed while the order waited; it stands before the
    // debit, so a refusal costs the account nothing.
    requireOperation(card, 'recharge')
    debit(call, account, amount, { type: 'debit', description: `${RECHARGE} ${card.name}` })
    // The id of the new movement gives the operation its number, so this reply and the later
    // history agree.
    const { id } = enterOnCard(card, today(call.state), amount, {
      transactionDescriptive: RECHARGE,
      transactionDescription: account.number,
      location: account.name ?? account.number,
      description,
    })
    const title = { PT: 'Carregamento de cartão', EN: 'Card recharge' }
    const report = cardReceipt(call, card, title, amount)
    return { operationNumber: operationNumberOf(id), expenses: 0, currency: card.currency, report }
  }
}

function schedule(call: SignedInCall) {
  const card = requireActiveCard(call, 'prePaid', 'recharge-schedule')
  // Takes the account out of the rest, so the stored schedule holds its number and not the account
  // object with its balance.
  const { account, ...recharge } = requireRecharge(call, card)
  const recurrence = requireRecurrence(call)

  return (): Partial<RechargeResult> => {
    requireOperation(card, 'recharge-schedule')
    // Nine digits, 100000000 to 999999999, as the upper bound is left out.
    const operationNumber = String(randomInt(1e8, 1e9))
    // Put in front, so the list starts with the newest.
    card.schedules.unshift({ operationNumber, originAccount: account.number, ...recharge, ...recurrence })
    return { operationNumber, scheduleNumber: operationNumber }
  }
}

/**
 * The path names just the card; the schedule is named in the body by its operation number.
 */
function requireSchedule({ body }: SignedInCall, { schedules }: PrepaidCard) {
  const named = schedules.find(({ operationNumber }) => operationNumber === body.operationNumber)
  if (!named) throw invalidField('operationNumber')
  return named
}

function changeSchedule(call: SignedInCall) {
  const card = requireActiveCard(call, 'prePaid', 'recharge-schedule')
  requireSchedule(call, card)
  // The new dates pass the same rules as those of a new schedule, so the start can't be moved into
  // the past.
  const recurrence = requireRecurrence(call)
  return () => {
    // Replaces the frequency and the two dates in place. Account, amount and description stay as
    // they were ordered.
    Object.assign(requireSchedule(call, card), recurrence)
    return {}
  }
}

function cancelSchedule(call: SignedInCall) {
  const card = requireCard(call, 'prePaid')
  requireSchedule(call, card)
  return () => {
    // The lookup must come first and throw if the schedule is gone: `indexOf` would otherwise give
    // -1, and `splice(-1, 1)` would remove the last schedule instead.
    card.schedules.splice(card.schedules.indexOf(requireSchedule(call, card)), 1)
    return {}
  }
}

/**
 * A POST with a `recurringFrequency` is a schedule; one without it, or with an empty one,
 * recharges at once.
 */
export const rechargeRoutes: Route[] = [
  { method: 'GET', path: 'cards/pre-paid/recurring/:type', answer: listPeriods },
  { method: 'GET', path: 'cards/pre-paid/:number', answer: history },
  { method: 'GET', path: 'cards/pre-paid/:number/schedule', answer: listSchedules },
  ...transaction('POST', CHARGE, call => (call.body.recurringFrequency ? schedule(call) : rechargeNow(call))),
  ...transaction('PUT', CHARGE, changeSchedule),
  ...transaction('DELETE', CHARGE, cancelSchedule),
]

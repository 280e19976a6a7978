/*
 * Keeps a customer's savings goals: money set aside from an account, by hand or by automatic
 * transfers. Money enters and leaves an existing goal through `add`, which guards its balance and
 * ends a plan once the target is reached; `payIn` and `payOut` pair that with the account's
 * ledger. `runPlans` makes the transfers that are due and moves their dates on. Orders that touch
 * an account check first and return a function for the confirmation, whereas changes to a goal and
 * moves between goals take effect at once. A finished goal stays stored, but `activeGoals` hides
 * it from all the lookups.
 */
import type { CurrentAccount } from '../../src/api/records/accounts.ts'
import type { GoalSavingDetails, SavingFrequency, SavingsInformation } from '../../src/api/records/savings.ts'
import { addDays, addMonths, DAY, dayOf, today } from '../calendar.ts'
import { cents, credit, debit, type Holder, requireAccount, requireAmount, requireFunds, sum } from '../ledger.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { transaction } from './confirmation.ts'
import { toPdf } from './receipts.ts'

/**
 * The next value depends on the amount saved, so `details` works it out on request and it is not
 * stored.
 */
type Goal = Omit<GoalSavingDetails, 'nextRecurringValue'>

/** `account` pays the initial amounts and the automatic transfers. Finished goals stay, so that no id comes twice. */
export type Savings = { account: string; goals: Goal[] }

const CURRENCY = 'EUR'
/**
 * Asked of the first goal alone, the one that sets up the savings; later goals may start from
 * nothing.
 */
const MIN_AMOUNT = 5

/**
 * The undefined fields are written out on purpose: assigned over a goal, they erase what an
 * earlier plan left there.
 */
const manual = {
  transferState: 'none',
  recurringFrequency: undefined,
  recurringValue: undefined,
  objectiveDate: undefined,
  nextTransferDate: undefined,
} as const

export function privateSavings(): Savings {
  const now = dayOf(Date.now())
  // The next fifth of a month, today included: on the 4th or 5th it falls in this month, on the
  // 6th in the next. Two-digit days compare correctly as text.
  const next = addMonths(`${now.slice(0, 8)}05`, now.slice(-2) > '05' ? 1 : 0)
  // The target dates below follow from the sums. The second goal lacks 900, which is nine
  // transfers of 100, the last 8 months after the first. The third lacks 300, which is twenty of
  // 15, the last 19 weeks after the first.
  const open = { state: 'active', currency: CURRENCY }
  // biome-ignore format: one line for each
  const goals: Goal[] = [
    { ...open, id: 1, name: 'Imprevistos', currentAmount: 850.75, total: 2000, ...manual },
    { ...open, id: 2, name: 'Férias nos Açores', currentAmount: 600, total: 1500, transferState: 'scheduled', recurringFrequency: 'monthly', recurringValue: 100, nextTransferDate: next, objectiveDate: addMonths(next, 8) },
    { ...open, id: 3, name: 'Bicicleta', currentAmount: 120, total: 420, transferState: 'suspended', recurringFrequency: 'weekly', recurringValue: 15, nextTransferDate: addDays(now, 3), objectiveDate: addDays(now, 3 + 19 * 7) },
  ]
  return { account: '00412870510001', goals }
}

/**
 * A customer who never set up savings has an empty list, not an error.
 */
export const activeGoals = ({ customer }: Pick<SignedInCall, 'customer'>) =>
  customer.savings?.goals.filter(goal => goal.state === 'active') ?? []

/**
 * Ids are numbers and compared strictly, so text from a path must be converted by the caller.
 * `name` is the field blamed in the refusal.
 */
function requireGoal(call: SignedInCall, name: string, id = call.body[name]) {
  const goal = activeGoals(call).find(goal => goal.id === id)
  if (!goal) throw invalidField(name)
  return goal
}

/**
 * Goals are kept in euros, so accounts in other currencies are left out before the lookup and
 * can't be chosen.
 */
function requireOwnAccount({ customer, body }: SignedInCall, name: string, fields = body) {
  const eligible = customer.accounts.filter(({ currency }) => currency === CURRENCY)
  return requireAccount(eligible, fields, name)
}

/**
 * The exact balance may be taken out. A negative amount passes while the balance isn't negative,
 * which `add` relies on for money coming in.
 */
function requireSaved(goal: Goal, amount: number) {
  if (goal.currentAmount >= amount) return
  throw new Refusal('notProcessed', { PT: 'A poupança não tem este montante.', EN: 'The goal holds less than that.' })
}

/**
 * Handles both directions by sign. Adding -50 to a goal of 120 asks for 50 and leaves 70; adding
 * -150 is refused and changes nothing.
 */
function add(goal: Goal, amount: number) {
  requireSaved(goal, -amount)
  goal.currentAmount = cents(goal.currentAmount + amount)
  // A suspended plan stays suspended at the target. Taking money out later doesn't restart a
  // finished plan; `setStatus` does that.
  if (goal.transferState === 'scheduled' && goal.currentAmount >= goal.total) goal.transferState = 'finished'
}

function payIn(call: Holder, account: CurrentAccount, goal: Goal, amount: number) {
  // Goes first, so that if it throws the goal has gained nothing.
  debit(call, account, amount, { type: 'transfer', description: `Reforço da poupança ${goal.name}` })
  add(goal, amount)
}

/**
 * The other way round from `payIn`: the goal is reduced first, as that step refuses when too
 * little is saved, and no credit follows then.
 */
function payOut(call: SignedInCall, goal: Goal, account: CurrentAccount, amount: number) {
  add(goal, -amount)
  credit(call, account, amount, { type: 'transfer', description: `Mobilização da poupança ${goal.name}` })
}

// Automatic transfers

function following(day: string, frequency?: SavingFrequency) {
  if (frequency === 'monthly') return addMonths(day, 1)
  if (frequency === 'weekly') return addDays(day, 7)
  // Daily means weekdays. Friday is 5 and goes 3 days on, Saturday is 6 and goes 2, Sunday is 0
  // and goes 1: each lands on Monday.
  const weekday = new Date(day).getUTCDay()
  return addDays(day, weekday >= 5 ? 8 - weekday : 1)
}

/**
 * The last transfer is cut to what is missing: at 410 of 420, a plan of 15 pays 10.
 */
const nextAmount = ({ recurringValue = 0, total, currentAmount }: Goal) =>
  Math.min(recurringValue, cents(total - currentAmount))

/** Makes those whose day has come. One that is suspended, or that the account doesn't cover, lapses. */
export function runPlans(call: Holder) {
  const { state, customer } = call
  // Without a linked account the loop below doesn't run, and the dates stay where they are.
  const account = customer.accounts.find(({ number }) => number === customer.savings?.account)
  for (const goal of activeGoals(call)) {
    // Loops because several dates may have passed since the last run; each is settled in turn
    // until the next one lies ahead.
    while (account && goal.nextTransferDate && goal.nextTransferDate <= today(state)) {
      const amount = nextAmount(goal)
      if (goal.transferState === 'scheduled' && account.balance >= amount) payIn(call, account, goal, amount)
      // Moved on whether or not money was paid, which is what makes a missed transfer lapse and
      // what ends the loop. A plan that finishes during it pays no more, though its date still
      // advances.
      goal.nextTransferDate = following(goal.nextTransferDate, goal.recurringFrequency)
    }
  }
}

/** The next day of the month with that number. A month that lacks it passes it on to the first of the next. */
function nextDayOfMonth(now: string, day: number) {
  // In April, day 31 is 30 days after the 1st, which is already 1 May, so that is the answer.
  const first = `${now.slice(0, 8)}01`
  const date = addDays(first, day - 1)
  if (date >= addMonths(first, 1)) return addMonths(first, 1)
  // Today doesn't count as next: day 10 asked for on the 10th gives the 10th of the following
  // month.
  return date > now ? date : addMonths(date, 1)
}

/** Its transfers must add up to what is still to be saved. */
function requirePlan({ state, body }: SignedInCall, frequencyField: string, remaining: number) {
  const recurringFrequency = (['daily', 'weekly', 'monthly'] as const).find(name => name === body[frequencyField])
  if (!recurringFrequency) throw invalidField(frequencyField)
  const recurringValue = requireAmount(body, 'transferAmount')
  // The last transfer is counted apart, as it may be smaller: to save 100 with 30 a time takes
  // four transfers, three of 30 and a last one of 10.
  const fullTransfers = requireAmount(body, 'numberOfTransfers') - 1
  const planned = recurringValue * fullTransfers + requireAmount(body, 'lastTransferAmount')
  // Both sides go through `cents`, since sums of decimals like 0.1 and 0.2 don't compare exactly.
  if (cents(planned) !== cents(remaining)) throw invalidField('numberOfTransfers')
  const objectiveDate = requireText(body, 'objectiveDate', DAY)
  // A daily plan starts on the next weekday and needs no `transferDay`; weekly and monthly ones
  // start on that day of the month.
  const nextTransferDate =
    recurringFrequency === 'daily'
      ? following(today(state))
      : nextDayOfMonth(today(state), requireAmount(body, 'transferDay'))
  return { transferState: 'scheduled', recurringFrequency, recurringValue, objectiveDate, nextTransferDate } as const
}

// Operations

function create(call: SignedInCall) {
  const { customer, body } = call
  // Once savings exist, their linked account pays and one in the body is ignored. This works
  // because `Savings` also names it `account`.
  const account = requireOwnAccount(call, 'account', customer.savings ?? body)
  const name = requireText(body, 'name', /^.{1,30}$/)
  const total = requireAmount(body)
  const initial = 'initialAmount' in body ? requireAmount(body, 'initialAmount') : 0
  if (!customer.savings && initial < MIN_AMOUNT) throw invalidField('initialAmount')
  // The plan has to cover only what the initial amount leaves open.
  const plan = body.transferFrequency ? requirePlan(call, 'transferFrequency', total - initial) : manual
  if (initial > 0) requireFunds(account, initial)

  return () => {
    // Read again on confirmation, so that a goal created in the meantime is kept and the new id
    // follows it.
    const { goals = [] } = customer.savings ?? {}
    const goal = { id: goals.length + 1, name, total, currentAmount: 0, state: 'active', currency: CURRENCY, ...plan }
    // Paid before the goal is stored: if the debit throws, neither the goal nor the link to the
    // account comes into being.
    if (initial > 0) payIn(call, account, goal, initial)
    customer.savings = { account: account.number, goals: [...goals, goal] }
    return {}
  }
}

function update(call: SignedInCall) {
  const { body } = call
  const goal = requireGoal(call, 'id')
  const name = requireText(body, 'name', /^.{1,30}$/)
  const total = requireAmount(body, 'total')
  // The new target must lie above what is saved, so that something remains to plan for.
  if (total <= goal.currentAmount) throw invalidField('total')
  const plan = body.recurringFrequency ? requirePlan(call, 'recurringFrequency', total - goal.currentAmount) : {}
  // Later sources win: `manual` clears the old plan, then a new plan fills the same fields. With
  // neither in the body, the present plan stays as it is.
  Object.assign(goal, { name, total }, body.discardTransfers ? manual : {}, plan)
  return {}
}

function setStatus(call: SignedInCall) {
  const goal = requireGoal(call, 'id')
  const status = requireText(call.body, 'status', /^(active|suspended)$/)
  // A goal without a plan has nothing to suspend or resume.
  if (goal.transferState === 'none') throw invalidField('id')
  // A plan resumed at or above its target counts as finished, as `add` would have set it.
  const running = goal.currentAmount < goal.total ? 'scheduled' : 'finished'
  goal.transferState = status === 'active' ? running : 'suspended'
  return {}
}

// A goal may be finished while an order on it waits for its confirmation, so it is looked up again then.

function reinforce(call: SignedInCall) {
  const account = requireOwnAccount(call, 'originAccount')
  const amount = requireAmount(call.body, 'value')
  // Its result isn't kept; it refuses an unknown goal before the customer is asked to confirm.
  requireGoal(call, 'id')
  requireFunds(account, amount)
  return () => {
    payIn(call, account, requireGoal(call, 'id'), amount)
    return {}
  }
}

function mobilize(call: SignedInCall) {
  const account = requireOwnAccount(call, 'destinationAccount')
  const amount = requireAmount(call.body, 'value')
  // An early check for the customer's sake. `payOut` repeats it on the balance of the moment when
  // the order is confirmed.
  requireSaved(requireGoal(call, 'id'), amount)
  return () => {
    payOut(call, requireGoal(call, 'id'), account, amount)
    return {}
  }
}

function transfer(call: SignedInCall, amount: number) {
  const [origin, destination] = [requireGoal(call, 'originId'), requireGoal(call, 'destinationId')]
  // Matters most for `finishIntoGoal`, which would otherwise move the money onto the goal it then
  // closes.
  if (origin === destination) throw invalidField('destinationId')
  // The origin comes first, since this is the step that may refuse; the destination has not grown
  // by then.
  add(origin, -amount)
  add(destination, amount)
  return {}
}

function finishIntoGoal(call: SignedInCall) {
  const goal = requireGoal(call, 'originId')
  // Moves the whole balance. A destination is required even if that is zero.
  transfer(call, goal.currentAmount)
  goal.state = 'finished'
  return {}
}

function finishIntoAccount(call: SignedInCall) {
  // An empty goal needs no destination, so `account` is false and the order can go without naming
  // one.
  const account = requireGoal(call, 'originId').currentAmount > 0 && requireOwnAccount(call, 'destinationAccount')
  return () => {
    const goal = requireGoal(call, 'originId')
    // Takes the balance of this moment, which may differ from that at the preparation.
    if (account) payOut(call, goal, account, goal.currentAmount)
    goal.state = 'finished'
    return {}
  }
}

/** A transaction that asks for its confirmation only when it names the field by which money moves. */
function confirmedWith(field: string, path: string, prepare: (call: SignedInCall) => () => unknown): Route[] {
  // `transaction` gives several routes, and just the one at `path` itself is changed; the rest
  // pass through. There, a body without the field is prepared and carried out in one go. The test
  // is for presence, so a field sent with the value 0 still asks for confirmation.
  return transaction('POST', path, prepare).map(route => ({
    method: route.method,
    path: route.path,
    answer: (call: SignedInCall) =>
      route.path === path && !(field in call.body) ? prepare(call)() : route.answer(call),
  }))
}

// Queries

const list = (call: SignedInCall) => ({
  savings: activeGoals(call).map(({ nextTransferDate: _, ...row }) => row),
})

/**
 * Finished goals don't count.
 */
const total = (call: SignedInCall) => ({
  amount: sum(activeGoals(call).map(goal => ({ amount: goal.currentAmount }))),
  currency: CURRENCY,
})

function details(call: SignedInCall): GoalSavingDetails {
  // The path gives text, hence the conversion. Text that is no number becomes NaN, which equals no
  // id and is refused.
  const goal = requireGoal(call, 'id', Number(call.params.id))
  const isRunning = goal.transferState === 'scheduled'
  // A suspended plan still has a date, because `runPlans` keeps moving it on. It is hidden here,
  // as no transfer will be made then.
  return isRunning ? { ...goal, nextRecurringValue: nextAmount(goal) } : { ...goal, nextTransferDate: undefined }
}

/**
 * Before the first goal there are no savings, so the account is undefined and the minimum tells
 * what the setup will ask for.
 */
const information = ({ customer: { savings } }: SignedInCall): SavingsInformation => ({
  setupCompleted: Boolean(savings),
  minAmount: MIN_AMOUNT,
  account: savings?.account,
})

const conditionTexts = {
  PT: { title: 'Ficha de Informação Normalizada', account: 'Conta associada', least: 'Montante inicial mínimo' },
  EN: { title: 'Standard Information Document', account: 'Linked account', least: 'Least initial amount' },
}

/**
 * Drawn on the spot from the account in the query and not stored, unlike a receipt. An account
 * that couldn't be linked is refused here too.
 */
async function conditions(call: SignedInCall) {
  const { title, account, least } = conditionTexts[call.language]
  const rows: [string, string][] = [
    [account, requireOwnAccount(call, 'account', call.query).number],
    [least, `${MIN_AMOUNT} ${CURRENCY}`],
  ]
  return { file: await toPdf({ title, rows }) }
}

/**
 * Confirmation follows the account: creating with an initial amount, closing into an account,
 * reinforcing and mobilizing go through `transaction`, while moves from goal to goal are answered
 * directly.
 */
export const savingRoutes: Route[] = [
  { method: 'GET', path: 'savings', answer: list },
  { method: 'GET', path: 'savings/informations', answer: information },
  { method: 'GET', path: 'savings/conditions', answer: conditions },
  { method: 'GET', path: 'savings/total', answer: total },
  { method: 'GET', path: 'savings/:id', answer: details },
  { method: 'PUT', path: 'savings', answer: update },
  { method: 'PUT', path: 'savings/status', answer: setStatus },
  {
    method: 'POST',
    path: 'savings/transfers',
    answer: (call: SignedInCall) => transfer(call, requireAmount(call.body, 'value')),
  },
  { method: 'POST', path: 'savings/terminate-saving/saving', answer: finishIntoGoal },
  ...confirmedWith('initialAmount', 'savings', create),
  ...confirmedWith('destinationAccount', 'savings/terminate-saving/account', finishIntoAccount),
  ...transaction('POST', 'savings/reinforce', reinforce),
  ...transaction('POST', 'savings/mobilize', mobilize),
]

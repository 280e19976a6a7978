/*
 * Lets a customer order cash without a card, and list, recover or cancel such orders. Orders live
 * in `customer.withdrawals`, and their status is read through `ordersOf`, which first expires
 * those that are due. Request, recover and cancel each check once when asked and again in the
 * function they return, because balances and orders can change in between. Active orders count
 * against the balance until they are cancelled or expire.
 */
import { randomInt, randomUUID } from 'node:crypto'
import type { CardlessCardsReply, WithdrawalOrder, WithdrawalsReply } from '../../src/api/records/cardless.ts'
import { now } from '../calendar.ts'
import { requireAccount, requireFunds, sum } from '../ledger.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Fields, Route, SignedInCall } from '../route.ts'
import type { Card } from '../wallets.ts'
import { cardRow, productImages } from './cards.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt } from './receipts.ts'

/** There is no ATM to take the money from, so an order never lowers a balance. It only holds its amount back. */
export type Withdrawal = Omit<WithdrawalOrder, 'statusDescription'> & { cardNumber: string; oneTimeCode: string }

const HOUR = 3_600_000
/**
 * In milliseconds, as are the times it is added to: 12 hours are 43,200,000.
 */
const VALID_FOR = 12 * HOUR

/**
 * An id is a position in this list, so id 4 is 60. Inserting an amount shifts the ids after it.
 */
const amounts = [10, 20, 40, 60, 100, 150, 200].map((amount, index) => ({
  id: index + 1,
  amount,
  isDefault: amount === 20,
}))

/**
 * The request id is the first eight characters of a UUID. The code has ten digits each time, since
 * the range starts at 1,000,000,000 and its upper bound is exclusive.
 */
const withdrawal = (cardNumber: string, amount: number, time: number, status: Withdrawal['status']): Withdrawal => ({
  requestId: randomUUID().slice(0, 8),
  requestDate: new Date(time).toISOString(),
  expirationDate: new Date(time + VALID_FOR).toISOString(),
  amount,
  currency: 'EUR',
  status,
  cardNumber,
  oneTimeCode: String(randomInt(1e9, 1e10)),
})

/**
 * Newest first, the order that `request` keeps. The active one was made two hours ago and so has
 * ten of its twelve hours left.
 */
export const earlierWithdrawals = (cardNumber: string) => [
  withdrawal(cardNumber, 40, Date.now() - 2 * HOUR, 'active'),
  withdrawal(cardNumber, 100, Date.now() - 220 * HOUR, 'cancelled'),
  withdrawal(cardNumber, 20, Date.now() - 530 * HOUR, 'expired'),
]

/**
 * Every lookup by card number goes through this list, so the orders of a blocked card cannot be
 * listed, recovered or cancelled while it is blocked.
 */
const usableCards = ({ customer }: SignedInCall) =>
  customer.cards.filter(({ type, state }) => type !== 'credit' && state === 'active')

const namedCard = (call: SignedInCall, fields: Fields) => requireAccount(usableCards(call), fields, 'cardNumber')

/**
 * A debit card spends from its account, while a prepaid card holds its own money, the sum of its
 * movements.
 */
const balanceFor = ({ customer }: SignedInCall, card: Card) =>
  card.type === 'debit' ? requireAccount(customer.accounts, card, 'accountNumber').balance : sum(card.movements)

/** Those whose time is up expire as they are looked at. */
function ordersOf({ state, customer }: SignedInCall, card: Card) {
  // The filter makes a new array of the same objects, so the status set below stays with the
  // customer.
  const orders = customer.withdrawals.filter(({ cardNumber }) => cardNumber === card.number)
  for (const order of orders) {
    // An order expires at the very instant of its expiration date. Cancelled orders keep their
    // status.
    if (order.status === 'active' && Date.parse(order.expirationDate) <= now(state)) order.status = 'expired'
  }
  return orders
}

const activeOrders = (call: SignedInCall, card: Card) =>
  ordersOf(call, card).filter(({ status }) => status === 'active')

/**
 * The fields must carry both `cardNumber` and `requestId`; an order found under another card does
 * not count. Unknown, cancelled and expired orders all get the same refusal.
 */
function activeOrder(call: SignedInCall, fields: Fields) {
  const order = activeOrders(call, namedCard(call, fields)).find(({ requestId }) => requestId === fields.requestId)
  if (order) return order
  throw new Refusal('notProcessed', {
    PT: 'Este levantamento já não está ativo.',
    EN: 'This withdrawal is no longer active.',
  })
}

/**
 * Takes out the one-time code, so the list of orders does not show it; `recover` puts it back on
 * purpose.
 */
const describe = ({ cardNumber: _card, oneTimeCode: _code, ...order }: Withdrawal) => ({
  ...order,
  statusDescription: '',
})

/**
 * An order has a `cardNumber` too, so it can stand in for the request's fields in `namedCard`.
 */
function receipt(call: SignedInCall, order: Withdrawal) {
  const [title, amount] =
    call.language === 'PT' ? ['Levantamento sem cartão', 'Montante'] : ['Cardless withdrawal', 'Amount']
  const card = cardRow(call, namedCard(call, order))
  return issueReceipt(call, title, [card, [amount, `${order.amount.toFixed(2)} ${order.currency}`]])
}

async function listCards(call: SignedInCall): Promise<CardlessCardsReply> {
  const cards = usableCards(call).map(card => ({
    number: card.number,
    permanentAccountNumber: card.primaryAccountNumber,
    clientName: card.holderName,
    product: card.type,
    component: card.component,
    componentDescription: card.name,
    expirationDate: card.expiryDate,
    balance: balanceFor(call, card),
    currency: card.currency,
    imageId: card.component,
  }))
  return { cards, images: await productImages(['default', ...cards.map(({ imageId }) => imageId)]) }
}

const listOrders = (call: SignedInCall): WithdrawalsReply => ({
  systemDate: new Date(now(call.state)).toISOString(),
  withdrawals: ordersOf(call, namedCard(call, call.params)).map(describe),
})

function request(call: SignedInCall) {
  const { state, customer, body } = call
  const amount = amounts.find(({ id }) => id === body.amountId)?.amount
  // Id and amount must agree: id 3 goes with 40, and 60 is refused. An unknown id leaves `amount`
  // undefined.
  if (amount === undefined || amount !== Number(body.amount)) throw invalidField('amount')
  requireText(body, 'secretCode', /^\d{3}$/)

  function cardWithFunds(needed: number) {
    const card = namedCard(call, body)
    // Money held by active orders counts as needed too: with 60 held, a new order of 60 asks the
    // balance for 120. The copy of the card carries the balance, which for a debit card is that of
    // its account.
    requireFunds({ ...card, balance: balanceFor(call, card) }, needed + sum(activeOrders(call, card)))
    return card
  }

  // Called for its refusal alone, so that an order without funds fails early. The call below
  // decides, with the balance and orders of that moment.
  cardWithFunds(amount)
  return () => {
    const order = withdrawal(cardWithFunds(amount).number, amount, now(state), 'active')
    customer.withdrawals.unshift(order)
    const { requestId, oneTimeCode, expirationDate } = order
    return { requestId, oneTimeCode, expirationDate, report: receipt(call, order) }
  }
}

function recover(call: SignedInCall) {
  activeOrder(call, call.body)
  return () => {
    const order = activeOrder(call, call.body)
    const { requestId: _, ...fields } = describe(order)
    const report = receipt(call, order)
    return { ...fields, oneTimeCode: order.oneTimeCode, phoneToNotify: '', report }
  }
}

function cancel(call: SignedInCall) {
  activeOrder(call, call.query)
  return () => {
    // Looked up afresh, so an order that expired in the meantime is refused and not marked as
    // cancelled. The new status also releases the amount it held.
    activeOrder(call, call.query).status = 'cancelled'
    return {}
  }
}

export const cardlessRoutes: Route[] = [
  { method: 'GET', path: 'cardless/cards', answer: listCards },
  { method: 'GET', path: 'cardless/informations', answer: () => ({ amounts }) },
  { method: 'GET', path: 'cardless/informations/:cardNumber', answer: listOrders },
  ...transaction('POST', 'cardless', request),
  ...transaction('PUT', 'cardless/recover', recover),
  ...transaction('DELETE', 'cardless/informations', cancel),
]

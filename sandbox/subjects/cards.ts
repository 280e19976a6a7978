/*
 * Shows a customer's cards with their details, movements, pictures and monthly closing, and
 * carries out changes of state and of the daily limit. A card's state and type decide through
 * `operationsOf` what may be done with it, and the same answer is shown in the details and
 * enforced by `requireOperation`. Changes are checked on arrival and again in the returned
 * function, which then alters the customer's card object in place. The other card files share the
 * lookups, the receipt row and the pictures from here.
 */
import { readdir, readFile } from 'node:fs/promises'
import type { ProductImage } from '../../src/api/records/cardRequests.ts'
import type { BankCard, CardMovement, CardsReply, CardType } from '../../src/api/records/cards.ts'
import type { Method } from '../../src/api/requestAction.ts'
import type { CardAction } from '../../src/utils/businessConstants.ts'
import { addDays, addMonths, today } from '../calendar.ts'
import { cents, requireAccount, requireAmount, sum } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField, Refusal } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { balanceOf, type Card } from '../wallets.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt, toPdf } from './receipts.ts'

const situations: Record<Card['state'], Text> = {
  inactive: { PT: 'Por ativar', EN: 'To be activated' },
  active: { PT: 'Ativo', EN: 'Active' },
  blocked: { PT: 'Bloqueado', EN: 'Blocked' },
  cancelled: { PT: 'Cancelado', EN: 'Cancelled' },
}

/**
 * Only an active card's operations depend on its type; the other states are handled in
 * `operationsOf`.
 */
const whileActive: Record<CardType, CardAction[]> = {
  debit: ['block', 'change-daily-limit'],
  credit: ['payment', 'cash-advance', 'limit', 'payment-option'],
  prePaid: ['recharge', 'recharge-schedule'],
}

/**
 * An active debit card gives `block`, `change-daily-limit` and `cancel`; a blocked one `unblock`
 * and `cancel`. Nothing follows from `cancelled`, so that state is final.
 */
function operationsOf({ type, state }: Card): CardAction[] {
  if (state === 'cancelled') return []
  const byState = { inactive: ['activate'], blocked: ['unblock'], active: whileActive[type] } as const
  return [...byState[state], 'cancel']
}

const namedCard = ({ customer, params }: SignedInCall) => requireAccount(customer.cards, params, 'number')

/**
 * Narrows the card to its own variant, so callers of `requireCard` can use fields such as
 * `currentLimit` without a cast.
 */
const isOfType = <Type extends CardType>(card: Card, type: Type): card is Extract<Card, { type: Type }> =>
  card.type === type

/** The customer's card that the path names as `:number`. */
export function requireCard<Type extends CardType>(call: SignedInCall, type: Type) {
  const card = namedCard(call)
  // A card of another type is refused on the same field, `number`, even though the customer owns
  // it.
  if (!isOfType(card, type)) throw invalidField('number')
  return card
}

/** Call it again when carrying out: the card may have changed while the order waited for its confirmation. */
export function requireOperation(card: Card, operation: CardAction) {
  if (operationsOf(card).includes(operation)) return
  throw new Refusal('notProcessed', {
    PT: 'O estado do cartão não permite esta operação.',
    EN: "The card's state does not allow this.",
  })
}

export const cardRow = ({ language }: SignedInCall, card: Card): [string, string] => [
  language === 'PT' ? 'Cartão' : 'Card',
  `${card.name} ${card.primaryAccountNumber}`,
]

// What there is to see

const describe = ({ language }: SignedInCall, { number, name, holderName, expiryDate, state }: Card) => ({
  number,
  name,
  holderName,
  expiryDate,
  situation: situations[state][language],
})

/**
 * The slash at the end matters: without it, resolving a file name against this URL would replace
 * `cards` instead of going into it.
 */
const pictures = new URL('../pictures/cards/', import.meta.url)

/**
 * Fails when there is no such file. `productImages` filters the names first, but `listCards` reads
 * `default` directly, so that picture has to exist.
 */
const cardPicture = async (component: string) =>
  `data:image/jpeg;base64,${await readFile(new URL(`${component}.jpg`, pictures), 'base64')}`

/** The pictures that there are of these components. */
export async function productImages(components: string[]): Promise<ProductImage[]> {
  const drawn = await readdir(pictures)
  // Repeated components are read once, and one without a picture is left out instead of failing
  // the whole reply.
  const imageIds = [...new Set(components)].filter(name => drawn.includes(`${name}.jpg`))
  return Promise.all(
    imageIds.map(async imageId => ({ imageId, image: await cardPicture(imageId), textColor: 'light' })),
  )
}

async function listCards(call: SignedInCall): Promise<CardsReply> {
  const { cards } = call.customer
  // Spreading `false` adds nothing, so only credit cards carry the `creditAccountCardNumber` key.
  const listed = (card: Card): BankCard => ({
    ...describe(call, card),
    component: card.component,
    primaryAccountNumber: card.primaryAccountNumber,
    ...(card.type === 'credit' && { creditAccountCardNumber: card.creditAccountCardNumber }),
  })
  const ofType = (type: CardType) => cards.filter(card => card.type === type).map(listed)
  const images = await productImages(cards.map(card => card.component))
  return {
    debit: ofType('debit'),
    credit: ofType('credit'),
    prePaid: ofType('prePaid'),
    cardImages: images.map(({ imageId, image }) => ({ component: imageId, image })),
    defaultImage: await cardPicture('default'),
    defaultImageTextColor: 'light',
  }
}

/**
 * Gives the part of the details that differs by type: a limit for debit, a balance and last charge
 * for prepaid, and the credit terms with what is used and available.
 */
function figures(card: Card) {
  if (card.type === 'debit') return { currentLimit: card.currentLimit }
  if (card.type === 'prePaid') {
    // Takes the first positive movement, which is the latest one only while the movements run from
    // newest to oldest. Without a charge, amount and date are undefined and drop out of the JSON.
    const last = card.movements.find(({ amount }) => amount > 0)
    return { balance: balanceOf(card), lastChargeAmount: last?.amount, lastChargeDate: last?.date }
  }
  // Debt is a negative balance. With a limit of 2500 and a balance of -300, 300 is used and 2200
  // available; with a balance of 50, nothing is used and 2550 is available.
  const { limit, minimumLimit, maximumLimit, interestRate, paymentOption, paymentOptions } = card
  return {
    ...{ limit, minimumLimit, maximumLimit, interestRate, paymentOption, paymentOptions },
    usedBalance: Math.max(0, -balanceOf(card)),
    available: cents(limit + balanceOf(card)),
    hasMonthlyClosing: true,
    monthlyReport: { method: 'get', path: `cards/${card.number}/monthly-closing/report` },
  }
}

function details(call: SignedInCall) {
  const card = namedCard(call)
  const { accountNumber, currency } = card
  const availableOperations = operationsOf(card)
  // The details sit under the card's type, so the client finds them at `debit`, `credit` or
  // `prePaid`.
  return { [card.type]: { ...describe(call, card), accountNumber, currency, availableOperations, ...figures(card) } }
}

/**
 * Account movement types that get their own wording; any other type on a debit card reads
 * `Compra`.
 */
const paidByCard: Record<string, string | undefined> = { onlinePayment: 'Compra online', atm: 'Caixa automático' }

function movementsOf({ customer }: SignedInCall, card: Card): CardMovement[] {
  // Credit and prepaid cards keep their own movements. A debit card's are picked from its account
  // by card number, and an account without movements gives an empty list.
  if (card.type !== 'debit') return card.movements
  return (customer.movements[card.accountNumber] ?? [])
    .filter(movement => movement.card === card.number)
    .map(({ id, date, amount, currency, type, description }) => ({
      ...{ id, date, amount, currency },
      transactionDescriptive: paidByCard[type] ?? 'Compra',
      location: description,
    }))
}

function listMovements(call: SignedInCall) {
  const { rows, offset } = pageOf(movementsOf(call, namedCard(call)), call.query)
  return { movements: rows, offset }
}

async function monthlyClosing(call: SignedInCall) {
  const { state, language } = call
  const card = requireCard(call, 'credit')
  // Keeps the year, the month and both hyphens of today's date and adds the first day:
  // `2031-05-17` becomes `2031-05-01`. Dates in this form sort as text, which the comparisons
  // below rely on.
  const thisMonth = `${today(state).slice(0, 8)}01`
  const first = addMonths(thisMonth, -1)
  // Everything before this month counts towards the balance owed, while purchases and payments
  // cover last month alone. With -20 from earlier, purchases of -80 and payments of 50, the report
  // shows 80, 50 and 50 owed.
  const closed = card.movements.filter(({ date }) => date < thisMonth)
  const ofMonth = closed.filter(({ date }) => date >= first)
  const money = (amount: number) => `${amount.toFixed(2)} ${card.currency}`
  const row = (label: Text, value: string): [string, string] => [label[language], value]
  // Purchases and debt are negative in the movements, so their signs are turned for the report.
  const rows = [
    cardRow(call, card),
    row({ PT: 'Período', EN: 'Period' }, `${first} - ${addDays(thisMonth, -1)}`),
    row({ PT: 'Compras', EN: 'Purchases' }, money(-sum(ofMonth.filter(({ amount }) => amount < 0)))),
    row({ PT: 'Pagamentos', EN: 'Payments' }, money(sum(ofMonth.filter(({ amount }) => amount > 0)))),
    row({ PT: 'Saldo em dívida', EN: 'Balance owed' }, money(-sum(closed))),
  ]
  return { report: await toPdf({ title: language === 'PT' ? 'Fecho mensal' : 'Monthly closing', rows }) }
}

// Operations

const changeOfState = (method: Method, path: string, operation: CardAction, to: Card['state'], receipt?: Text) =>
  transaction(method, path, call => {
    // The card is found whatever its type; `requireOperation` then decides. That is how the block
    // route refuses a credit card, since only debit cards list `block`.
    const card = namedCard(call)
    requireOperation(card, operation)
    return () => {
      // Two orders on one card may both pass the first check. Once the first has changed the
      // state, this stops the second.
      requireOperation(card, operation)
      card.state = to
      if (!receipt) return {}
      return { report: issueReceipt(call, receipt[call.language], [cardRow(call, card)]) }
    }
  })

function changeDailyLimit(call: SignedInCall) {
  const card = requireCard(call, 'debit')
  requireOperation(card, 'change-daily-limit')
  // A limit of 0 is let through here without going to `requireAmount`. Only the number 0 takes
  // this way; the text `0` is checked like any other value.
  const newLimit = call.body.newLimit === 0 ? 0 : requireAmount(call.body, 'newLimit')
  return () => {
    requireOperation(card, 'change-daily-limit')
    card.currentLimit = newLimit
    return {}
  }
}

/**
 * On `cards/:number`, PUT activates and DELETE cancels, both with a receipt. Block and unblock
 * pass no receipt title and so answer with an empty object.
 */
export const cardRoutes: Route[] = [
  { method: 'GET', path: 'cards', answer: listCards },
  { method: 'GET', path: 'cards/:number', answer: details },
  { method: 'GET', path: 'cards/:number/movements', answer: listMovements },
  { method: 'GET', path: 'cards/:number/monthly-closing/report', answer: monthlyClosing },
  ...changeOfState('PUT', 'cards/:number', 'activate', 'active', { PT: 'Ativação de cartão', EN: 'Card activation' }),
  ...changeOfState('DELETE', 'cards/:number', 'cancel', 'cancelled', {
    PT: 'Cancelamento de cartão',
    EN: 'Card cancellation',
  }),
  ...changeOfState('POST', 'cards/debit/:number/block', 'block', 'blocked'),
  ...changeOfState('POST', 'cards/debit/:number/unblock', 'unblock', 'active'),
  ...transaction('POST', 'cards/debit/:number/limit', changeDailyLimit),
]

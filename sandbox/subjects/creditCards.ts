/*
 * Handles what a customer does with a credit card: change how it is paid off or its limit, draw
 * cash from it, and pay it from an account. Each function checks the request and returns the
 * function that `transaction` runs later, which repeats the checks on the card, as these may no
 * longer hold by then. The used part of a card is a negative balance, so advances and fees are
 * entered as negative amounts and payments as positive ones.
 */
import { randomInt } from 'node:crypto'
import type { CashAdvanceResult } from '../../src/api/records/cards.ts'
import type { CardAction } from '../../src/utils/businessConstants.ts'
import { today } from '../calendar.ts'
import { cents, credit, debit, requireAccount, requireAmount, requireFunds } from '../ledger.ts'
import { invalidField, Refusal } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { balanceOf, enterOnCard } from '../wallets.ts'
import { cardReceipt, requireActiveCard, requireSource } from './cardOrders.ts'
import { requireOperation } from './cards.ts'
import { transaction } from './confirmation.ts'

/**
 * A share of the amount: an advance of 150 costs 6.
 */
const CASH_ADVANCE_FEE = 0.04

/** The card of the path, whose own account the body must name. */
function requireCardAccount(call: SignedInCall, operation: CardAction) {
  const card = requireActiveCard(call, 'credit', operation)
  if (call.body.creditAccountCardNumber !== card.creditAccountCardNumber) throw invalidField('creditAccountCardNumber')
  return card
}

/** An option for the current month is receipted, and changes nothing: no statement is ever collected. */
function changePaymentOption(call: SignedInCall) {
  const { body } = call
  const card = requireCardAccount(call, 'payment-option')
  // The two kinds exclude each other: "eventual" needs an amount, "recurring" one of the card's
  // own options. Any other type yields neither and is refused below.
  const amount = body.type === 'eventual' ? requireAmount(body) : undefined
  const percentage = card.paymentOptions.find(option => body.type === 'recurring' && option === body.newPaymentOption)
  if (!amount && !percentage) throw invalidField('newPaymentOption')

  return () => {
    // Asked again because the card may have changed while the operation waited for confirmation.
    requireOperation(card, 'payment-option')
    // A one-time amount leaves `percentage` undefined, so the card keeps its option.
    card.paymentOption = percentage ?? card.paymentOption
    const title = { PT: 'Alteração de pagamento', EN: 'Payment change' }
    return { report: cardReceipt(call, card, title, amount ?? `${percentage} %`) }
  }
}

function changeLimit(call: SignedInCall) {
  const card = requireCardAccount(call, 'limit')
  const newLimit = requireAmount(call.body, 'newLimit')
  // The new limit must lie above the minimum and may equal the maximum.
  if (newLimit <= card.minimumLimit || newLimit > card.maximumLimit) throw invalidField('newLimit')
  // The limit must cover what is already used: with a balance of -300, 300 passes and 299 does
  // not.
  function check() {
    requireOperation(card, 'limit')
    if (newLimit >= -balanceOf(card)) return
    throw new Refusal('notProcessed', {
      PT: 'O limite não pode ser inferior ao saldo utilizado.',
      EN: 'The limit cannot be lower than the used balance.',
    })
  }
  // Run now to refuse before confirmation, and again later because the balance may have moved
  // meanwhile.
  check()

  return () => {
    check()
    card.limit = newLimit
    const title = { PT: 'Alteração de limite de crédito', EN: 'Credit limit change' }
    return { report: cardReceipt(call, card, title, newLimit) }
  }
}

function cashAdvance(call: SignedInCall) {
  const { state, customer, body } = call
  const card = requireActiveCard(call, 'credit', 'cash-advance')
  // The money goes to the account that the card itself names, not to one chosen in the body.
  const account = requireAccount(customer.accounts, card, 'accountNumber')
  const amount = requireAmount(body)
  const fee = cents(amount * CASH_ADVANCE_FEE)
  function check() {
    requireOperation(card, 'cash-advance')
    // Amount and fee must both fit. With a limit of 1000 and a balance of -700, 300 is available:
    // 288 plus 11.52 passes, 290 plus 11.60 does not. Rounding both sides keeps floating-point
    // remainders from deciding an exact fit.
    if (cents(amount + fee) <= cents(card.limit + balanceOf(card))) return
    throw new Refusal('notProcessed', {
      PT: 'O saldo disponível do cartão é insuficiente.',
      EN: "The card's available balance is too low.",
    })
  }
  check()

  return (): Partial<CashAdvanceResult> => {
    check()
    const name = 'Cash Advance'
    // `||` and not `??`, so that an empty description falls back to the name too.
    const description = String(body.cardDescription || name)
    enterOnCard(card, today(state), -amount, {
      transactionDescriptive: name,
      location: account.name ?? account.number,
      description,
    })
    // A separate entry, left out when the fee rounds to 0.
    if (fee > 0) enterOnCard(card, today(state), -fee, { transactionDescriptive: 'Comissão', location: name })
    // The account receives the full amount, since the fee is borne by the card.
    credit(call, account, amount, { type: 'credit', description: String(body.accountDescription || name) })
    return {
      operationNumber: String(randomInt(1e8, 1e9)),
      expenseAmount: fee,
      currency: card.currency,
      report: cardReceipt(call, card, { PT: name, EN: name }, amount),
    }
  }
}

function pay(call: SignedInCall) {
  const card = requireCardAccount(call, 'payment')
  const account = requireSource(call, card)
  const amount = requireAmount(call.body)
  // An early check, so that a payment the account cannot cover is refused before confirmation is
  // asked for.
  requireFunds(account, amount)

  return () => {
    requireOperation(card, 'payment')
    // Debited first, so that a debit that throws leaves the card without a payment.
    debit(call, account, amount, { type: 'debit', description: `Pagamento ${card.name}` })
    enterOnCard(card, today(call.state), amount, {
      transactionDescriptive: 'Pagamento',
      location: account.name ?? account.number,
    })
    const title = { PT: 'Pagamento de conta cartão', EN: 'Card account payment' }
    return { report: cardReceipt(call, card, title, amount) }
  }
}

export const creditCardRoutes: Route[] = [
  ...transaction('PUT', 'cards/credit/:number/payment/option', changePaymentOption),
  ...transaction('PUT', 'cards/credit/:number/limit', changeLimit),
  ...transaction('POST', 'cards/credit/:number/cash-advance', cashAdvance),
  ...transaction('POST', 'cards/credit/:number/payment', pay),
]

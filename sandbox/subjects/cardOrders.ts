import type { CardType } from '../../src/api/records/cards.ts'
import type { CardAction } from '../../src/utils/businessConstants.ts'
import { requireAccount } from '../ledger.ts'
import { Refusal } from '../Refusal.ts'
import type { SignedInCall, Text } from '../route.ts'
import type { Card } from '../wallets.ts'
import { cardRow, requireCard, requireOperation } from './cards.ts'
import { issueReceipt } from './receipts.ts'

// What the orders on credit and on prepaid cards have in common.

export function requireActiveCard<Type extends CardType>(call: SignedInCall, type: Type, operation: CardAction) {
  const card = requireCard(call, type)
  requireOperation(card, operation)
  return card
}

/** The account that the body names as the one that pays. */
export function requireSource({ customer, body }: SignedInCall, card: Card) {
  const account = requireAccount(customer.accounts, body, 'accountNumber')
  if (account.currency === card.currency) return account
  throw new Refusal('notProcessed', {
    PT: 'A conta tem de ter a moeda do cartão.',
    EN: "The account must be in the card's currency.",
  })
}

/** A `value` that is a number is an amount in the card's currency. */
export const cardReceipt = (call: SignedInCall, card: Card, title: Text, value: number | string) =>
  issueReceipt(call, title[call.language], [
    cardRow(call, card),
    [
      { PT: 'Valor', EN: 'Value' }[call.language],
      typeof value === 'number' ? `${value.toFixed(2)} ${card.currency}` : value,
    ],
  ])

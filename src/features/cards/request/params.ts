import type { CreditCardRequestBody } from '@/api/records/cardRequests'
import type { CardType } from '@/api/records/cards'
import type { DebitAccount } from '@/features/accounts/types'

export type ChosenProduct = {
  type: CardType
  component: string
  product: string
  /** As the catalogue calls the card. */
  cardName: string
  maxLimit?: number
  minLimit?: number
}

/** What both summaries and the status show. `branch` and `entity` are in the customer's words. */
export type CardOrder = { type: CardType; cardName: string; account: DebitAccount; holderName: string; branch: string }

export type CreditOrder = CardOrder & Omit<CreditCardRequestBody, 'account'> & { maxLimit?: number }

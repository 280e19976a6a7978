import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { DeliveryBranch } from '@/api/records/branches'
import type { CardCatalogue, CardProduct, CardRequestEntity, ProductImage } from '@/api/records/cardRequests'
import type {
  BankCard,
  CardImage,
  CardMovement,
  CardType,
  CreditCardDetails,
  DebitCardDetails,
  PrepaidCardDetails,
} from '@/api/records/cards'
import type { Outcome } from '@/api/records/outcome'
import type { PrepaidCharge, RechargePeriod, RechargeSchedule } from '@/api/records/recharges'
import type { PagedList } from '@/reducers/pagedList'

export const GET_CARDS = asyncActionType('GET_CARDS')
export const GET_CARD_DETAILS = asyncActionType('GET_CARD_DETAILS')
export const REFRESH_CARD_MOVEMENTS = asyncActionType('REFRESH_CARD_MOVEMENTS')
export const NEXT_CARD_MOVEMENTS = asyncActionType('NEXT_CARD_MOVEMENTS')
export const ACTIVATE_CARD = asyncActionType('ACTIVATE_CARD')
export const CANCEL_CARD = asyncActionType('CANCEL_CARD')
export const GET_RECHARGES = asyncActionType('GET_RECHARGES')
export const GET_RECHARGES_NEXT = asyncActionType('GET_RECHARGES_NEXT')
export const GET_SCHEDULED_RECHARGES = asyncActionType('GET_SCHEDULED_RECHARGES')
export const GET_SCHEDULED_RECHARGES_NEXT = asyncActionType('GET_SCHEDULED_RECHARGES_NEXT')
export const UPDATE_CARD_PAYMENT_OPTION = asyncActionType('UPDATE_CARD_PAYMENT_OPTION')
export const UPDATE_CREDIT_CARD_LIMIT = asyncActionType('UPDATE_CREDIT_CARD_LIMIT')
export const REQUEST_CASH_ADVANCE = asyncActionType('REQUEST_CASH_ADVANCE')
export const CARD_PAYMENT = asyncActionType('CARD_PAYMENT')
export const GET_CARD_SUBSCRIPTION_PRODUCTS = asyncActionType('GET_CARD_SUBSCRIPTION_PRODUCTS')
export const REQUEST_CARD_DEBIT_SUBSCRIPTION = asyncActionType('REQUEST_CARD_DEBIT_SUBSCRIPTION')
export const REQUEST_CARD_CREDIT_SUBSCRIPTION = asyncActionType('REQUEST_CARD_CREDIT_SUBSCRIPTION')
export const CANCEL_SCHEDULED_RECHARGE = asyncActionType('CANCEL_SCHEDULED_RECHARGE')
export const GET_CARD_PERIODS = asyncActionType('GET_CARD_PERIODS')
export const EDIT_SCHEDULED_RECHARGE = asyncActionType('EDIT_SCHEDULED_RECHARGE')
export const RECHARGE_CARD = asyncActionType('RECHARGE_CARD')
export const UPDATE_CARD_DEBIT_DAILY_LIMIT = asyncActionType('UPDATE_CARD_DEBIT_DAILY_LIMIT')
export const BLOCK_DEBIT_CARD = asyncActionType('BLOCK_DEBIT_CARD')
export const UNBLOCK_DEBIT_CARD = asyncActionType('UNBLOCK_DEBIT_CARD')

export const clearCardMovements = createAction('CLEAR_CARD_MOVEMENTS')

export const forEveryCardType = <Value>(make: (type: CardType) => Value): Record<CardType, Value> => ({
  debit: make('debit'),
  credit: make('credit'),
  prePaid: make('prePaid'),
})

/** Which of these a card has depends on its type, and the bank may leave out any. */
export type BankCardDetails = Partial<DebitCardDetails & CreditCardDetails & PrepaidCardDetails>

/** A card with what has been loaded for it. Each list has its own rows and its own cursor. */
export type StoredCard = BankCard & {
  /** What the list tells too is to be read from the card itself. */
  details?: Omit<BankCardDetails, keyof BankCard>
  movements?: PagedList<CardMovement>
  recharges?: PagedList<PrepaidCharge>
  schedules?: PagedList<RechargeSchedule>
}

export type CardList = {
  entities: { cards: Record<string, StoredCard>; images: Record<string, CardImage>; defaultImage?: string }
  result: Record<CardType | 'images', string[]>
}

/** What can be requested. A product keeps its components, as two products may give theirs the same id. */
export type Catalogue = {
  entities: Record<CardType, { product: Record<string, CardProduct> }> & {
    branch: Record<string, DeliveryBranch>
    productImage: Record<string, ProductImage>
    entities: Record<string, CardRequestEntity>
  }
  result: Record<CardType, Partial<Omit<CardCatalogue, 'products'>> & { products: string[] }> &
    Record<'branch' | 'images' | 'entities', string[]>
}

export type CardsState = CardList & {
  /** The outcome of the last operation on a card. */
  status: Outcome
  periods: RechargePeriod[]
  subscriptions: Catalogue & { status: Outcome }
}

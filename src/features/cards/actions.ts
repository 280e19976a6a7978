import { CardsApiFp, cardsOperations } from '@/api/groups/cards'
import { plainRequest } from '@/api/plainRequest'
import type { CreditCardRequestBody, DebitCardRequestBody } from '@/api/records/cardRequests'
import type { CardDetailsReply, CardMovement, CardType, PaymentOptionBody } from '@/api/records/cards'
import type {
  ChangeRechargeScheduleBody,
  PrepaidCharge,
  RechargeBody,
  RechargePeriodsReply,
  RechargeSchedule,
} from '@/api/records/recharges'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { PAGE_SIZE } from '@/reducers/pagedList'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import type { CardsRechargesScheduleType } from '@/utils/businessConstants'
import { normalizer } from './normalizer'
import * as types from './types'

const api = CardsApiFp()

// What there is to see

export const getCards = (): RequestAction<types.CardList> => ({
  type: types.GET_CARDS.DEFAULT,
  request: api.getCards(),
  onSuccess: normalizer.cards,
})

export const getCardDetails = (cardNumber: string, cardType: CardType): RequestAction<CardDetailsReply> => ({
  type: types.GET_CARD_DETAILS.DEFAULT,
  request: api.getCardsDetails(cardNumber),
  meta: { cardNumber, cardType },
})

type MovementsQuery = { cardNumber: string; limit?: number; order?: string; date?: Date | string; offset?: string }

export const refreshCardMovements = ({
  cardNumber,
  limit = PAGE_SIZE,
  order,
  date,
  offset,
}: MovementsQuery): PageRequestAction<CardMovement> => ({
  type: types.REFRESH_CARD_MOVEMENTS.DEFAULT,
  request: api.getCardMovements(cardNumber, limit, order, date, offset),
  onSuccess: normalizer.movements,
  meta: { cardNumber, page: { offset } },
})

export const nextCardMovements = (query: MovementsQuery): PageRequestAction<CardMovement> => ({
  ...refreshCardMovements(query),
  type: types.NEXT_CARD_MOVEMENTS.DEFAULT,
})

/** The first page, or with an offset the next one. So are the schedules. */
export const getRecharges = (
  cardNumber: string,
  limit = PAGE_SIZE,
  offset?: string,
): PageRequestAction<PrepaidCharge> => ({
  type: (offset ? types.GET_RECHARGES_NEXT : types.GET_RECHARGES).DEFAULT,
  request: api.getPrePaidChargingHistory(cardNumber, limit, offset),
  onSuccess: normalizer.recharges,
  meta: { cardNumber, page: { offset } },
})

export const getScheduledRecharges = (
  cardNumber: string,
  limit = PAGE_SIZE,
  offset?: string,
  type?: CardsRechargesScheduleType,
): PageRequestAction<RechargeSchedule> => ({
  type: (offset ? types.GET_SCHEDULED_RECHARGES_NEXT : types.GET_SCHEDULED_RECHARGES).DEFAULT,
  request: api.getPrepaidScheduledTopUp(cardNumber, limit, type, offset),
  onSuccess: normalizer.schedules,
  meta: { cardNumber, page: { offset } },
})

export const getCardPeriods = (type: 'new' | 'update'): RequestAction<RechargePeriodsReply> => ({
  type: types.GET_CARD_PERIODS.DEFAULT,
  request: api.prePaidRecurringTypes(type),
})

// Any card

export const activateCard = (
  cardNumber: string,
  meta: TransactionRoutes,
  is3DSecure?: boolean,
  countryCode?: string,
  phoneNumber?: string,
) =>
  transactional({
    type: types.ACTIVATE_CARD.DEFAULT,
    request: api.activateCard(cardNumber, { is3DSecure, countryCode, phoneNumber }),
    meta,
  })

export const cancelCard = (cardNumber: string, meta: TransactionRoutes, actionCode?: string, reason?: string) =>
  transactional({ type: types.CANCEL_CARD.DEFAULT, request: api.cancelCard(cardNumber, { actionCode, reason }), meta })

// Debit cards

export const updateDebitDailyLimit = (cardNumber: string, newLimit: number, meta: TransactionRoutes) =>
  transactional({
    type: types.UPDATE_CARD_DEBIT_DAILY_LIMIT.DEFAULT,
    request: api.submitDailyLimit(cardNumber, { newLimit }),
    meta,
  })

export const blockDebitCard = (cardNumber: string, meta: TransactionRoutes) =>
  transactional({ type: types.BLOCK_DEBIT_CARD.DEFAULT, request: api.blockDebitCard(cardNumber), meta })

export const unblockDebitCard = (cardNumber: string, meta: TransactionRoutes) =>
  transactional({ type: types.UNBLOCK_DEBIT_CARD.DEFAULT, request: api.unblockDebitCard(cardNumber), meta })

// Credit cards

export const updateCardPaymentOption = (cardNumber: string, body: PaymentOptionBody, meta: TransactionRoutes) =>
  transactional({
    type: types.UPDATE_CARD_PAYMENT_OPTION.DEFAULT,
    request: api.updatePaymentOption(cardNumber, body),
    meta,
  })

export const updateCreditCardLimit = (
  cardNumber: string,
  creditAccountCardNumber: string,
  newLimit: number,
  meta: TransactionRoutes,
) =>
  transactional({
    type: types.UPDATE_CREDIT_CARD_LIMIT.DEFAULT,
    request: api.updateCreditCardLimit(cardNumber, { creditAccountCardNumber, newLimit }),
    meta,
  })

export const requestCashAdvance = (cardNumber: string, amount: number, description: string, meta: TransactionRoutes) =>
  transactional({
    type: types.REQUEST_CASH_ADVANCE.DEFAULT,
    request: api.requestCashAdvance(cardNumber, {
      amount,
      accountDescription: description,
      cardDescription: description,
    }),
    meta,
  })

export const cardAccountPayment = (
  cardNumber: string,
  creditAccountCardNumber: string,
  accountNumber: string,
  amount: number,
  meta: TransactionRoutes,
) =>
  transactional({
    type: types.CARD_PAYMENT.DEFAULT,
    request: api.cardAccountPayment(cardNumber, { creditAccountCardNumber, amount, accountNumber }),
    meta,
  })

// Prepaid cards

export const rechargePrePaidCard = (cardNumber: string, body: RechargeBody, meta: TransactionRoutes) =>
  transactional({ type: types.RECHARGE_CARD.DEFAULT, request: api.chargePrePaidCard(cardNumber, body), meta })

export const editScheduledRecharge = (cardNumber: string, body: ChangeRechargeScheduleBody, meta: TransactionRoutes) =>
  transactional({
    type: types.EDIT_SCHEDULED_RECHARGE.DEFAULT,
    request: api.changePrePaidCardSchedule(cardNumber, body),
    meta,
  })

export const cancelScheduledRecharge = (
  cardNumber: string,
  operationNumber: string,
  scheduleSequence: number,
  meta: TransactionRoutes,
) =>
  transactional({
    type: types.CANCEL_SCHEDULED_RECHARGE.DEFAULT,
    request: api.deletePrePaidScheduling(cardNumber, { operationNumber, scheduleSequence }),
    meta,
  })

// New cards

export const getCardsProducts = (accountNumber: string): RequestAction<types.Catalogue> => ({
  type: types.GET_CARD_SUBSCRIPTION_PRODUCTS.DEFAULT,
  request: plainRequest(cardsOperations.getCardsProducts, accountNumber, { params: {} }),
  onSuccess: normalizer.cardSubscriptionProducts,
})

export const requestDebitCard = (body: DebitCardRequestBody, meta: TransactionRoutes) =>
  transactional({
    type: types.REQUEST_CARD_DEBIT_SUBSCRIPTION.DEFAULT,
    request: plainRequest(cardsOperations.requestDebitCard, { data: body }),
    meta,
  })

export const requestCreditCard = (body: CreditCardRequestBody, meta: TransactionRoutes) =>
  transactional({
    type: types.REQUEST_CARD_CREDIT_SUBSCRIPTION.DEFAULT,
    request: plainRequest(cardsOperations.requestCreditCard, { data: body }),
    meta,
  })

import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { CardDetailsReply, CardMovement, CardType } from '@/api/records/cards'
import type { Outcome } from '@/api/records/outcome'
import type { PrepaidCharge, RechargePeriodsReply, RechargeSchedule } from '@/api/records/recharges'
import type { Fulfilled } from '@/api/requestAction'
import { mayHaveChangedBank } from '@/reducers/bankChanges'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { withLoaded } from '@/utils/normalize'
import { normalizer } from './normalizer'
import * as types from './types'

type CardMeta = { cardNumber: string }

export const initialState: types.CardsState = {
  ...normalizer.cards({}),
  status: {},
  periods: [],
  subscriptions: { ...normalizer.cardSubscriptionProducts({}), status: {} },
}

const operations = [
  types.REQUEST_CASH_ADVANCE,
  types.RECHARGE_CARD,
  types.CARD_PAYMENT,
  types.ACTIVATE_CARD,
  types.CANCEL_CARD,
  types.CANCEL_SCHEDULED_RECHARGE,
  types.EDIT_SCHEDULED_RECHARGE,
  types.UPDATE_CARD_PAYMENT_OPTION,
  types.UPDATE_CREDIT_CARD_LIMIT,
  types.UPDATE_CARD_DEBIT_DAILY_LIMIT,
  types.BLOCK_DEBIT_CARD,
  types.UNBLOCK_DEBIT_CARD,
]

const isMovementsPage = isPageOf<CardMovement, CardMeta>(types.REFRESH_CARD_MOVEMENTS, types.NEXT_CARD_MOVEMENTS)
const isRechargesPage = isPageOf<PrepaidCharge, CardMeta>(types.GET_RECHARGES, types.GET_RECHARGES_NEXT)
const isSchedulesPage = isPageOf<RechargeSchedule, CardMeta>(
  types.GET_SCHEDULED_RECHARGES,
  types.GET_SCHEDULED_RECHARGES_NEXT,
)
const isRequestOutcome = isOutcomeOf<Outcome>(
  types.REQUEST_CARD_DEBIT_SUBSCRIPTION,
  types.REQUEST_CARD_CREDIT_SUBSCRIPTION,
)

export const cardsReducer = createReducer(initialState, builder => {
  builder
    .addCase(types.GET_CARDS.FULFILLED, (state, { payload: { entities, result } }: Fulfilled<types.CardList>) => {
      const held = state.entities.cards
      const cards = withLoaded(entities.cards, held, 'details', 'movements', 'recharges', 'schedules')
      return { ...state, entities: { ...entities, cards }, result, status: {} }
    })
    .addCase(
      types.GET_CARD_DETAILS.FULFILLED,
      (state, { payload, meta }: Fulfilled<CardDetailsReply, CardMeta & { cardType: CardType }>) => {
        const card = state.entities.cards[meta.cardNumber]
        if (card) state.entities.cards[meta.cardNumber] = normalizer.details(card, payload[meta.cardType] ?? {})
      },
    )
    .addCase(types.GET_CARD_PERIODS.FULFILLED, (state, { payload }: Fulfilled<Partial<RechargePeriodsReply>>) => {
      state.periods = payload.recurringTypes ?? []
    })
    .addCase(types.GET_CARD_SUBSCRIPTION_PRODUCTS.FULFILLED, (state, { payload }: Fulfilled<types.Catalogue>) => {
      Object.assign(state.subscriptions, payload)
    })
    .addCase(types.clearCardMovements, ({ entities }) => {
      for (const card of Object.values(entities.cards)) delete card.movements
    })
    .addCase(clear, () => initialState)
    .addMatcher(isMovementsPage, (state, action) => {
      const card = state.entities.cards[action.meta.cardNumber]
      if (!card) return
      card.movements ??= emptyPagedList()
      storePage(card.movements, action)
    })
    .addMatcher(isRechargesPage, (state, action) => {
      const card = state.entities.cards[action.meta.cardNumber]
      if (!card) return
      card.recharges ??= emptyPagedList()
      storePage(card.recharges, action)
    })
    .addMatcher(isSchedulesPage, (state, action) => {
      const card = state.entities.cards[action.meta.cardNumber]
      if (!card) return
      card.schedules ??= emptyPagedList()
      storePage(card.schedules, action)
    })
    .addMatcher(isOutcomeOf<Outcome>(...operations), (state, { payload = {} }) => {
      state.status = payload
    })
    .addMatcher(mayHaveChangedBank, state => {
      // The outcome doesn't say which card it has changed.
      for (const card of Object.values(state.entities.cards)) {
        delete card.details
        delete card.movements
      }
    })
    .addMatcher(isRequestOutcome, (state, { payload = {} }) => {
      state.subscriptions.status = payload
    })
})

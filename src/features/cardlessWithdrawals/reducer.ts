import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { RecoveredWithdrawal, WithdrawalResult } from '@/api/records/cardless'
import type { Fulfilled, Pending } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import { asksForConfirmation } from '@/reducers/confirmations'
import type { Loaded } from './normalizer'
import {
  CANCEL_WITHDRAWAL,
  type CardlessWithdrawals,
  clearRecovery,
  GET_INFORMATIONS,
  GET_WITHDRAWAL_CARDS,
  GET_WITHDRAWALS,
  type OrdersQuery,
  RECOVER_CODE,
  SUBMIT_WITHDRAWAL,
} from './types'

export const initialState: CardlessWithdrawals = {
  entities: { cards: {}, images: {}, withdrawals: {}, amounts: {} },
  result: { cards: [], images: [], withdrawals: [], amounts: [] },
  clockOffset: 0,
  status: {},
}

/** Without its query it is taken for the latest. */
type OrdersReply = Fulfilled<Loaded<'withdrawals'>, OrdersQuery | undefined>

type RecoveryReply = Fulfilled<RecoveredWithdrawal | undefined, object | undefined>

const isOutcome = isOutcomeOf<WithdrawalResult>(SUBMIT_WITHDRAWAL, CANCEL_WITHDRAWAL)

export const cardlessWithdrawalsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_WITHDRAWAL_CARDS.FULFILLED, (state, { payload }: Fulfilled<Loaded<'cardlessWithdrawal'>>) => {
      state.entities.cards = payload.cards.entities
      state.result.cards = payload.cards.result
      state.entities.images = payload.images.entities
      state.result.images = payload.images.result
    })
    .addCase(GET_INFORMATIONS.FULFILLED, (state, { payload }: Fulfilled<Loaded<'getAmounts'>>) => {
      state.entities.amounts = payload.entities
      state.result.amounts = payload.result
    })
    .addCase(GET_WITHDRAWALS.FULFILLED, (state, { payload, meta }: OrdersReply) => {
      if (meta && state.withdrawalsOf && meta.load < state.withdrawalsOf.load) return
      state.withdrawalsOf = meta
      state.entities.withdrawals = payload.entities
      state.result.withdrawals = payload.result
      state.clockOffset = payload.clockOffset
    })
    .addCase(RECOVER_CODE.PENDING, (state, { meta }: Pending<{ requestId: string } | undefined>) => ({
      ...state,
      recoveryOf: meta?.requestId,
      recovery: undefined,
    }))
    .addCase(RECOVER_CODE.FULFILLED, (state, { payload, meta }: RecoveryReply) => {
      // A code that was asked for and comes late is not shown any more.
      const isLate = meta && state.recoveryOf === undefined
      if (!isLate && !asksForConfirmation(payload)) state.recovery = payload || {}
    })
    .addCase(clearRecovery, state => ({ ...state, recoveryOf: undefined, recovery: undefined }))
    .addCase(clearCustomerData, () => initialState)
    .addMatcher(isOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
})

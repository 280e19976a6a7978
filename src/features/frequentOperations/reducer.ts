import { createReducer, type UnknownAction } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { having, withTexts } from '@/utils/normalize'
import {
  DELETE_PAYMENT_OPERATION,
  DELETE_TRANSFER_OPERATION,
  type FrequentOperations,
  GET_PAYMENT_FREQUENT_OPERATIONS,
  GET_TRANSFERS_FREQUENT_OPERATIONS,
  SAVE_FREQUENT_PAYMENT_OPERATION,
  SAVE_FREQUENT_TRANSFER_OPERATION,
  type SavedListReply,
  type SavedPaymentType,
  type SavedTransferType,
} from './types'

export const initialState: FrequentOperations = {
  transfers: { internal: [], national: [], international: [], taxes: [] },
  payments: { phonePayment: [], service: [], phoneAccount: [], taxes: [] },
  status: {},
}

type Listed<Kind> = Fulfilled<SavedListReply, Kind>
type Deleted<Kind> = Fulfilled<unknown, (Kind & { id: string }) | undefined>

/** Each with its list's kind. One without fields could be neither shown nor used. */
const operationsOf = <Kind>({ payload, meta }: Listed<Kind>) =>
  having(payload?.frequentOperations, 'fields').map(saved => ({
    ...withTexts(saved),
    ...meta,
    fields: withTexts(saved.fields),
  }))

/** A deleted one is gone, also while its list can't be loaded again. The bank may give its id to a new one. */
function drop(list: { id: string }[], { id }: { id: string }) {
  const position = list.findIndex(saved => saved.id === id)
  if (position >= 0) list.splice(position, 1)
}

const outcomes: string[] = [
  SAVE_FREQUENT_TRANSFER_OPERATION.FULFILLED,
  SAVE_FREQUENT_PAYMENT_OPERATION.FULFILLED,
  ...[DELETE_TRANSFER_OPERATION, DELETE_PAYMENT_OPERATION].flatMap(type => [type.FULFILLED, type.REJECTED]),
]
const isOutcome = (action: UnknownAction): action is Fulfilled<unknown> => outcomes.includes(action.type)

export const frequentOperationsReducer = createReducer(initialState, builder => {
  builder
    .addCase(
      GET_TRANSFERS_FREQUENT_OPERATIONS.FULFILLED,
      (state, action: Listed<{ transferType: SavedTransferType }>) => {
        Object.assign(state.transfers, { [action.meta.transferType]: operationsOf(action) })
      },
    )
    .addCase(GET_PAYMENT_FREQUENT_OPERATIONS.FULFILLED, (state, action: Listed<{ paymentType: SavedPaymentType }>) => {
      Object.assign(state.payments, { [action.meta.paymentType]: operationsOf(action) })
    })
    .addCase(
      DELETE_TRANSFER_OPERATION.FULFILLED,
      ({ transfers }, { meta }: Deleted<{ transferType: SavedTransferType }>) =>
        meta && drop(transfers[meta.transferType], meta),
    )
    .addCase(
      DELETE_PAYMENT_OPERATION.FULFILLED,
      ({ payments }, { meta }: Deleted<{ paymentType: SavedPaymentType }>) =>
        meta && drop(payments[meta.paymentType], meta),
    )
    .addCase(clear, () => initialState)
    .addMatcher(isOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
})

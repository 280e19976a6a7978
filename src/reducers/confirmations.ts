import { createAction, createReducer } from '@reduxjs/toolkit'
import { type ApiError, CONFIRMATION_INPUT_ERROR, type Failure, isOffline } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type { ConfirmationRequest } from '@/api/records/confirmation'
import type { OperationLink, RequestAction } from '@/api/requestAction'
import type { Destination, FromChain, RouteDescriptor } from '@/navigation/routes'
import type { Params } from '@/navigation/types'
import type { Status } from '@/utils/constants'
import { getStatus } from '@/utils/getStatus'
import { isRecord } from '@/utils/isRecord'
import type { RootState } from './root'

export const SUBMIT_CONFIRMATION = asyncActionType('SUBMIT_CONFIRMATION')
export const REQUEST_OTP_CODE = asyncActionType('REQUEST_OTP_CODE')

/** Parks a confirmation with its selector closed. */
export const setConfirmationPending = createAction<ParkedConfirmation>('SET_PENDING_CONFIRMATION')
/** Opens the selector of the parked confirmation. */
export const readPendingConfirmationErrors = createAction<{ nextRoute?: Destination } | undefined>('READ_CONFIRMATION')
export const resetConfirmations = createAction('RESET_CONFIRMATIONS')
export const resetConfirmationsErrors = createAction('RESET_CONFIRMATIONS_ERRORS')

/** Where a transaction shows itself before it is confirmed, and where it shows its outcome. */
export type TransactionRoutes = { summary?: RouteDescriptor; status?: RouteDescriptor }

/** What a summary route gets beside its descriptor's parameters: the reply that asked, and where to go afterwards. */
export type SummaryParams<Reply = unknown> = FromChain<
  Reply & { confirmation: ConfirmationRequest; nextRoute?: Destination }
>

/** What a status route gets beside its descriptor's parameters. A failure brings nothing of the reply. */
export type StatusParams<Reply = unknown> = FromChain<
  Partial<Reply> & { status: Status; error?: ApiError; report?: OperationLink }
>

/** What the chain and the status header keep among the parameters of a status route. */
export type OrderEnd = {
  /** The order was carried out, is pending, or may have been either: its form must not be reached again. */
  isOrderFinished?: boolean
  /** What the phone's back button does then. */
  onWayOut?: () => void
}

export type ParkedConfirmation = ConfirmationRequest & {
  confirm: {
    /** The request that the outcome belongs to: its base type and the reply that asked. */
    pendingAction: { type: string; payload: unknown }
    nextRoute?: Destination
    /** Shown again when the bank asks once more. */
    summary?: Destination
  }
  /** Counts how often the bank has asked about this order. */
  round: number
  /** An earlier answer got no reply, so the order may have been carried out. */
  mayHaveArrived?: boolean
  /** True while the selector is closed. */
  pending?: boolean
  /** Why the last answer failed. */
  error?: ApiError
}

export const asksForConfirmation = (payload: unknown): payload is { confirmation: ConfirmationRequest } =>
  isRecord(payload) && isRecord(payload.confirmation)

/** A plain order can't be confirmed, so one that the bank asks about has not been carried out. */
export const getOrderStatus = (payload: unknown): Status =>
  asksForConfirmation(payload) ? 'error' : getStatus(isRecord(payload) ? payload : {})

/** It was carried out, is pending, or may have been either. */
export const isOrderFinished = (payload: unknown) =>
  getOrderStatus(payload) !== 'error' ||
  (isRecord(payload) && isRecord(payload.error) && Boolean(payload.error.unknownOutcome))

/** The meta of an order, or the parked confirmation that an answer carries. */
export type OrderMeta = TransactionRoutes & {
  transactional?: boolean
  plainOrder?: boolean
} & Partial<ParkedConfirmation>

/** Marks a request that the bank may answer with a wish for confirmation. Its meta may name `TransactionRoutes`. */
export const transactional = <Value>(
  action: RequestAction<Value> & { meta?: TransactionRoutes & Params },
): RequestAction<Value> => ({
  ...action,
  meta: { ...action.meta, transactional: true },
})

/**
 * Marks an order that a summary sends and that the bank doesn't confirm. Like a transaction it goes out once, and
 * leads to the `status` of its meta with whatever outcome, an unknown one included.
 */
export const plainOrder = <Value>(
  action: RequestAction<Value> & { meta: { status: RouteDescriptor } & Params },
): RequestAction<Value> => ({
  ...action,
  meta: { ...action.meta, plainOrder: true },
})

/** Whether the action with this meta is an order, the answer to an order's confirmation, or a report on either. */
export const isOrderMeta = (meta: unknown): meta is OrderMeta =>
  isRecord(meta) &&
  Boolean(meta.transactional || meta.plainOrder || (isRecord(meta.confirm) && meta.confirm.pendingAction))

/** After any other failure the confirmation is over. */
export const mayAnswerAgain = (error: ApiError) => error.code === CONFIRMATION_INPUT_ERROR || isOffline(error)

type Refusal = { type: string; payload?: Partial<Failure> }

/** `errors.confirmation`. Without `confirm`, none is parked. */
export const confirmationReducer = createReducer<ParkedConfirmation | { error?: ApiError }>({}, builder => {
  builder
    .addCase(setConfirmationPending, (state, { payload }) => {
      const { mayHaveArrived } = payload
      return { ...state, ...payload, mayHaveArrived, pending: true, error: undefined }
    })
    .addCase(readPendingConfirmationErrors, (state, { payload }) => {
      if (!('confirm' in state)) return
      state.confirm.nextRoute = payload?.nextRoute
      state.pending = false
    })
    .addCase(SUBMIT_CONFIRMATION.REJECTED, (state, { payload: { error = {} } = {} }: Refusal) => {
      state.error = error
      if ('confirm' in state && (error.mayHaveArrived || error.unknownOutcome)) state.mayHaveArrived = true
    })
    .addCase(resetConfirmationsErrors, state => {
      state.error = undefined
    })
    .addCase(SUBMIT_CONFIRMATION.FULFILLED, () => ({}))
    .addCase(resetConfirmations, () => ({}))
})

export const getParkedConfirmation = ({ errors: { confirmation } }: RootState) =>
  'confirm' in confirmation ? confirmation : undefined

import { CONFIRMATION_INPUT_ERROR, type Failure } from '@/api/apiError'
import { navigateTo } from '@/navigation/actions'
import type { Destination } from '@/navigation/routes'
import {
  asksForConfirmation,
  type ParkedConfirmation,
  SUBMIT_CONFIRMATION,
  type TransactionRoutes,
} from '@/reducers/confirmationsTypes'
import { readPendingConfirmationErrors, resetConfirmations, setConfirmationPending } from '@/reducers/errors'
import type { AppDispatch, AppMiddleware } from '@/reducers/hooks'
import { getStatus } from '@/utils/getStatus'
import { isRecord } from '@/utils/isRecord'

type TransactionResult = { type: string; payload?: unknown; meta: TransactionRoutes }
type AnswerResult = { type: string; payload?: Partial<Failure>; meta: ParkedConfirmation }

const OUTCOME = /_(FULFILLED|REJECTED)/

const isTransactionResult = (action: unknown): action is TransactionResult =>
  isRecord(action) && isRecord(action.meta) && action.meta.transactional === true && OUTCOME.test(String(action.type))

const isAnswerResult = (action: unknown): action is AnswerResult =>
  isRecord(action) && (action.type === SUBMIT_CONFIRMATION.FULFILLED || action.type === SUBMIT_CONFIRMATION.REJECTED)

function showStatus({ routeName, params }: Destination, payload: unknown) {
  const result = isRecord(payload) ? payload : {}
  return navigateTo({ routeName, params: { ...params, ...result, status: getStatus(result) } })
}

function routeTransaction({ type, payload, meta: { summary, status } }: TransactionResult, dispatch: AppDispatch) {
  if (asksForConfirmation(payload)) {
    const { confirmation } = payload
    const pendingAction = { type: type.replace(OUTCOME, ''), payload }
    dispatch(setConfirmationPending({ ...confirmation, confirm: { ...confirmation.confirm, pendingAction } }))
    if (summary) dispatch(navigateTo({ ...summary, params: { ...payload, ...summary.params, nextRoute: status } }))
    else dispatch(readPendingConfirmationErrors({ nextRoute: status }))
  } else if (status) {
    dispatch(showStatus(status, payload))
  }
}

function routeAnswer(action: AnswerResult, dispatch: AppDispatch) {
  const { pendingAction, nextRoute } = action.meta.confirm
  // The request that asked gets the outcome as if it had come in answer to itself.
  dispatch({ ...action, type: action.type.replace(SUBMIT_CONFIRMATION.DEFAULT, pendingAction.type) })

  const error = action.type === SUBMIT_CONFIRMATION.REJECTED ? action.payload?.error : undefined
  const mayAnswerAgain = error?.code === CONFIRMATION_INPUT_ERROR || error?.offline
  if (nextRoute && !mayAnswerAgain) {
    dispatch(resetConfirmations())
    dispatch(showStatus(nextRoute, action.payload))
  }
}

/** Leads a transaction through its summary and its confirmation to its status. */
export const confirmationMiddleware: AppMiddleware = store => next => action => {
  if (isTransactionResult(action)) routeTransaction(action, store.dispatch)
  else if (isAnswerResult(action)) routeAnswer(action, store.dispatch)
  return next(action)
}

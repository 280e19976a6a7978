import type { Failure } from '@/api/apiError'
import type { ConfirmationRequest } from '@/api/records/confirmation'
import { navigateTo } from '@/navigation/actions'
import type { Destination } from '@/navigation/routes'
import { connectivity } from '@/platform/connectivity'
import { foreground } from '@/platform/foreground'
import {
  asksForConfirmation,
  getOrderStatus,
  isOrderFinished,
  isOrderMeta,
  mayAnswerAgain,
  type OrderMeta,
  type ParkedConfirmation,
  readPendingConfirmationErrors,
  resetConfirmations,
  SUBMIT_CONFIRMATION,
  setConfirmationPending,
} from '@/reducers/confirmations'
import { setOutcomeUnseen } from '@/reducers/errors'
import type { AppDispatch, AppMiddleware } from '@/reducers/hooks'
import { isSessionAlive } from '@/reducers/session'
import { isRecord } from '@/utils/isRecord'
import { isAlerted } from './errorMiddleware'

type OrderResult = { type: string; payload?: unknown; meta: OrderMeta }
type AnswerResult = { type: string; payload?: Partial<Failure>; meta: ParkedConfirmation }

const OUTCOME = /_(FULFILLED|REJECTED)/

const isOrderResult = (action: unknown): action is OrderResult =>
  isRecord(action) && isOrderMeta(action.meta) && !action.meta.confirm && OUTCOME.test(String(action.type))

const isAnswerResult = (action: unknown): action is AnswerResult =>
  isRecord(action) && (action.type === SUBMIT_CONFIRMATION.FULFILLED || action.type === SUBMIT_CONFIRMATION.REJECTED)

function showStatus({ routeName, params }: Destination, payload: unknown) {
  const result = isRecord(payload) ? payload : {}
  const end = { status: getOrderStatus(payload), isOrderFinished: isOrderFinished(payload) }
  return navigateTo({ routeName, params: { ...params, ...result, ...end } })
}

type Asking = { type: string; round: number; summary?: Destination; nextRoute?: Destination }

function park(payload: { confirmation: ConfirmationRequest }, asking: Asking, dispatch: AppDispatch) {
  const { type, round, summary, nextRoute } = asking
  const confirm = { ...payload.confirmation.confirm, pendingAction: { type, payload }, summary }
  dispatch(setConfirmationPending({ ...payload.confirmation, confirm, round }))
  if (summary) dispatch(navigateTo({ ...summary, params: { ...payload, ...summary.params, nextRoute } }))
  else dispatch(readPendingConfirmationErrors({ nextRoute }))
}

function routeOrder({ type, payload, meta: { transactional, summary, status } }: OrderResult, dispatch: AppDispatch) {
  if (transactional && asksForConfirmation(payload)) {
    park(payload, { type: type.replace(OUTCOME, ''), round: 1, summary, nextRoute: status }, dispatch)
  } else if (status) {
    dispatch(showStatus(status, payload))
  }
}

/** Whatever shows it, a status, a panel or the selector: what became of an order that the customer takes for sent. */
const isOutcome = (action: unknown) =>
  isAnswerResult(action) || (isOrderResult(action) && !asksForConfirmation(action.payload))

/** Leads an order through its summary and its confirmation to its status. */
export const confirmationMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  next =>
  action => {
    // Without a connection a dialog covers the screens, and they go with the session once the connection is back.
    const isCovered = foreground.isLeft() || !connectivity.isConnected()
    const isUnseen = isOutcome(action) && !isAlerted(action) && isCovered
    if (isUnseen && isSessionAlive(getState())) dispatch(setOutcomeUnseen(true))
    if (isOrderResult(action)) routeOrder(action, dispatch)
    if (!isAnswerResult(action)) return next(action)

    const { type, payload, meta } = action
    const { pendingAction, summary, nextRoute } = meta.confirm
    // The request that asked gets the outcome as if it had come in answer to itself.
    dispatch({ ...action, type: type.replace(SUBMIT_CONFIRMATION.DEFAULT, pendingAction.type) })

    if (asksForConfirmation(payload)) {
      // First, for the outcome of an answer closes whatever is parked.
      const result = next(action)
      park(payload, { type: pendingAction.type, round: meta.round + 1, summary, nextRoute }, dispatch)
      return result
    }

    const error = type === SUBMIT_CONFIRMATION.REJECTED ? payload?.error : undefined
    if (nextRoute && !(error && mayAnswerAgain(error))) {
      dispatch(resetConfirmations())
      dispatch(showStatus(nextRoute, payload))
    }
    return next(action)
  }

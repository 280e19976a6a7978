import {
  CONFIRMATION_ERROR_CODE,
  type Failure,
  GENERIC_ERROR,
  isSessionOver,
  SERVER_CLOSED_ERROR,
  SESSION_ENDED_CODE,
} from '@/api/apiError'
import { isInBackground, type Rejected } from '@/api/requestAction'
import {
  DELETE_PAYMENT_OPERATION,
  DELETE_TRANSFER_OPERATION,
  SAVE_FREQUENT_PAYMENT_OPERATION,
  SAVE_FREQUENT_TRANSFER_OPERATION,
} from '@/features/frequentOperations/types'
import { GET_OPEN_ACCOUNT_GPRD, REQUEST_OPEN_ACCOUNT_CONFIRMATION } from '@/features/public/openAccount/types'
import { GET_SAVINGS_PRODUCTS_FIN } from '@/features/savings/deposits/types'
import { alertTextsOf, localise } from '@/i18n/errorMessages'
import { connectivity } from '@/platform/connectivity'
import { noteUntold } from '@/reducers/alertFailure'
import { alertOutcome } from '@/reducers/alertOutcome'
import { SETUP_BALANCE } from '@/reducers/authSetupTypes'
import { AUTH_BY_FINGERPRINT, AUTH_BY_PASSWORD, AUTH_BY_PIN, LOGOUT } from '@/reducers/authTypes'
import { GET_BANK_CONFIG } from '@/reducers/bank'
import { getParkedConfirmation, isOrderMeta, type OrderMeta } from '@/reducers/confirmations'
import { raiseGlobalError, sessionTimedOut, updateOfflineStatus } from '@/reducers/errors'
import type { AppMiddleware, AppThunk } from '@/reducers/hooks'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { abandonRequest } from '@/reducers/requests'
import { isRecord } from '@/utils/isRecord'

type Rejection = Rejected<OrderMeta | undefined>

/** A request's own error transform may leave no error, and whoever reports a failure by hand may bring nothing at all. */
type Report = Omit<Rejection, 'payload'> & { payload?: Partial<Failure> }

const isReport = (action: unknown): action is Report => isRecord(action) && String(action.type).includes('_REJECTED')

/** What this stage has passed on is whole. */
const isRejection = (action: unknown): action is Rejection => isReport(action) && isRecord(action.payload?.error)

/** No screen shows these failures, so an alert does. */
const alwaysGlobal = [
  AUTH_BY_FINGERPRINT.REJECTED,
  SETUP_BALANCE.REJECTED,
  REQUEST_OPEN_ACCOUNT_CONFIRMATION.REJECTED,
  DELETE_TRANSFER_OPERATION.REJECTED,
  SAVE_FREQUENT_TRANSFER_OPERATION.REJECTED,
  SAVE_FREQUENT_PAYMENT_OPERATION.REJECTED,
  DELETE_PAYMENT_OPERATION.REJECTED,
  GET_SAVINGS_PRODUCTS_FIN.REJECTED,
  GET_OPEN_ACCOUNT_GPRD.REJECTED,
]
const quietOnServerFault = [GET_BANK_CONFIG.REJECTED, WELCOME_PROFILE.REJECTED]
const quietOnClosedService = [GET_BANK_CONFIG.REJECTED, AUTH_BY_PASSWORD.REJECTED, AUTH_BY_PIN.REJECTED]

const isGlobal = ({ type, payload: { error }, meta }: Rejection) =>
  !isInBackground(meta) &&
  !error.unknownOutcome &&
  (alwaysGlobal.includes(type) ||
    (error.code === GENERIC_ERROR && !quietOnServerFault.includes(type)) ||
    (error.code === SERVER_CLOSED_ERROR && !quietOnClosedService.includes(type)))

const hasStatus = (meta: unknown) => isOrderMeta(meta) && Boolean(meta.status)

/** Neither a status nor the selector says of this order that it may have been carried out. */
const isLostOrder = ({ payload: { error }, meta }: Rejection) =>
  Boolean(error.unknownOutcome) && !hasStatus(meta) && !meta?.confirm

/** Whether an alert tells of this failure. It waits for who has left the application. */
export const isAlerted = (action: unknown) => isRejection(action) && (isGlobal(action) || isLostOrder(action))

/** For a reply that has outlived its session: the request is over, and nothing of the reply reaches whoever reads now. */
const endLateRequest =
  ({ type, meta }: Report): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const base = type.replace('_REJECTED', '')
    // The session's end closes its confirmation, and tells of an answer under way. While one is open, it is the next
    // customer's, and so is the answer that is waited for.
    const isAnswerOfAnother = Boolean(meta?.confirm && getParkedConfirmation(state))
    if (isInBackground(meta) || isAnswerOfAnother || !state.requests.includes(base)) return
    if (isOrderMeta(meta)) dispatch(alertOutcome('error.unknownOutcome'))
    dispatch(abandonRequest(base))
  }

/** Puts every rejection into the customer's language, and raises what no screen would: an alert or the time-out. */
export const errorMiddleware: AppMiddleware = store => next => action => {
  if (!isReport(action)) return next(action)
  const { type, meta } = action
  const payload = isRecord(action.payload) ? action.payload : {}
  const cause = payload.error ?? {}
  if (cause.code === SESSION_ENDED_CODE) return store.dispatch(endLateRequest(action))

  const { messages } = store.getState().locales
  const error = localise(cause, messages, type)
  const localised = { ...action, payload: { ...payload, error } }

  if (error.code === CONFIRMATION_ERROR_CODE) return next(localised)

  if (error.offline) {
    store.dispatch(updateOfflineStatus({ showAlert: true }))
    if (!meta?.transactional) {
      if (connectivity.isConnected() && !hasStatus(meta)) noteUntold(payload, alertTextsOf(error))
      return next(localised)
    }
    // It won't reach its status screen, and the offline dialog, if it is open, doesn't speak of the order.
    if (error.mayHaveArrived) store.dispatch(alertOutcome('error.mayHaveArrived'))
    else if (connectivity.isConnected()) store.dispatch(alertOutcome('offline.message'))
    return next({ ...localised, meta: { ...meta, transactional: false } })
  }

  if (type === LOGOUT.REJECTED) return next(localised)

  // The body's own status: the HTTP status of the reply says nothing about the session.
  if (isSessionOver(payload)) store.dispatch(sessionTimedOut(error))
  else if (isLostOrder(localised)) store.dispatch(alertOutcome('error.unknownOutcome'))
  else if (isGlobal(localised)) {
    store.dispatch(raiseGlobalError({ ...error, message: messages['error.title'], coreMessages: alertTextsOf(error) }))
  } else if (!hasStatus(meta) && !error.unknownOutcome) noteUntold(payload, alertTextsOf(error))
  return next(localised)
}

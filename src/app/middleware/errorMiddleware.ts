import {
  type ApiError,
  CONFIRMATION_ERROR_CODE,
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
import { localise, reasonsOf } from '@/i18n/errorMessages'
import { connectivity } from '@/platform/connectivity'
import { noteUntold } from '@/reducers/alertFailure'
import { SETUP_BALANCE } from '@/reducers/authSetupTypes'
import { AUTH_BY_FINGERPRINT, AUTH_BY_PASSWORD, AUTH_BY_PIN, LOGOUT } from '@/reducers/authTypes'
import { GET_BANK_CONFIG } from '@/reducers/bank'
import { isOrderMeta, type OrderMeta } from '@/reducers/confirmations'
import { raiseGlobalError, sessionTimedOut, updateOfflineStatus } from '@/reducers/errors'
import type { AppMiddleware } from '@/reducers/hooks'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { abandonRequest } from '@/reducers/requests'
import { isRecord } from '@/utils/isRecord'

type Rejection = Rejected<OrderMeta | undefined>

const isRejection = (action: unknown): action is Rejection =>
  isRecord(action) && String(action.type).includes('_REJECTED') && isRecord(action.payload)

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

/** Whether an alert tells of this failure. It waits for who has left the application. */
export const isAlerted = (action: unknown) => isRejection(action) && isGlobal(action)

/** Puts every rejection into the customer's language, and raises what no screen would: an alert or the time-out. */
export const errorMiddleware: AppMiddleware = store => next => action => {
  if (!isRejection(action)) return next(action)
  const { type, payload, meta } = action
  const { messages } = store.getState().locales
  // Only of orders: who isn't told what became of one may send it again.
  const alert = (...coreMessages: string[]) =>
    store.dispatch(raiseGlobalError({ message: messages['error.title'], coreMessages, mustBeRead: true }))

  if (payload.error.code === SESSION_ENDED_CODE) {
    const base = type.replace('_REJECTED', '')
    // Somebody else may be reading by now, so nothing of the order or of its reply is told. One that is no longer waited
    // for has been told of when the session ended.
    if (isOrderMeta(meta) && store.getState().requests.includes(base)) alert(messages['error.unknownOutcome'] ?? '')
    return next(abandonRequest(base))
  }

  const failure = localise(payload.error, messages, type)
  const error: ApiError = isGlobal(action)
    ? { ...failure, message: messages['error.title'], coreMessages: reasonsOf(failure) }
    : failure
  const hasStatus = isOrderMeta(meta) && Boolean(meta.status)
  const localised = { ...action, payload: { ...payload, error } }

  if (error.code === CONFIRMATION_ERROR_CODE) return next(localised)

  if (error.offline) {
    store.dispatch(updateOfflineStatus({ showAlert: true }))
    const text = messages['offline.message'] ?? ''
    if (!meta?.transactional) {
      if (connectivity.isConnected() && !hasStatus) noteUntold(payload, [text])
      return next(localised)
    }
    // It won't reach its status screen, and the offline dialog, if it is open, doesn't speak of the order.
    if (error.mayHaveArrived) alert(messages['error.mayHaveArrived'] ?? '')
    else if (connectivity.isConnected()) alert(text)
    return next({ ...localised, meta: { ...meta, transactional: false } })
  }

  if (type === LOGOUT.REJECTED) return next(localised)

  // The body's own status: the HTTP status of the reply says nothing about the session.
  if (isSessionOver(payload)) store.dispatch(sessionTimedOut(error))
  else if (error.unknownOutcome) {
    // The selector shows the failure of an answer.
    if (!hasStatus && !meta?.confirm) alert(error.message ?? '')
  } else if (isGlobal(action)) store.dispatch(raiseGlobalError(error))
  else if (!hasStatus) noteUntold(payload, reasonsOf(error))
  return next(localised)
}

import {
  type ApiError,
  CONFIRMATION_ERROR_CODE,
  GENERIC_ERROR,
  isOffline,
  SERVER_CLOSED_ERROR,
  SESSION_ENDED_CODE,
  TIMEOUT_CODE,
  UNAUTHORIZED_CODE,
  UNAUTHORIZED_ERROR,
} from '@/api/apiError'
import type { Rejected } from '@/api/requestAction'
import { errorText } from '@/i18n/errorMessages'
import { connectivity } from '@/platform/connectivity'
import { noteUntold } from '@/reducers/alertFailure'
import {
  CHANGE_CONFIRMATION_KEY,
  CHANGE_PASSWORD,
  CHANGE_PIN,
  SETUP_BALANCE,
  UPDATE_CONFIRMATION_KEY,
  UPDATE_PASSWORD,
} from '@/reducers/authSetupTypes'
import { AUTH_BY_FINGERPRINT, AUTH_BY_PASSWORD, AUTH_BY_PIN, LOGOUT } from '@/reducers/authTypes'
import { GET_BANK_CONFIG } from '@/reducers/bank'
import type { ParkedConfirmation } from '@/reducers/confirmationsTypes'
import { raiseGlobalError, sessionTimedOut, updateOfflineStatus } from '@/reducers/errors'
import type { AppMiddleware } from '@/reducers/hooks'
import { EDIT_PROFILE_DETAILS, WELCOME_PROFILE } from '@/reducers/profiles/types'
import { abandonRequest } from '@/reducers/requests'
import { isRecord } from '@/utils/isRecord'

/** The meta of a transactional request, or the parked confirmation that a submitted answer carries. */
type Rejection = Rejected<{ transactional?: boolean; confirm?: ParkedConfirmation['confirm'] } | undefined>
type Messages = Record<string, string>

const isRejection = (action: unknown): action is Rejection =>
  isRecord(action) && String(action.type).includes('_REJECTED') && isRecord(action.payload)

const baseType = (type: string) => type.replace('_REJECTED', '')

/** No screen shows these failures, so an alert does. */
const alwaysGlobal = [
  AUTH_BY_FINGERPRINT.REJECTED,
  SETUP_BALANCE.REJECTED,
  'REQUEST_OPEN_ACCOUNT_CONFIRMATION_REJECTED',
  'DELETE_TRANSFER_OPERATION_REJECTED',
  'SAVE_FREQUENT_TRANSFER_REJECTED',
  'SAVE_FREQUENT_PAYMENT_REJECTED',
  'DELETE_PAYMENT_REJECTED',
  'GET_SAVINGS_PRODUCTS_FIN_REJECTED',
  'GET_OPEN_ACCOUNT_GPRD_REJECTED',
]
const quietOnServerFault = [GET_BANK_CONFIG.REJECTED, WELCOME_PROFILE.REJECTED]
const quietOnClosedService = [GET_BANK_CONFIG.REJECTED, AUTH_BY_PASSWORD.REJECTED, AUTH_BY_PIN.REJECTED]

const isGlobal = ({ type, payload: { error } }: Rejection) =>
  alwaysGlobal.includes(type) ||
  (error.code === GENERIC_ERROR && !quietOnServerFault.includes(type)) ||
  (error.code === SERVER_CLOSED_ERROR && !quietOnClosedService.includes(type))

/** The transactions that leave no trace among the movements. */
const settingsChanges = [
  CHANGE_PASSWORD,
  UPDATE_PASSWORD,
  CHANGE_CONFIRMATION_KEY,
  UPDATE_CONFIRMATION_KEY,
  CHANGE_PIN,
  EDIT_PROFILE_DETAILS,
].map(family => family.DEFAULT)

/** The bank may have carried out an order whose reply never came. */
function hasUnknownOutcome({ type, payload, meta }: Rejection) {
  const order = meta?.transactional ? baseType(type) : meta?.confirm?.pendingAction.type
  return payload.error.code === TIMEOUT_CODE && order !== undefined && !settingsChanges.includes(order)
}

function localise(action: Rejection, messages: Messages): ApiError {
  const { error } = action.payload
  if (hasUnknownOutcome(action)) {
    return { ...error, message: messages['error.unknownOutcome'], coreMessages: [], unknownOutcome: true }
  }
  const offline = isOffline(error)
  const text = errorText(error, messages, action.type)
  const list = offline ? [] : (error.coreMessages ?? [])
  const texts = isGlobal(action)
    ? { message: messages['error.title'], coreMessages: text ? [text] : list }
    : { message: text || messages[GENERIC_ERROR], coreMessages: list }
  return { ...error, ...texts, ...(offline && { offline }) }
}

/** Without a code, the message is that of a fault in our own code, and not for the customer. */
const textsOf = ({ code, message = '', coreMessages = [] }: ApiError, messages: Messages) =>
  code === undefined ? [messages[GENERIC_ERROR] ?? ''] : [...new Set([message, ...coreMessages])]

/** Puts every rejection into the customer's language, and raises what no screen would: an alert or the time-out. */
export const errorMiddleware: AppMiddleware = store => next => action => {
  if (!isRejection(action)) return next(action)
  const { type, payload, meta } = action
  if (payload.error.code === SESSION_ENDED_CODE) return next(abandonRequest(baseType(type)))

  const { messages } = store.getState().locales
  const error = localise(action, messages)
  const localised = { ...action, payload: { ...payload, error } }

  if (error.code === CONFIRMATION_ERROR_CODE) return next(localised)

  if (error.offline) {
    store.dispatch(updateOfflineStatus({ showAlert: true }))
    if (!meta?.transactional) {
      if (connectivity.isConnected()) noteUntold(payload, [messages['offline.message'] ?? ''])
      return next(localised)
    }
    // It won't reach its status screen. Unless the offline dialog is open, nothing else would tell the customer.
    if (connectivity.isConnected()) {
      const { 'error.title': message, 'offline.message': text = '' } = messages
      store.dispatch(raiseGlobalError({ ...error, message, coreMessages: [text] }))
    }
    return next({ ...localised, meta: { ...meta, transactional: false } })
  }

  if (type === LOGOUT.REJECTED) return next(localised)

  // The body's own status: the HTTP status of the reply says nothing about the session.
  if (payload.status === UNAUTHORIZED_ERROR || error.code === UNAUTHORIZED_CODE) store.dispatch(sessionTimedOut(error))
  else if (isGlobal(action)) store.dispatch(raiseGlobalError(error))
  else if (!meta?.transactional) noteUntold(payload, textsOf(error, messages))
  return next(localised)
}

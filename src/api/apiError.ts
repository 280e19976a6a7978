import { isRecord } from '@/utils/isRecord'

export const GENERIC_ERROR = 999
export const UNAUTHORIZED_ERROR = 401
export const UNAUTHORIZED_CODE = 2301
export const CONFIRMATION_ERROR_CODE = 2335
export const CONFIRMATION_INPUT_ERROR = 2346
export const SERVER_CLOSED_ERROR = 2430
export const TIMEOUT_CODE = 'ECONNABORTED'
/** The client's own code for a request whose customer has logged out before the reply. */
export const SESSION_ENDED_CODE = 'SESSION_ENDED'
/** The client's own code for an order that was not sent, because its twin is under way. */
export const UNDER_WAY_CODE = 'UNDER_WAY'
export const OFFLINE_MESSAGE = 'Network Error'

export type ApiError = {
  /** The back-end's number, 999 for a server fault, or the transport's own word. */
  code?: number | string
  message?: string
  coreMessages?: string[]
  moreInfo?: unknown
  details?: unknown
  /** No reply brought it: the message is the transport's, or that of a fault in our own code, and not for the customer. */
  isOurOwn?: true
  /** Set by the error stage, which replaces the transport's message with a text for the customer. */
  offline?: true
  /** Of an order: no reply says what became of it, and the bank may have carried it out. */
  unknownOutcome?: true
  /** Of a transaction or its confirmation: it left while the phone was online, and then the connection dropped. */
  mayHaveArrived?: true
  /** Of an alert: it is shown after the one that is open, in place of being dropped. */
  mustBeRead?: true
}

/** The payload of a rejection: the reply's whole body, so that what stands beside `error` is kept. */
export type Failure = { error: ApiError; status?: unknown }

/** Whether a request failed because the bank said no, and not the network, a server that failed or a closed service. */
export const isBankRefusal = (failure: unknown) =>
  isRecord(failure) &&
  isRecord(failure.error) &&
  !failure.error.isOurOwn &&
  failure.error.code !== GENERIC_ERROR &&
  failure.error.code !== SERVER_CLOSED_ERROR

/** Whether a request failed because its session is over: the bank has said so, or the customer has left. */
export const isSessionOver = (failure: unknown) =>
  isRecord(failure) &&
  (failure.status === UNAUTHORIZED_ERROR ||
    (isRecord(failure.error) &&
      (failure.error.code === UNAUTHORIZED_CODE || failure.error.code === SESSION_ENDED_CODE)))

export const isOffline = (error: ApiError) => error.offline || error.message === OFFLINE_MESSAGE

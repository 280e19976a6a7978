export const GENERIC_ERROR = 999
export const UNAUTHORIZED_ERROR = 401
export const UNAUTHORIZED_CODE = 2301
export const CONFIRMATION_ERROR_CODE = 2335
export const CONFIRMATION_INPUT_ERROR = 2346
export const SERVER_CLOSED_ERROR = 2430
export const TIMEOUT_CODE = 'ECONNABORTED'
/** The client's own code for a request whose customer has logged out before the reply. */
export const SESSION_ENDED_CODE = 'SESSION_ENDED'
export const OFFLINE_MESSAGE = 'Network Error'

export type ApiError = {
  /** The back-end's number, 999 for a server fault, or the transport's own word. */
  code?: number | string
  message?: string
  coreMessages?: string[]
  moreInfo?: unknown
  details?: unknown
  /** Set by the error stage, which replaces the transport's message with a text for the customer. */
  offline?: true
  /** Set by the error stage on a money order that timed out: the bank may have carried it out. */
  unknownOutcome?: true
}

/** The payload of a rejection: the reply's whole body, so that what stands beside `error` is kept. */
export type Failure = { error: ApiError; status?: unknown }

export const isOffline = (error: ApiError) => error.offline || error.message === OFFLINE_MESSAGE

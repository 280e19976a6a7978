import type { ApiError } from '../apiError'
import type { OperationLink } from '../requestAction'
import type { ConfirmationRequest } from './confirmation'

/** Whom an operation still waits for. */
export type PendingType = 'externalService' | 'bank' | 'client'

/**
 * The reply to a transaction or to its confirmation. Which of the operation's own `Fields` it holds depends on how far
 * the transaction has come: a request for confirmation tells the charges, say, and no number yet.
 */
export type Outcome<Fields = unknown> = Partial<Fields> & {
  report?: OperationLink
  confirmation?: ConfirmationRequest
  pending?: { type?: PendingType }
  error?: ApiError
}

import type { ApiError } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type { ConfirmationRequest } from '@/api/records/confirmation'
import type { Destination, FromChain, RouteDescriptor } from '@/navigation/routes'
import type { Status } from '@/utils/constants'
import { isRecord } from '@/utils/isRecord'

export const SUBMIT_CONFIRMATION = asyncActionType('SUBMIT_CONFIRMATION')
export const REQUEST_OTP_CODE = asyncActionType('REQUEST_OTP_CODE')

/** Where a transaction shows itself before it is confirmed, and where it shows its outcome. */
export type TransactionRoutes = { summary?: RouteDescriptor; status?: RouteDescriptor }

/** What a summary route gets beside its descriptor's parameters: the reply that asked, and where to go afterwards. */
export type SummaryParams<Reply = unknown> = FromChain<
  Reply & { confirmation: ConfirmationRequest; nextRoute?: Destination }
>

/** What a status route gets beside its descriptor's parameters. A failure brings nothing of the reply. */
export type StatusParams<Reply = unknown> = FromChain<Partial<Reply> & { status: Status; error?: ApiError }>

export type ParkedConfirmation = ConfirmationRequest & {
  confirm: {
    /** The request that the outcome belongs to: its base type and the reply that asked. */
    pendingAction: { type: string; payload: unknown }
    nextRoute?: Destination
  }
  /** True while the selector is closed. */
  pending?: boolean
  /** Why the last answer failed. */
  error?: ApiError
}

export const asksForConfirmation = (payload: unknown): payload is { confirmation: ConfirmationRequest } =>
  isRecord(payload) && isRecord(payload.confirmation)

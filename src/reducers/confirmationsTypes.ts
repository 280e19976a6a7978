import type { ApiError } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type { ConfirmationRequest } from '@/api/records/confirmation'
import type { RouteDescriptor } from '@/navigation/types'
import { isRecord } from '@/utils/isRecord'

export const SUBMIT_CONFIRMATION = asyncActionType('SUBMIT_CONFIRMATION')
export const REQUEST_OTP_CODE = asyncActionType('REQUEST_OTP_CODE')

/** Where a transaction shows itself before it is confirmed, and where it shows its outcome. */
export type TransactionRoutes = { summary?: RouteDescriptor; status?: RouteDescriptor }

export type ParkedConfirmation = ConfirmationRequest & {
  confirm: {
    /** The request that the outcome belongs to: its base type and the reply that asked. */
    pendingAction: { type: string; payload: unknown }
    nextRoute?: RouteDescriptor
  }
  /** True while the selector is closed. */
  pending?: boolean
  /** Why the last answer failed. */
  error?: ApiError
}

export const asksForConfirmation = (payload: unknown): payload is { confirmation: ConfirmationRequest } =>
  isRecord(payload) && isRecord(payload.confirmation)

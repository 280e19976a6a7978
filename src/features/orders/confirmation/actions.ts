import { ConfirmationApiFp } from '@/api/groups/confirmation'
import type { ConfirmationAnswer } from '@/api/records/confirmation'
import type { RequestAction } from '@/api/requestAction'
import type { RouteDescriptor } from '@/navigation/routes'
import type { Params } from '@/navigation/types'
import {
  type ParkedConfirmation,
  REQUEST_OTP_CODE,
  SUBMIT_CONFIRMATION,
  type TransactionRoutes,
} from '@/reducers/confirmations'

/** Marks a request that the bank may answer with a wish for confirmation. Its meta may name `TransactionRoutes`. */
export const transactional = <Value>(
  action: RequestAction<Value> & { meta?: TransactionRoutes & Params },
): RequestAction<Value> => ({
  ...action,
  meta: { ...action.meta, transactional: true },
})

/**
 * Marks an order that a summary sends and that the bank doesn't confirm. Like a transaction it goes out once, and
 * leads to the `status` of its meta with whatever outcome, an unknown one included.
 */
export const plainOrder = <Value>(
  action: RequestAction<Value> & { meta: { status: RouteDescriptor } & Params },
): RequestAction<Value> => ({
  ...action,
  meta: { ...action.meta, plainOrder: true },
})

export const confirmTransaction = (confirmation: ParkedConfirmation, answer: ConfirmationAnswer): RequestAction => ({
  type: SUBMIT_CONFIRMATION.DEFAULT,
  request: { url: confirmation.confirm.path, method: confirmation.confirm.method, data: answer },
  // Comes back with the outcome, and tells whose it is and where it leads.
  meta: { ...confirmation },
})

export const requestOTPCode = (transactionId: string): RequestAction => ({
  type: REQUEST_OTP_CODE.DEFAULT,
  request: ConfirmationApiFp().sendOtp({ transactionId }),
})

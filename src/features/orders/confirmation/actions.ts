import { ConfirmationApiFp } from '@/api/groups/confirmation'
import type { ConfirmationAnswer, SendOtpBody } from '@/api/records/confirmation'
import type { RequestAction } from '@/api/requestAction'
import { type ParkedConfirmation, REQUEST_OTP_CODE, SUBMIT_CONFIRMATION } from '@/reducers/confirmations'

export const confirmTransaction = (confirmation: ParkedConfirmation, answer: ConfirmationAnswer): RequestAction => ({
  type: SUBMIT_CONFIRMATION.DEFAULT,
  request: { url: confirmation.confirm.path, method: confirmation.confirm.method, data: answer },
  // Comes back with the outcome, and tells whose it is and where it leads.
  meta: { ...confirmation },
})

export const requestOTPCode = (transactionId: string, type?: SendOtpBody['type']): RequestAction => ({
  type: REQUEST_OTP_CODE.DEFAULT,
  request: ConfirmationApiFp().sendOtp({ transactionId, type }),
})

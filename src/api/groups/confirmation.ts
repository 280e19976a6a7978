import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { SendOtpBody } from '../records/confirmation'

export const confirmationOperations = {
  sendOtp: { method: 'POST', path: '/v1/otp', body: json<SendOtpBody>() },
} as const satisfies Operations

export const ConfirmationApiFp = functionalLayer(confirmationOperations)

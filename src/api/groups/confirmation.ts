import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { SendOtpBody } from '../records/confirmation'
import { requestBuilder } from '../requestBuilder'

export const confirmationOperations = {
  sendOtp: { method: 'POST', path: '/v1/otp', body: json<SendOtpBody>() },
} as const satisfies Operations

export const ConfirmationApiRequestBuilder = requestBuilder(confirmationOperations)
export const ConfirmationApiFp = functionalLayer(confirmationOperations)

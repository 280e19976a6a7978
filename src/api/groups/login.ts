import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { FingerprintLoginBody, PasswordLoginBody, PinLoginBody } from '../records/login'
import { requestBuilder } from '../requestBuilder'

export const loginOperations = {
  loginFingerprint: {
    method: 'POST',
    path: '/v1/login/fingerprint',
    body: json<FingerprintLoginBody>(),
    security: 'none',
  },
  loginPassword: { method: 'POST', path: '/v1/login/password', body: json<PasswordLoginBody>(), security: 'none' },
  loginPin: { method: 'POST', path: '/v1/login/pin', body: json<PinLoginBody>(), security: 'none' },
} as const satisfies Operations

export const LoginApiRequestBuilder = requestBuilder(loginOperations)
export const LoginApiFp = functionalLayer(loginOperations)

import { functionalLayer } from '../functionalLayer'
import type { Operations } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const logoutOperations = {
  logout: { method: 'POST', path: '/v1/logout' },
} as const satisfies Operations

export const LogoutApiRequestBuilder = requestBuilder(logoutOperations)
export const LogoutApiFp = functionalLayer(logoutOperations)

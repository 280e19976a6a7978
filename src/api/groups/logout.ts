import { functionalLayer } from '../functionalLayer'
import type { Operations } from '../operation'

export const logoutOperations = {
  logout: { method: 'POST', path: '/v1/logout' },
} as const satisfies Operations

export const LogoutApiFp = functionalLayer(logoutOperations)

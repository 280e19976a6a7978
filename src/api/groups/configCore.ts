import { functionalLayer } from '../functionalLayer'
import type { Operations } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const configCoreOperations = {
  updateBankCoreConfigs: { method: 'PUT', path: '/v1/config/core', security: 'none' },
} as const satisfies Operations

export const ConfigNOTUSEDBYFRONTApiRequestBuilder = requestBuilder(configCoreOperations)
export const ConfigNOTUSEDBYFRONTApiFp = functionalLayer(configCoreOperations)

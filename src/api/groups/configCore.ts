import { functionalLayer } from '../functionalLayer'
import type { Operations } from '../operation'

export const configCoreOperations = {
  updateBankCoreConfigs: { method: 'PUT', path: '/v1/config/core', security: 'none' },
} as const satisfies Operations

export const ConfigNOTUSEDBYFRONTApiFp = functionalLayer(configCoreOperations)

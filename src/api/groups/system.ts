import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { LogEntry } from '../records/system'
import { requestBuilder } from '../requestBuilder'

export const systemOperations = {
  keepAlive: { method: 'GET', path: '/v1/system/keep-alive' },
  logs: { method: 'POST', path: '/v1/system/logs', body: json<LogEntry>() },
} as const satisfies Operations

export const SystemApiRequestBuilder = requestBuilder(systemOperations)
export const SystemApiFp = functionalLayer(systemOperations)

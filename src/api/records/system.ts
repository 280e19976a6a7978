import type { ValueOf } from '@/utils/valueOf'
import type { LogsRequestLevelEnum } from '../enumerations'

export type LogLevel = ValueOf<typeof LogsRequestLevelEnum>

/** `body` is the JSON text of what is logged. */
export type LogEntry = { body: string; level: LogLevel; id: string }

export type KeepAliveReply = { keepAlive: { situation: string; description: string } }

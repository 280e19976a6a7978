import type { LogsRequestLevelEnum, MemberOf } from '../enumerations'

export type LogLevel = MemberOf<typeof LogsRequestLevelEnum>

/** `body` is the JSON text of what is logged. */
export type LogEntry = { body: string; level: LogLevel; id: string }

export type KeepAliveReply = { keepAlive: { situation: string; description: string } }

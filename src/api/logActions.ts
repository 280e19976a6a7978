import { deviceInfo } from '@/platform/deviceInfo'
import { systemOperations } from './groups/system'
import { SEND_LOG } from './logTypes'
import { plainRequest } from './plainRequest'
import type { LogEntry } from './records/system'
import { inBackground, type PlainRequest, type RequestAction } from './requestAction'

function entryId(now = new Date()) {
  // The bank's log reads the 12-hour clock, without AM or PM.
  const time = [now.getHours() % 12 || 12, now.getMinutes(), now.getSeconds()]
  return `${time.map(part => String(part).padStart(2, '0')).join(':')} (${deviceInfo.version}) ${deviceInfo.uniqueId()}`
}

function sendLog(value: unknown, level: LogEntry['level']): RequestAction & { request: PlainRequest } {
  const data: LogEntry = { body: JSON.stringify(value), level, id: entryId() }
  return { type: SEND_LOG.DEFAULT, request: plainRequest(systemOperations.logs, { data }), meta: inBackground }
}

export const sendLogActions = (copy: unknown) => sendLog(copy, 'info')

/** Reports a crash, whatever the log level and whether or not somebody is logged in. */
export const sendLogError = (stack: unknown) => sendLog(stack, 'error')

import { asyncActionType } from './asyncActionType'

export const SEND_LOG = asyncActionType('SEND_LOG')
export const LOG_REQUEST = asyncActionType('LOG_REQUEST')

import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import { requestBuilder } from '../requestBuilder'

export const customOperations = {
  genericIrc: { method: 'POST', path: '/v1/generic-irc', body: json() },
  genericIrcConfirmation: { method: 'POST', path: '/v1/generic-irc/confirm', body: json<ConfirmationAnswer>() },
} as const satisfies Operations

export const CustomApiRequestBuilder = requestBuilder(customOperations)
export const CustomApiFp = functionalLayer(customOperations)

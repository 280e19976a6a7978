import { functionalLayer } from '../functionalLayer'
import { type Operations, optional } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const patrimonyOperations = {
  getIntegratedPosition: {
    method: 'GET',
    path: '/v1/patrimony/integrated-position',
    query: [optional('groups', 'list')],
  },
} as const satisfies Operations

export const PatrimonyApiRequestBuilder = requestBuilder(patrimonyOperations)
export const PatrimonyApiFp = functionalLayer(patrimonyOperations)

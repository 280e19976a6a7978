import { functionalLayer } from '../functionalLayer'
import { type Operations, required } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const welcomeOperations = {
  getWelcome: {
    method: 'GET',
    path: '/v1/users/welcome',
    query: [required('username'), required('channel'), required('coreVersion'), required('deviceId')],
    security: 'none',
  },
} as const satisfies Operations

export const WelcomeApiRequestBuilder = requestBuilder(welcomeOperations)
export const WelcomeApiFp = functionalLayer(welcomeOperations)

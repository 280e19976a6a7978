import { functionalLayer } from '../functionalLayer'
import { type Operations, required } from '../operation'

export const welcomeOperations = {
  getWelcome: {
    method: 'GET',
    path: '/v1/users/welcome',
    query: [required('username'), required('channel'), required('coreVersion'), required('deviceId')],
    security: 'none',
  },
} as const satisfies Operations

export const WelcomeApiFp = functionalLayer(welcomeOperations)

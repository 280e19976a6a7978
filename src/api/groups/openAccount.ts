import { functionalLayer } from '../functionalLayer'
import { json, type Operations, required } from '../operation'
import type { ConfirmCodeBody, OpenAccountRequest } from '../records/openAccount'
import { requestBuilder } from '../requestBuilder'

export const openAccountOperations = {
  getOpenAccountTermsAndFiles: {
    method: 'GET',
    path: '/v1/open-account',
    query: [required('language'), required('coreVersion'), required('channel')],
    security: 'none',
  },
  openAccount: { method: 'POST', path: '/v1/open-account', body: json<OpenAccountRequest>(), security: 'none' },
  getOpenAccountConfirmationCode: {
    method: 'GET',
    path: '/v1/open-account/code',
    query: [
      required('type'),
      required('destination'),
      required('language'),
      required('channel'),
      required('coreVersion'),
    ],
    security: 'none',
  },
  confirmOpenAccountCode: {
    method: 'POST',
    path: '/v1/open-account/code/confirm',
    body: json<ConfirmCodeBody>(),
    security: 'none',
  },
  getOpenAccountRecoverCode: {
    method: 'GET',
    path: '/v1/open-account/code/recover',
    query: [
      required('type'),
      required('destination'),
      required('operationId'),
      required('language'),
      required('channel'),
      required('coreVersion'),
    ],
    security: 'none',
  },
  getOpenAccountConditionsRGPD: {
    method: 'GET',
    path: '/v1/open-account/conditions',
    query: [required('channel'), required('coreVersion')],
    security: 'none',
  },
} as const satisfies Operations

export const OpenAccountApiRequestBuilder = requestBuilder(openAccountOperations)
export const OpenAccountApiFp = functionalLayer(openAccountOperations)

import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { CheckCancelRequest, CheckRequest } from '../records/checks'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ReportBody } from '../records/reports'
import { requestBuilder } from '../requestBuilder'

export const checksOperations = {
  requestChecks: { method: 'POST', path: '/v1/checks/request', body: json<CheckRequest>() },
  cancelChecks: { method: 'DELETE', path: '/v1/checks/request', body: json<CheckCancelRequest>() },
  confirmRequestChecks: { method: 'POST', path: '/v1/checks/request/confirm', body: json<ConfirmationAnswer>() },
  confirmCancelChecks: { method: 'DELETE', path: '/v1/checks/request/confirm', body: json<ConfirmationAnswer>() },
  reportCancelChecks: { method: 'DELETE', path: '/v1/checks/request/{reportId}/report', body: json<ReportBody>() },
  checksDetails: { method: 'GET', path: '/v1/checks/{accountNumber}', query: [required('limit'), optional('offset')] },
  getChecks: { method: 'GET', path: '/v1/checks/{accountNumber}/informations' },
} as const satisfies Operations

export const ChecksApiRequestBuilder = requestBuilder(checksOperations)
export const ChecksApiFp = functionalLayer(checksOperations)

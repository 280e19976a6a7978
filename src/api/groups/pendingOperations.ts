import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ApproveOperationsBody } from '../records/pendingOperations'
import { requestBuilder } from '../requestBuilder'

export const pendingOperationsOperations = {
  getPendingOperations: {
    method: 'GET',
    path: '/v1/operations/pending',
    query: [required('type'), optional('offset'), required('limit')],
  },
  approvePendingBulkOperations: {
    method: 'PUT',
    path: '/v1/operations/pending/bulk',
    body: json<ApproveOperationsBody>(),
  },
  confirmApprovePendingBulkOperations: {
    method: 'PUT',
    path: '/v1/operations/pending/bulk/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getPendingOperationDetails: { method: 'GET', path: '/v1/operations/pending/details/{id}' },
  getPendingOperationsInfo: { method: 'GET', path: '/v1/operations/pending/informations', query: [required('type')] },
  deletePendingOperations: { method: 'DELETE', path: '/v1/operations/pending/single/{id}' },
  confirmDeletePendingOperations: {
    method: 'DELETE',
    path: '/v1/operations/pending/single/{id}/confirm',
    body: json<ConfirmationAnswer>(),
  },
} as const satisfies Operations

export const PendingOperationsApiRequestBuilder = requestBuilder(pendingOperationsOperations)
export const PendingOperationsApiFp = functionalLayer(pendingOperationsOperations)

import { PendingOperationsApiFp, pendingOperationsOperations } from '@/api/groups/pendingOperations'
import { plainRequest } from '@/api/plainRequest'
import type { PendingOperation, PendingOperationDetails } from '@/api/records/pendingOperations'
import type { RequestAction } from '@/api/requestAction'
import { RequiredError } from '@/api/runtime'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import type { PendingOperationType } from '@/utils/businessConstants'
import { normalizer } from './normalizer'
import {
  APPROVE_PENDING_OPERATIONS,
  GET_PENDING_OPERATION_DETAIL,
  GET_PENDING_OPERATIONS,
  GET_PENDING_OPERATIONS_NEXT,
  GET_TOTAL_PENDING_OPERATIONS,
  REJECT_PENDING_OPERATIONS,
} from './types'

type Query = { type: PendingOperationType; limit?: number; offset?: string }

export const getPendingOperations = ({ type, limit, offset }: Query): PageRequestAction<PendingOperation> => ({
  type: (offset ? GET_PENDING_OPERATIONS_NEXT : GET_PENDING_OPERATIONS).DEFAULT,
  request: PendingOperationsApiFp().getPendingOperations(type, limit, offset),
  onSuccess: normalizer.getOperations,
  meta: { page: { offset } },
})

export const getTotalPendingOperations = ({ type }: Pick<Query, 'type'>, meta?: object): RequestAction => ({
  type: GET_TOTAL_PENDING_OPERATIONS.DEFAULT,
  // A plain one is logged with its address, but would go out without what it counts.
  request: type
    ? plainRequest(pendingOperationsOperations.getPendingOperationsInfo, { params: { type } })
    : Promise.reject(new RequiredError('type', 'getPendingOperationsInfo')),
  meta,
})

export const getPendingOperationDetail = (id: string): RequestAction<PendingOperationDetails | undefined> => ({
  type: GET_PENDING_OPERATION_DETAIL.DEFAULT,
  request: plainRequest(pendingOperationsOperations.getPendingOperationDetails, id),
  meta: { id },
})

export const approveOperations = (ids: string[], meta: TransactionRoutes) =>
  transactional({
    type: APPROVE_PENDING_OPERATIONS.DEFAULT,
    request: plainRequest(pendingOperationsOperations.approvePendingBulkOperations, { data: { ids } }),
    meta: { ...meta, ids },
  })

export const rejectOperations = (id: string, meta: TransactionRoutes) =>
  transactional({
    type: REJECT_PENDING_OPERATIONS.DEFAULT,
    request: plainRequest(pendingOperationsOperations.deletePendingOperations, id),
    meta: { ...meta, id },
  })

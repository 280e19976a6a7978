import { asyncActionType } from '@/api/asyncActionType'
import type { ApprovalReply, PendingOperation, RejectionReply } from '@/api/records/pendingOperations'
import type { PagedList } from '@/reducers/pagedList'

// "PEND", because a type that holds "_PENDING" is taken for the start of a request, and is not logged.
export const GET_PENDING_OPERATIONS = asyncActionType('GET_PEND_OPERATIONS')
export const GET_PENDING_OPERATIONS_NEXT = asyncActionType('GET_PEND_OPERATIONS_NEXT')
export const APPROVE_PENDING_OPERATIONS = asyncActionType('APPROVE_PEND_OPERATIONS')
export const REJECT_PENDING_OPERATIONS = asyncActionType('REJECT_PEND_OPERATIONS')
export const GET_TOTAL_PENDING_OPERATIONS = asyncActionType('GET_TOTAL_PEND_OPERATIONS')
export const GET_PENDING_OPERATION_DETAIL = asyncActionType('GET_PEND_OPERATION_DETAIL')

export type PendingOperationsState = PagedList<PendingOperation> & {
  /** As the bank counts them, such as "90+". Empty until it has. */
  total: string
  /** The outcome of the last approval or rejection. */
  status: ApprovalReply | RejectionReply
}

import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { PendingOperation, PendingOperationDetails, PendingOperationsInfo } from '@/api/records/pendingOperations'
import type { Fulfilled } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import {
  APPROVE_PENDING_OPERATIONS,
  GET_PENDING_OPERATION_DETAIL,
  GET_PENDING_OPERATIONS,
  GET_PENDING_OPERATIONS_NEXT,
  GET_TOTAL_PENDING_OPERATIONS,
  type PendingOperationsState,
  REJECT_PENDING_OPERATIONS,
} from './types'

type TotalLoaded = Fulfilled<Partial<PendingOperationsInfo> | undefined>
type DetailLoaded = Fulfilled<PendingOperationDetails | undefined, { id: string }>

const initialState: PendingOperationsState = { ...emptyPagedList(), total: '', status: {} }

const isOutcome = isOutcomeOf<PendingOperationsState['status']>(APPROVE_PENDING_OPERATIONS, REJECT_PENDING_OPERATIONS)

export const pendingOperationsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_TOTAL_PENDING_OPERATIONS.FULFILLED, (state, { payload }: TotalLoaded) => {
      state.total = String(payload?.total ?? '')
    })
    .addCase(GET_PENDING_OPERATION_DETAIL.FULFILLED, ({ entities }, { payload, meta: { id } }: DetailLoaded) => {
      entities[id] = Object.assign({}, entities[id], { details: payload })
    })
    .addCase(clearCustomerData, () => initialState)
    .addMatcher(isPageOf<PendingOperation>(GET_PENDING_OPERATIONS, GET_PENDING_OPERATIONS_NEXT), storePage)
    .addMatcher(isOutcome, (state, { payload = {} }) => {
      state.status = payload
    })
})

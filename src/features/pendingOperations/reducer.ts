import { createReducer } from '@reduxjs/toolkit'
import type { PendingOperation, PendingOperationsInfo } from '@/api/records/pendingOperations'
import type { Fulfilled } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import {
  GET_PENDING_OPERATIONS,
  GET_PENDING_OPERATIONS_NEXT,
  GET_TOTAL_PENDING_OPERATIONS,
  type PendingOperationsState,
} from './types'

type TotalLoaded = Fulfilled<Partial<PendingOperationsInfo> | undefined>

const initialState: PendingOperationsState = { ...emptyPagedList(), total: '' }

export const pendingOperationsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_TOTAL_PENDING_OPERATIONS.FULFILLED, (state, { payload }: TotalLoaded) => {
      state.total = String(payload?.total ?? '')
    })
    .addCase(clearCustomerData, () => initialState)
    .addMatcher(isPageOf<PendingOperation>(GET_PENDING_OPERATIONS, GET_PENDING_OPERATIONS_NEXT), storePage)
})

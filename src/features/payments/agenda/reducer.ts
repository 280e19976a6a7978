import { createReducer } from '@reduxjs/toolkit'
import type { MaturityFilters, PaymentMaturity } from '@/api/records/scheduledPayments'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import {
  clearMaturities,
  GET_FILTERED_SCHEDULE_PAYMENTS,
  GET_SCHEDULED_PAYMENTS_FILTERS,
  GET_SCHEDULED_PAYMENTS_MATURITIES,
  type ScheduledPayments,
} from './types'

export const initialState: ScheduledPayments = {
  clients: [],
  groups: [],
  defaultClient: '',
  defaultGroup: '',
  scheduledPayments: emptyPagedList(),
  searchResults: {},
}

export const scheduledPaymentsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_SCHEDULED_PAYMENTS_FILTERS.FULFILLED, (state, { payload }: Fulfilled<MaturityFilters>) => ({
      ...state,
      ...payload,
    }))
    .addCase(clearMaturities, state => {
      state.scheduledPayments = { ...emptyPagedList(), load: state.scheduledPayments.load }
      state.searchResults = {}
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<PaymentMaturity>(GET_SCHEDULED_PAYMENTS_MATURITIES), (state, action) =>
      storePage(state.scheduledPayments, action),
    )
    .addMatcher(
      isPageOf<PaymentMaturity, { startDate: string }>(GET_FILTERED_SCHEDULE_PAYMENTS),
      ({ searchResults }, action) => {
        const list = searchResults[action.meta.startDate] ?? emptyPagedList()
        storePage(list, action)
        searchResults[action.meta.startDate] = list
      },
    )
})

import { createReducer } from '@reduxjs/toolkit'
import type { PaymentMaturity } from '@/api/records/scheduledPayments'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import {
  clearMaturities,
  GET_FILTERED_SCHEDULE_PAYMENTS,
  GET_SCHEDULED_PAYMENTS_FILTERS,
  GET_SCHEDULED_PAYMENTS_MATURITIES,
  type LoadedFilters,
  type ScheduledPayments,
} from './types'

export const initialState: ScheduledPayments = {
  entities: { clients: {} },
  result: {
    clients: [],
    groups: [],
    defaultClient: '',
    defaultGroup: '',
    scheduledPayments: emptyPagedList(),
    searchResults: {},
  },
}

export const scheduledPaymentsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_SCHEDULED_PAYMENTS_FILTERS.FULFILLED, (state, { payload }: Fulfilled<LoadedFilters>) => {
      state.entities = payload.entities
      Object.assign(state.result, payload.result)
    })
    .addCase(clearMaturities, ({ result }) => {
      result.scheduledPayments = { ...emptyPagedList(), load: result.scheduledPayments.load }
      result.searchResults = {}
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<PaymentMaturity>(GET_SCHEDULED_PAYMENTS_MATURITIES), ({ result }, action) =>
      storePage(result.scheduledPayments, action),
    )
    .addMatcher(
      isPageOf<PaymentMaturity, { startDate: string }>(GET_FILTERED_SCHEDULE_PAYMENTS),
      ({ result: { searchResults } }, action) => {
        const list = searchResults[action.meta.startDate] ?? emptyPagedList()
        storePage(list, action)
        searchResults[action.meta.startDate] = list
      },
    )
})

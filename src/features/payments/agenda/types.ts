import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { MaturityFilters, PaymentMaturity } from '@/api/records/scheduledPayments'
import type { PagedList } from '@/reducers/pagedList'

export const GET_SCHEDULED_PAYMENTS_MATURITIES = asyncActionType('GET_SCHEDULED_PAYMENTS_MATURITIES')
export const GET_FILTERED_SCHEDULE_PAYMENTS = asyncActionType('GET_FILTERED_SCHEDULE_PAYMENTS')
export const GET_SCHEDULED_PAYMENTS_FILTERS = asyncActionType('GET_SCHEDULED_PAYMENTS_FILTERS')

export const clearMaturities = createAction('CLEAR_SCHEDULED_PAYMENTS_MATURITIES')

export type LoadedFilters = {
  entities: { clients: Record<string, MaturityFilters['clients'][number]> }
  result: Omit<MaturityFilters, 'clients'> & { clients: string[] }
}

export type ScheduledPayments = LoadedFilters & {
  result: {
    /** The agenda's list. */
    scheduledPayments: PagedList<PaymentMaturity>
    /** The calendar's lists, by day. */
    searchResults: Record<string, PagedList<PaymentMaturity>>
  }
}

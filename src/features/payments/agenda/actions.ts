import { ScheduledPaymentsApiFp } from '@/api/groups/scheduledPayments'
import type { PaymentMaturity } from '@/api/records/scheduledPayments'
import type { RequestAction } from '@/api/requestAction'
import type { AppThunk } from '@/reducers/hooks'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import { normalizer } from './normalizer'
import {
  GET_FILTERED_SCHEDULE_PAYMENTS,
  GET_SCHEDULED_PAYMENTS_FILTERS,
  GET_SCHEDULED_PAYMENTS_MATURITIES,
  type LoadedFilters,
} from './types'

const api = ScheduledPaymentsApiFp()

export const getScheduledPaymentsFilters = (): RequestAction<LoadedFilters> => ({
  type: GET_SCHEDULED_PAYMENTS_FILTERS.DEFAULT,
  request: api.scheduledPaymentsFilters(),
  onSuccess: normalizer.scheduledPaymentsFilters,
})

type MaturityQuery = {
  limit?: number
  offset?: string
  startDate: string
  endDate: string
  client?: string
  group?: string
  /** For one day of the calendar. */
  filtered?: boolean
}

export const getMaturities = ({
  limit,
  offset,
  startDate,
  endDate,
  client,
  group,
  filtered,
}: MaturityQuery): PageRequestAction<PaymentMaturity> => ({
  type: (filtered ? GET_FILTERED_SCHEDULE_PAYMENTS : GET_SCHEDULED_PAYMENTS_MATURITIES).DEFAULT,
  request: api.scheduledPayments(limit, client, group, offset, startDate, endDate),
  onSuccess: normalizer.scheduledPayments,
  meta: { startDate, page: { offset } },
})

/** The maturities of whichever client the bank names as the default. */
export const getScheduledPayments =
  (query: Omit<MaturityQuery, 'client'>): AppThunk<Promise<unknown>> =>
  async dispatch => {
    const { value } = await dispatch(getScheduledPaymentsFilters())
    return dispatch(getMaturities({ ...query, client: value.result.defaultClient }))
  }

import dayjs from 'dayjs'
import type { MaturityFilters } from '@/api/records/scheduledPayments'
import type { RemoteConfig } from '@/reducers/system'
import { today } from '@/ui/dates/days'
import type { ScheduledPaymentsFilterType } from '@/utils/businessConstants'
import { dayText } from '@/utils/dateUtils'

export type FilterValues = {
  filterType: ScheduledPaymentsFilterType
  client?: string
  group?: string
  startDate: string
  endDate: string
}

/** The default client from today up to the bank's horizon. */
export function defaultFilter(
  { defaultClient, groups }: Pick<MaturityFilters, 'defaultClient' | 'groups'>,
  { amount = 3, unit = 'month' }: RemoteConfig['scheduledPaymentLimit'] = {},
): FilterValues {
  return {
    filterType: 'client',
    client: defaultClient,
    group: groups[0],
    startDate: today(),
    endDate: dayText(dayjs().add(amount, unit)),
  }
}

/** A list is asked for by client or by group, never by both. */
export const queryOf = ({ filterType, client, group, startDate, endDate }: FilterValues) => ({
  ...(filterType === 'client' ? { client } : { group }),
  startDate,
  endDate,
})

import type { MaturityFilters, MaturityPage } from '@/api/records/scheduledPayments'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  scheduledPaymentsFilters: ({
    clients = [],
    groups = [],
    defaultClient = '',
    defaultGroup = '',
  }: Partial<MaturityFilters>): MaturityFilters => ({ clients, groups, defaultClient, defaultGroup }),

  scheduledPayments: ({ scheduledPayments, offset }: MaturityPage) => ({
    ...normalize(scheduledPayments, 'id'),
    offset,
  }),
}

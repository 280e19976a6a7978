import type { MaturityFilters, MaturityPage } from '@/api/records/scheduledPayments'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  scheduledPaymentsFilters: ({
    clients = [],
    groups = [],
    defaultClient = '',
    defaultGroup = '',
  }: Partial<MaturityFilters>): MaturityFilters => {
    // A default that isn't among the clients could be neither asked about nor picked: the first stands in for it.
    const client = clients.find(({ id }) => id === defaultClient) ?? clients[0]
    return { clients, groups, defaultClient: defaultClient && (client?.id ?? ''), defaultGroup }
  },

  scheduledPayments: ({ scheduledPayments, offset }: MaturityPage) => ({
    ...normalize(scheduledPayments, 'id'),
    offset,
  }),
}

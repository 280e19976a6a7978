import type { MaturityFilters, MaturityPage } from '@/api/records/scheduledPayments'
import { normalize } from '@/utils/normalize'
import type { LoadedFilters } from './types'

export const normalizer = {
  scheduledPaymentsFilters: ({
    clients,
    groups = [],
    defaultClient = '',
    defaultGroup = '',
  }: Partial<MaturityFilters>): LoadedFilters => {
    const { entities, result } = normalize(clients, 'id')
    // A default that isn't among the clients could be neither asked about nor picked: the first stands in for it.
    const client = result.includes(defaultClient) ? defaultClient : (result[0] ?? '')
    return {
      entities: { clients: entities },
      result: { clients: result, groups, defaultClient: defaultClient && client, defaultGroup },
    }
  },

  scheduledPayments: ({ scheduledPayments, offset }: MaturityPage) => ({
    ...normalize(scheduledPayments, 'id'),
    offset,
  }),
}

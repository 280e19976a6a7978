import type { MaturityFilters, MaturityPage } from '@/api/records/scheduledPayments'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'

export const normalizer = {
  scheduledPaymentsFilters(reply: MaturityFilters): MaturityFilters {
    const { clients = [], groups = [], defaultClient = '', defaultGroup = '' } = withoutNulls(reply)
    return { clients, groups, defaultClient, defaultGroup }
  },

  scheduledPayments(reply: MaturityPage) {
    const { scheduledPayments, offset } = withoutNulls(reply)
    return { ...normalize(scheduledPayments, 'id'), offset }
  },
}

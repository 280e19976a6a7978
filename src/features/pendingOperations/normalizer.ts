import type { PendingOperationsPage } from '@/api/records/pendingOperations'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  getOperations: ({ pendingOperations, offset }: PendingOperationsPage) => ({
    ...normalize(pendingOperations, 'id'),
    offset,
  }),
}

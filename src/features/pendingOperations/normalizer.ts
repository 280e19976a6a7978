import type { PendingOperationsPage } from '@/api/records/pendingOperations'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  /** An operation without an id can be neither read nor decided. */
  getOperations: ({ pendingOperations, offset }: PendingOperationsPage) => ({
    ...normalize(
      pendingOperations?.filter(each => each?.id),
      'id',
    ),
    offset,
  }),
}

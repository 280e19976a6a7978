import type { IntlShape } from 'react-intl'
import type { PendingType } from '@/api/records/outcome'
import { pendingStatusTypes } from '@/utils/businessConstants'

/** What an operation waits for. The bank may name no reason, or one that is newer than the application. */
export function pendingText(type: PendingType | undefined, intl: IntlShape) {
  const known = Object.values(pendingStatusTypes).find(one => one === type) ?? 'bank'
  return intl.formatMessage({ id: `cardless.status.pending.${known}` })
}

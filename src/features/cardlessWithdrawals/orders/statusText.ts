import type { IntlShape } from 'react-intl'
import type { WithdrawalOrder } from '@/api/records/cardless'
import { withdrawalStatus } from '@/utils/businessConstants'

const known: string[] = [...Object.values(withdrawalStatus), 'expired']

/** A status that is newer than the application shows in the bank's own words. */
export const statusText = ({ status, statusDescription }: WithdrawalOrder, intl: IntlShape) =>
  known.includes(status) ? intl.formatMessage({ id: `cardless.status.${status}` }) : statusDescription || '-'

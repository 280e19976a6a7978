import type { IntlShape } from 'react-intl'
import { labelOf } from '@/i18n/labelOf'

/** Of what each transfer brings. A frequency that is newer than the application has no words of its own. */
export const amountLabel = (frequency: string, intl: IntlShape) =>
  labelOf(intl, 'savings.amount', frequency) ?? intl.formatMessage({ id: 'transfers.amount' })

import type { IntlShape } from 'react-intl'
import { labelOf } from '@/i18n/labelOf'

/** A name that the catalogue lacks is shown as the bank gave it. */
export const categoryLabel = (name: string | undefined, intl: IntlShape) =>
  labelOf(intl, 'movement.categories', name) ?? name ?? '-'

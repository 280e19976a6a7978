import type { IntlShape } from 'react-intl'
import { labelOf } from '@/i18n/labelOf'

/** Some back-ends write a type in capitals. One that the catalogue lacks shows as it came. */
export const movementTypeLabel = (type: string | undefined, intl: IntlShape) =>
  labelOf(intl, 'movements.type', type) ?? labelOf(intl, 'movements.type', type?.toLowerCase()) ?? type

import type { IntlShape } from 'react-intl'
import type { ProfileDetails } from '@/api/records/users'
import { parseDateTimes } from '@/utils/formatters'

export const joinKnown = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

export const formatAddress = ({ address1, address2 }: ProfileDetails) => joinKnown([address1, address2], '\n')

export const formatDay = (date: string | undefined, intl: IntlShape) => parseDateTimes(date, intl).timeOfYear

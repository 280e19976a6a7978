import dayjs from 'dayjs'
import { dayText } from '@/utils/dateUtils'

// The date widgets exchange local days as "YYYY-MM-DD", which compare as texts do.

export const today = () => dayText(dayjs())

/**
 * For showing and sending the day that a form holds, which may have stood open over midnight. It is empty until one is
 * chosen, and then means today.
 */
export const todayAtEarliest = (day: string) => (day > today() ? day : today())

import dayjs from 'dayjs'
import { dayText } from '@/utils/dateUtils'

// The date widgets exchange local days as "YYYY-MM-DD", which compare as texts do.

export const today = () => dayText(dayjs())

/** For the moment of sending: the form in which the day was chosen may have stood open over midnight. */
export const todayAtEarliest = (day: string) => (dayjs().isAfter(day, 'day') ? today() : day)

import dayjs from 'dayjs'
import type { IntlShape } from 'react-intl'
import { dayText, parseDate } from '@/utils/dateUtils'

/** How many months can be looked at. They are numbered from 0, the oldest, to this month. */
export const monthCount = 6
export const startingPeriod = monthCount - 1

export function periodAt(index: number) {
  const start = dayjs()
    .startOf('month')
    .subtract(startingPeriod - index, 'month')
  return { start: dayText(start), end: dayText(start.endOf('month')) }
}

export function monthName(day: string, month: 'long' | 'short', intl: IntlShape) {
  const date = parseDate(day)?.toDate()
  return date ? intl.formatDate(date, { month }).toUpperCase() : day
}

/** The periods between two months that only keep the first and the last in the middle of the strip. */
export const monthHeaders = (intl: IntlShape) =>
  Array.from({ length: monthCount + 2 }, (_, place) => ({
    title: monthName(periodAt(place - 1).end, 'long', intl),
    disabled: place === 0 || place > monthCount,
  }))

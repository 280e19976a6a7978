import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { datePatterns } from './constants'

// Every day here is a day of the device's own calendar, never one cut from a UTC text.

const SUNDAY = 0
const SATURDAY = 6

export const dayText = (date: Dayjs) => date.format(datePatterns.default)

/** What the bank's dates may be. Some replies hold a timestamp for a text. */
export type DateValue = string | number | Date | null | undefined

const MIDNIGHT = /[ T]00:00(:00(\.0+)?)?(Z|[+-]\d\d:?\d\d)?$/

/**
 * `parseInstant`, but a midnight is its own day, wherever the phone is: some banks write a day without a time as
 * "2026-01-15T00:00:00.000Z", which is still the 14th in the Azores.
 */
export const parseDate = (date: DateValue) => parseInstant(typeof date === 'string' ? date.replace(MIDNIGHT, '') : date)

/**
 * For what happens at midnight as at any other time, such as a code's end. All else is read by `parseDate`.
 * Reads a text in any of the `datePatterns`, also without its time or zone; a time alone is one of today.
 * Gives nothing for what names no real date, whatever it is, and never throws. The patterns are not handed to dayjs,
 * whose strict mode refuses every zone but the device's own, and whose lenient mode turns 31 February into March.
 */
export function parseInstant(date: DateValue): Dayjs | undefined {
  if (!date) return undefined
  if (date instanceof Date || typeof date === 'number') return ifValid(dayjs(date))
  if (typeof date !== 'string') return undefined
  const iso = date
    .replace(/^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)?$/, '$1-$2-$3T$4:$5')
    .replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3')
    .replace(/^(\d\d)[/-](\d\d)[/-](\d{4})/, '$3-$2-$1')
    .replace(/^(?=\d\d:\d\d)/, () => `${dayText(dayjs())}T`)
    .replace(' ', 'T')
    .replace(/([+-]\d\d)(\d\d)$/, '$1:$2')
  const day = iso.slice(0, datePatterns.default.length)
  const dayExists = /^\d{4}-/.test(day) && dayText(dayjs(day)) === day
  return dayExists ? ifValid(dayjs(iso)) : undefined
}

const ifValid = (date: Dayjs) => (date.isValid() ? date : undefined)

export const startOfDate = (date: ConfigType) => dayjs(date).startOf('day')

export const isStartOfDay = (date: ConfigType) => startOfDate(date).isSame(date)

/** Counts calendar days, so that a change of the clocks makes none shorter. */
export const dayCount = (date: Dayjs) => Date.UTC(date.year(), date.month(), date.date()) / 86_400_000

export function getDateDifferences(date: ConfigType) {
  const now = dayjs()
  const fromToday = dayCount(dayjs(date)) - dayCount(now)
  const weekday = now.day() + fromToday
  const isSameDay = fromToday === 0
  const isYesterday = fromToday === -1
  return { isSameDay, isYesterday, isThisWeek: !isSameDay && !isYesterday && weekday >= SUNDAY && weekday <= SATURDAY }
}

/** Whether the date lies within today. */
export const isSameDay = (date: ConfigType) => getDateDifferences(date).isSameDay

export const isYesterday = (date: ConfigType) => getDateDifferences(date).isYesterday

/** Whether the date lies in the current week, from Sunday on, and is neither today nor yesterday. */
export const isThisWeek = (date: ConfigType) => getDateDifferences(date).isThisWeek

function daysBetween(first: Dayjs, last: Dayjs) {
  const days: Dayjs[] = []
  for (let day = first; day.isBefore(last.endOf('day')); day = day.add(1, 'day')) days.push(day)
  return days
}

/** Every day from `start` to `end`, both included. */
export const getPeriod = (start: string, end: string) => daysBetween(dayjs(start), dayjs(end)).map(dayText)

/** Calendar months from the month of `b` to that of `a`; an absent date is now. */
export const getMonthDiff = (a?: ConfigType, b?: ConfigType) => monthCount(dayjs(a)) - monthCount(dayjs(b))

const monthCount = (date: Dayjs) => date.year() * 12 + date.month()

/** The Saturdays and Sundays of the date's month, and those of its neighbours that a month grid may show. */
export function getWeekends(date: ConfigType) {
  const first = dayjs(date).startOf('month')
  return daysBetween(first.subtract(6, 'day'), first.add(1, 'month').date(7))
    .filter(day => day.day() === SATURDAY || day.day() === SUNDAY)
    .map(dayText)
}

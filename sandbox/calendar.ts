import type { State } from './state.ts'

// A day is a text, "YYYY-MM-DD", of this machine's calendar. Such texts compare as their days do.

export const DAY = /^\d{4}-\d\d-\d\d$/

export const dayOf = (time: number | Date) => new Date(time).toLocaleDateString('sv')

/** The bank's clock, which a test may move on. */
export const now = (state: State) => Date.now() + state.clockAhead

export const today = (state: State) => dayOf(now(state))

export const addDays = (day: string, count: number) =>
  new Date(Date.parse(day) + count * 86_400_000).toISOString().slice(0, 10)

export const daysBetween = (first: string, last: string) => (Date.parse(last) - Date.parse(first)) / 86_400_000

/** The same day of another month, or that month's last. */
export function addMonths(day: string, count: number) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number)
  const last = new Date(Date.UTC(year, month + count, 0))
  last.setUTCDate(Math.min(date, last.getUTCDate()))
  return last.toISOString().slice(0, 10)
}

/** The working days on which something monthly is due, from the first day up to, and without, the last. */
export function monthlyDays(date: number, first: string, last: string) {
  const month = addMonths(`${first.slice(0, 8)}01`, -1)
  return Array.from({ length: daysBetween(month, last) / 28 + 1 }, (_, index) =>
    nextWorkday(addDays(addMonths(month, index), date - 1)),
  ).filter(day => first <= day && day < last)
}

/** The day itself, or the Monday after a Saturday or a Sunday. */
export function nextWorkday(day: string): string {
  return new Date(day).getUTCDay() % 6 === 0 ? nextWorkday(addDays(day, 1)) : day
}

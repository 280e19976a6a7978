import { today } from './days'

export type Period = { id: string; description: string }

/**
 * Once on `startDate`, or again and again from then to `endDate`. A form, which may stand open over midnight, leaves
 * `startDate` empty for today.
 */
export type Schedule = { periodId: string; periodicity: string; startDate: string; endDate?: string }

/** The period of a single execution. */
export const UNIQUE = 'unique'

/** Once, today. */
export const defaultSchedule = (): Schedule => ({ periodId: UNIQUE, periodicity: '', startDate: '' })

/** With its days, for showing and sending. What runs once can't have missed its day. */
export function asOfToday(schedule: Schedule): Schedule {
  const { startDate, endDate } = schedule
  return !startDate || (!endDate && startDate < today()) ? { ...schedule, startDate: today() } : schedule
}

import { today } from './days'

export type Period = { id: string; description: string }

/** Once on `startDate`, or again and again from then to `endDate`. */
export type Schedule = { periodId: string; periodicity: string; startDate: string; endDate?: string }

/** The period of a single execution. */
export const UNIQUE = 'unique'

/** Once, today. */
export const defaultSchedule = (): Schedule => ({ periodId: UNIQUE, periodicity: '', startDate: today() })

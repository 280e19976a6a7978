import dayjs, { type Dayjs } from 'dayjs'
import type { SavingFrequency } from '@/api/records/savings'
import { dayCount, dayText, getMonthDiff, parseDate, startOfDate } from '@/utils/dateUtils'

// Days are those of the device's calendar, and weekdays count from Sunday, which is 0.

type Day = string | Dayjs

export type TransferPlan = {
  /** Of every transfer but the last. */
  transferAmount: number
  lastTransferAmount: number
  numberOfTransfers: number
  firstTransferDate: string
  dailyAmount: number
  objectiveDate: string
}

/** The allowed ones are there only under a restriction, in the order in which they come from tomorrow on. */
export type DisabledDates = {
  disabledDays: number[]
  disabledWeekdays: number[]
  allowedDays?: number[]
  allowedWeekdays?: number[]
}

const toCents = (amount: number) => Math.round(amount * 100)

export const roundAmount = (value: number) => toCents(value) / 100

const startOfToday = () => dayjs().startOf('day')

const range = (first: number, length: number) => Array.from({ length }, (_, index) => first + index)

const daysBetween = (first: Day, last: Day) => dayCount(dayjs(last)) - dayCount(dayjs(first))

export const isWorkday = (date: Day) => ![0, 6].includes(dayjs(date).day())

/** That day of the date's month or, where the month is too short for it, the first of the next. */
export const withDayOfMonth = (date: Dayjs, day: number) => date.date(Math.min(day, date.daysInMonth() + 1))

/** Five workdays are a week, also from a Saturday or a Sunday. Holidays play no part. */
export function addWorkdays(date: Day, count: number) {
  let day = dayjs(date).add(Math.trunc(count / 5), 'week')
  for (let rest = Math.abs(count % 5); rest > 0; ) {
    day = day.add(Math.sign(count), 'day')
    if (isWorkday(day)) rest -= 1
  }
  return day
}

/** The first day counts whichever it is. */
function countWorkdays(first: Dayjs, final: Dayjs) {
  const days = daysBetween(first, final)
  if (days < 0) return 0
  const rest = range(1, days % 7).filter(offset => isWorkday(first.add(offset, 'day')))
  return 1 + 5 * Math.floor(days / 7) + rest.length
}

const countWeeklyTransfers = (first: Dayjs, final: Dayjs) => Math.floor(daysBetween(first, final) / 7) + 1

/** Measured backwards from the day after the final one. */
function countMonthlyTransfers(first: Dayjs, final: Dayjs) {
  const end = final.add(1, 'day')
  const anchor = Math.min(end.date(), first.daysInMonth())
  return getMonthDiff(end, first) + (first.date() < anchor ? 1 : 0)
}

/** A rhythm that the bank tells and we don't know is planned by months. */
const periodOf = (frequency: SavingFrequency) => (frequency === 'weekly' ? 'week' : 'month')

const counts = { week: countWeeklyTransfers, month: countMonthlyTransfers }

export function getNumberOfTransfers(frequency: SavingFrequency, firstDate: Day, finalDate: Day) {
  const count = frequency === 'daily' ? countWorkdays : counts[periodOf(frequency)]
  return Math.max(1, count(dayjs(firstDate), dayjs(finalDate)))
}

/** `date` lies at most one period in the past. */
export function getFirstTransferDate(frequency: SavingFrequency, date: Day) {
  if (frequency === 'daily') return addWorkdays(startOfToday(), 1)
  return dayjs(date).add(dayjs(date).isAfter(startOfToday()) ? 0 : 1, periodOf(frequency))
}

export const getFinalTransferDate = (frequency: SavingFrequency, firstDate: Day, numberOfTransfers: number) =>
  frequency === 'daily'
    ? addWorkdays(firstDate, numberOfTransfers - 1)
    : dayjs(firstDate).add(numberOfTransfers - 1, periodOf(frequency))

/** The objective may be written in any of the bank's ways. One that is not ahead leaves one day. */
export function getDailyAmount(objectiveDate: Day, amount: number) {
  const objective = parseDate(dayjs.isDayjs(objectiveDate) ? dayText(objectiveDate) : objectiveDate)
  return roundAmount(amount / Math.max(1, objective ? daysBetween(dayjs(), objective) : 1))
}

/** The days on which a plan can't start, because they don't come again before its final date. */
export function getDisabledDates(frequency: SavingFrequency, finalDate: Day): DisabledDates {
  const none = { disabledDays: [], disabledWeekdays: [] }
  const daysLeft = daysBetween(dayjs(), finalDate)
  const isRestricted = (frequency === 'weekly' && daysLeft < 7) || (frequency === 'monthly' && daysLeft < 31)
  if (!isRestricted) return none

  const coming = range(1, daysLeft).map(offset => startOfToday().add(offset, 'day'))
  if (frequency === 'weekly') {
    const allowedWeekdays: number[] = coming.map(day => day.day())
    const disabledWeekdays = range(0, 7).filter(weekday => !allowedWeekdays.includes(weekday))
    return { ...none, allowedDays: [], allowedWeekdays, disabledWeekdays }
  }
  const allowedDays = coming.map(day => day.date())
  return {
    ...none,
    allowedWeekdays: [],
    allowedDays,
    disabledDays: range(1, 31).filter(day => !allowedDays.includes(day)),
  }
}

/** A plan that can't start on its day starts tomorrow. */
function adjustStartDate({ disabledDays, disabledWeekdays }: DisabledDates, start: Dayjs) {
  const isDisabled = disabledDays.includes(start.date()) || disabledWeekdays.includes(start.day())
  return isDisabled ? startOfToday().add(1, 'day') : start
}

/** Transfers are of whole amounts, rounded up, so fewer of them may do than there are periods. */
const fitNumberOfTransfers = (remaining: number, periods: number) =>
  Math.ceil(remaining / Math.ceil(remaining / periods))

type Schedule = { transferAmount: number; numberOfTransfers: number; first: Dayjs; objective: Dayjs }

const planOf = (
  remaining: number,
  { transferAmount, numberOfTransfers, first, objective }: Schedule,
): TransferPlan => ({
  transferAmount,
  lastTransferAmount: roundAmount(remaining - transferAmount * (numberOfTransfers - 1)),
  numberOfTransfers,
  firstTransferDate: dayText(first),
  dailyAmount: getDailyAmount(objective, remaining),
  objectiveDate: dayText(objective),
})

export function getTransferPlanFromFinalDate(
  frequency: SavingFrequency,
  goalAmount: number,
  savedAmount = 0,
  startDate: Day,
  objectiveDate: Day,
): TransferPlan & DisabledDates {
  const remaining = roundAmount(goalAmount - savedAmount)
  const objective = dayjs(objectiveDate)
  const disabled = getDisabledDates(frequency, objective)
  const first = getFirstTransferDate(frequency, adjustStartDate(disabled, startOfDate(startDate)))
  const numberOfTransfers = fitNumberOfTransfers(remaining, getNumberOfTransfers(frequency, first, objective))
  const transferAmount = Math.ceil(remaining / numberOfTransfers)
  return { ...planOf(remaining, { transferAmount, numberOfTransfers, first, objective }), ...disabled }
}

export function getTransferPlanFromAmount(
  frequency: SavingFrequency,
  goalAmount: number,
  savedAmount = 0,
  startDate: Day,
  transferAmount: number,
  dayOfMonth?: number,
): TransferPlan {
  const remaining = roundAmount(goalAmount - savedAmount)
  const numberOfTransfers = Math.ceil(toCents(remaining) / toCents(transferAmount))
  const first = getFirstTransferDate(frequency, startOfDate(startDate))
  const final = getFinalTransferDate(frequency, first, numberOfTransfers)
  const objective = dayOfMonth ? withDayOfMonth(final, dayOfMonth) : final
  return planOf(remaining, { transferAmount, numberOfTransfers, first, objective })
}

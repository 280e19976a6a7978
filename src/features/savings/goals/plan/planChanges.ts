import dayjs, { type Dayjs } from 'dayjs'
import type { GoalSavingDetails, SavingFrequency } from '@/api/records/savings'
import { today } from '@/ui/dates/days'
import { dayText, parseDate } from '@/utils/dateUtils'
import type { PlanValues, SubmittedPlan } from '../params'
import {
  getDailyAmount,
  getDisabledDates,
  getTransferPlanFromAmount,
  getTransferPlanFromFinalDate,
  roundAmount,
  withDayOfMonth,
} from './savingsPlanCalculator'

/** The goal, and what it holds when the plan starts. */
export type Target = { amount: number; saved: number }

const noneDisabled = { disabledDays: [], disabledWeekdays: [] }

const selecting = (date: Dayjs) => ({ selectedDay: date.date(), selectedWeekday: date.day() })

/** Ten monthly transfers, from the first of next month on. */
export function proposedPlan({ amount, saved }: Target): PlanValues {
  const remaining = roundAmount(amount - saved)
  const transferAmount = Math.max(1, Math.round(remaining > 10 ? remaining / 10 : remaining))
  return {
    ...getTransferPlanFromAmount('monthly', amount, saved, dayjs().date(1), transferAmount),
    ...noneDisabled,
    transferFrequency: 'monthly',
    transferFocus: 'amount',
    selectedDay: 1,
    selectedWeekday: 1,
    sendData: true,
  }
}

/** A goal's own plan, while its final date is ahead and the goal stays at its amount. */
export function existingPlan(goal: GoalSavingDetails, amount: number): PlanValues | undefined {
  const { recurringFrequency, recurringValue, objectiveDate = '', nextTransferDate = '' } = goal
  const objective = parseDate(objectiveDate)
  if (amount !== goal.total || !recurringFrequency || !recurringValue) return undefined
  if (!objective?.isAfter(dayjs(), 'day')) return undefined
  return {
    ...getDisabledDates(recurringFrequency, objective),
    ...selecting(parseDate(nextTransferDate) ?? objective),
    transferFrequency: recurringFrequency,
    transferFocus: 'date',
    transferAmount: recurringValue,
    objectiveDate: dayText(objective),
    dailyAmount: getDailyAmount(objectiveDate, goal.total - goal.currentAmount),
    sendData: false,
  }
}

/** The chosen day in this week or month. The calculator moves one that has passed. */
const getTransferDate = ({ transferFrequency, selectedDay, selectedWeekday }: PlanValues) =>
  transferFrequency === 'weekly' ? dayjs().day(selectedWeekday) : withDayOfMonth(dayjs(), selectedDay)

/** What each choice on the plan step makes of the present plan. */
export function planChanges(present: PlanValues, { amount, saved }: Target) {
  function replan(change: Partial<PlanValues>, dayOfMonth?: number): PlanValues {
    const values = { ...present, ...change }
    const basis = [values.transferFrequency, amount, saved, getTransferDate(values)] as const
    const plan =
      values.transferFocus === 'amount'
        ? { ...getTransferPlanFromAmount(...basis, values.transferAmount, dayOfMonth), ...noneDisabled }
        : getTransferPlanFromFinalDate(...basis, values.objectiveDate)
    const selected = selecting(dayjs(plan.firstTransferDate))
    // A month that lacks the chosen day moves the first transfer, not the choice.
    const keepsDay = values.transferFrequency === 'monthly' && !plan.disabledDays.includes(values.selectedDay)
    const selectedDay = keepsDay ? values.selectedDay : selected.selectedDay
    return { ...values, ...plan, ...selected, selectedDay, sendData: true }
  }

  return {
    frequency: (transferFrequency: SavingFrequency) => replan({ transferFrequency }),
    weekday: (selectedWeekday: number) => replan({ selectedWeekday }),
    day: (selectedDay: number) => ({
      ...replan({ selectedDay }, selectedDay),
      selectedWeekday: withDayOfMonth(dayjs(), selectedDay).day(),
    }),
    amount: (transferAmount: number) =>
      replan(
        { transferAmount, transferFocus: 'amount' },
        present.transferFrequency === 'monthly' ? present.selectedDay : undefined,
      ),
    date: (objectiveDate: string) => replan({ objectiveDate, transferFocus: 'date' }),
  }
}

/**
 * What a plan has become over midnight: its choices stay, and the rest follows anew. Nothing follows from a final date
 * that has passed. Then, as before any choice, the plan is the goal's `own` or a proposed one.
 */
export function planAsOfToday(plan: PlanValues | undefined, target: Target, own = proposedPlan(target)): PlanValues {
  if (!plan) return own
  const { firstTransferDate = '', transferFocus, objectiveDate, transferAmount } = plan
  if (firstTransferDate > today()) return plan
  const changes = planChanges(plan, target)
  if (transferFocus === 'amount') return changes.amount(transferAmount)
  return objectiveDate > today() ? changes.date(objectiveDate) : own
}

export const submittedPlan = (values: PlanValues): SubmittedPlan => ({
  ...values,
  transferDay: values.selectedDay,
  transferMonth: dayjs().month() + 1,
})

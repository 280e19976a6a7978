import dayjs from 'dayjs'
import { getSavingsDetails } from '@/mocks/replies/savings'
import { travelTo } from '@/mocks/travelTo'
import { dayText } from '@/utils/dateUtils'
import { existingPlan, planAsOfToday, planChanges, proposedPlan } from './planChanges'
import {
  addWorkdays,
  getDailyAmount,
  getDisabledDates,
  getNumberOfTransfers,
  getTransferPlanFromAmount,
  getTransferPlanFromFinalDate,
  roundAmount,
} from './savingsPlanCalculator'

function itIs(day: string, zone = 'Europe/Lisbon') {
  travelTo(zone)
  jest.setSystemTime(new Date(`${day}T15:30`))
}

// In Santiago the clocks jump at midnight, and on Lord Howe by half an hour.
describe.each(['Europe/Lisbon', 'America/Santiago', 'Australia/Lord_Howe'])('in %s', zone => {
  beforeEach(() => itIs('2020-12-15', zone))

  test('the clocks change', () => {
    expect(dayjs('2021-01-01').utcOffset()).not.toBe(dayjs('2021-07-01').utcOffset())
    expect(new Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(zone)
  })

  // biome-ignore format: a table
  test.each([
    [() => getTransferPlanFromFinalDate('monthly', 1000, undefined, '2021-01-01', '2021-12-01'), 12, 84, 76, '2021-01-01', '2021-12-01', 2.85],
    [() => getTransferPlanFromAmount('monthly', 1000, undefined, '2020-12-01', 100), 10, 100, 100, '2021-01-01', '2021-10-01', 3.45],
    [() => getTransferPlanFromAmount('monthly', 1000, 0, '2020-12-01', 150), 7, 150, 100, '2021-01-01', '2021-07-01', 5.05],
    [() => getTransferPlanFromFinalDate('daily', 1000, 200, '2020-12-16', '2020-12-31'), 12, 67, 63, '2020-12-16', '2020-12-31', 50],
    [() => getTransferPlanFromAmount('weekly', 100, 66.4, '2020-12-14', 10), 4, 10, 3.6, '2020-12-21', '2021-01-11', 1.24],
    [() => getTransferPlanFromAmount('monthly', 400, 0, '2020-12-31', 100, 31), 4, 100, 100, '2020-12-31', '2021-03-31', 3.77],
    [() => getTransferPlanFromAmount('monthly', 500, 0, '2020-12-31', 100, 31), 5, 100, 100, '2020-12-31', '2021-05-01', 3.65],
    [() => getTransferPlanFromFinalDate('monthly', 90, 0, '2020-12-10', '2020-12-22'), 1, 90, 90, '2020-12-16', '2020-12-22', 12.86],
  ])('plan %#', (plan, numberOfTransfers, transferAmount, lastTransferAmount, firstTransferDate, objectiveDate, dailyAmount) => {
    expect(plan()).toMatchObject({ numberOfTransfers, transferAmount, lastTransferAmount, firstTransferDate, objectiveDate, dailyAmount })
  })

  test.each(['2021-03-27', '2021-04-03', '2021-09-05', '2021-10-02', '2021-10-30'])(
    'on %s days are counted whole',
    day => {
      itIs(day, zone)
      const inTwoWeeks = dayText(dayjs().add(14, 'day'))
      expect(getDailyAmount(inTwoWeeks, 140)).toBe(10)
      expect(getNumberOfTransfers('weekly', day, inTwoWeeks)).toBe(3)
      expect(getDisabledDates('monthly', inTwoWeeks).allowedDays).toHaveLength(14)
    },
  )

  test.each(['daily', 'weekly', 'monthly'] as const)('%s transfers add up to what is to be saved', frequency => {
    for (const saved of [0, 0.1, 66.4, 333.33, 999.75]) {
      for (const days of [1, 9, 45, 113, 400]) {
        const plans = [
          getTransferPlanFromFinalDate(frequency, 1000, saved, '2020-12-14', dayjs().add(days, 'day')),
          getTransferPlanFromAmount(frequency, 1000, saved, '2020-12-14', days),
        ]
        for (const { transferAmount, numberOfTransfers, lastTransferAmount: last, ...dates } of plans) {
          expect(roundAmount(saved + transferAmount * (numberOfTransfers - 1) + last)).toBe(1000)
          expect(last > 0 && last <= transferAmount && last === roundAmount(last)).toBe(true)
          expect(dates.firstTransferDate <= dates.objectiveDate).toBe(true)
        }
      }
    }
  })
})

test.each([
  ['2020-12-17', 3, '2020-12-22'],
  ['2020-12-19', 1, '2020-12-21'],
  ['2020-12-19', 5, '2020-12-26'],
  ['2020-12-21', -1, '2020-12-18'],
  ['2020-12-21', -7, '2020-12-10'],
])('%s and %i workdays is %s', (date, count, day) => expect(dayText(addWorkdays(date, count))).toBe(day))

test.each([
  ['daily', '2020-12-14', '2020-12-19', 5],
  ['daily', '2020-12-14', '2020-12-21', 6],
  ['weekly', '2020-12-14', '2020-12-20', 1],
  ['weekly', '2020-12-14', '2020-12-01', 1],
  ['monthly', '2021-01-15', '2021-02-14', 1],
  ['monthly', '2021-01-31', '2021-02-28', 2],
  ['monthly', '2021-01-31', '2021-04-30', 4],
  ['monthly', '2021-09-30', '2022-10-30', 13],
] as const)('%s from %s to %s gives %i transfers', (frequency, first, final, count) => {
  expect(getNumberOfTransfers(frequency, first, final)).toBe(count)
})

test('an unknown rhythm is planned by months, and closes no day', () => {
  itIs('2020-12-15')
  const frequency = JSON.parse('"quarterly"')
  expect(getTransferPlanFromFinalDate(frequency, 1000, 0, '2021-01-01', '2021-12-01').numberOfTransfers).toBe(12)
  expect(getDisabledDates(frequency, '2020-12-20').disabledDays).toEqual([])
})

describe('the plan step', () => {
  const target = { amount: 1000, saved: 0 }
  beforeEach(() => itIs('2021-06-15'))

  test.each([
    [1000, 200, 80, 10],
    [15, 0, 2, 8],
    [10, 0, 10, 1],
    [100, 99.75, 1, 1],
  ])('proposes for %d, of which %d are saved, %d a month', (amount, saved, transferAmount, numberOfTransfers) => {
    expect(proposedPlan({ amount, saved })).toMatchObject({
      transferAmount,
      numberOfTransfers,
      firstTransferDate: '2021-07-01',
    })
  })

  test('closes the weekdays beyond a near final date until the amount is fixed again', () => {
    const weekly = planChanges(proposedPlan(target), target).frequency('weekly')
    expect(weekly).toMatchObject({ firstTransferDate: '2021-06-21', selectedDay: 21, transferAmount: 100 })
    const near = planChanges(weekly, target).date('2021-06-18')
    expect(near).toMatchObject({ disabledWeekdays: [0, 1, 2, 6], selectedWeekday: 3, transferAmount: 1000 })
    expect(planChanges(near, target).amount(300)).toMatchObject({ disabledWeekdays: [], objectiveDate: '2021-07-07' })
  })

  test('keeps a day that this month lacks, whatever is changed next, and starts on the first of the next', () => {
    const chosen = planChanges(proposedPlan(target), target).day(31)
    const changes = planChanges(chosen, target)
    for (const plan of [chosen, changes.amount(150), changes.date('2022-03-01')]) {
      expect(plan).toMatchObject({ selectedDay: 31, firstTransferDate: '2021-07-01' })
    }
    expect(changes.date('2021-07-05')).toMatchObject({ selectedDay: 1, firstTransferDate: '2021-07-01' })
  })

  test('keeps its choices over midnight, but no final date that has passed', () => {
    const daily = planChanges(proposedPlan(target), target).frequency('daily')
    const [byAmount, byDate] = [planChanges(daily, target).amount(125), planChanges(daily, target).date('2021-06-17')]
    itIs('2021-06-16')
    expect(planAsOfToday(byAmount, target)).toMatchObject({ firstTransferDate: '2021-06-17', transferAmount: 125 })
    expect(planAsOfToday(byDate, target)).toMatchObject({ transferAmount: 1000, objectiveDate: '2021-06-17' })
    itIs('2021-06-17')
    expect(planAsOfToday(byDate, target)).toEqual(proposedPlan(target))
  })

  test("starts from a goal's own plan only while its final date is ahead", () => {
    const goal = { ...getSavingsDetails(2), nextTransferDate: '2021-07-05' }
    const planUntil = (objectiveDate: string) => existingPlan({ ...goal, objectiveDate }, goal.total)
    expect(planUntil('2021-06-15')).toBeUndefined()
    expect(planUntil('2022-02-07')).toMatchObject({ selectedDay: 5, sendData: false })
  })
})

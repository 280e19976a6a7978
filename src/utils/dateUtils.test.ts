import { travelTo } from '@/mocks/travelTo'
import {
  getDateDifferences,
  getMonthDiff,
  getPeriod,
  getWeekends,
  isStartOfDay,
  parseDate,
  parseInstant,
} from './dateUtils'

// Thursday, 30 July 2020, just after local midnight.
beforeEach(() => jest.setSystemTime(new Date(2020, 6, 30, 0, 10)))

test.each([
  ['202007281530', new Date(2020, 6, 28, 15, 30)],
  ['20200728', new Date(2020, 6, 28)],
  ['2020-07-28', new Date(2020, 6, 28)],
  ['03/07/2020', new Date(2020, 6, 3)],
  ['2020-07-28T15:30:00', new Date(2020, 6, 28, 15, 30)],
  ['2020-07-28T15:30:00+05:30', new Date(Date.UTC(2020, 6, 28, 10))],
  ['2020-07-28T23:30:00-0100', new Date(Date.UTC(2020, 6, 29, 0, 30))],
  ['2020-07-28T15:30:00.000Z', new Date(Date.UTC(2020, 6, 28, 15, 30))],
  ['15:30:00+01:00', new Date(Date.UTC(2020, 6, 30, 14, 30))],
  ['31/02/2020', undefined],
  ['2020-07-28 at noon', undefined],
  ['12', undefined],
  [null, undefined],
  [Date.UTC(2020, 6, 28, 10), new Date(Date.UTC(2020, 6, 28, 10))],
  [Number.NaN, undefined],
  [JSON.parse('[2020, 7, 28]'), undefined],
  [JSON.parse('{ "year": 2020 }'), undefined],
])('%j is read as %s', (text, date) => expect(parseDate(text)?.toDate()).toEqual(date))

test.each([
  ['2021-01-15T00:00:00.000Z', '2021-01-15', '2021-01-14'],
  ['2021-01-15T00:00:00+0100', '2021-01-15', '2021-01-14'],
  ['15/01/2021 00:00+01:00', '2021-01-15', '2021-01-14'],
  ['2021-01-15T00:00:01Z', '2021-01-14', '2021-01-14'],
])('in the Azores %s is read as the day %s, and as a moment of %s', (text, day, dayOfMoment) => {
  travelTo('Atlantic/Azores')
  expect([parseDate, parseInstant].map(read => read(text)?.format('YYYY-MM-DD'))).toEqual([day, dayOfMoment])
})

test.each([
  { name: 'late today', date: new Date(2020, 6, 30, 23, 59), is: ['isSameDay'] },
  { name: 'minutes ago, before midnight', date: new Date(2020, 6, 29, 23, 59), is: ['isYesterday'] },
  { name: 'the Sunday that opens the week', date: new Date(2020, 6, 26), is: ['isThisWeek'] },
  { name: 'the Saturday that closes it', date: new Date(2020, 7, 1, 23, 59), is: ['isThisWeek'] },
  { name: 'the Saturday before', date: new Date(2020, 6, 25, 23, 59), is: [] },
  { name: 'the Sunday after', date: new Date(2020, 7, 2), is: [] },
])('$name is $is', ({ date, is }) => {
  expect(Object.entries(getDateDifferences(date)).flatMap(([name, holds]) => (holds ? [name] : []))).toEqual(is)
})

test('only midnight itself is the start of a day', () => {
  expect([new Date(2020, 6, 3), new Date(2020, 6, 3, 0, 0, 0, 1)].map(isStartOfDay)).toEqual([true, false])
})

test.each([
  ['2020-02-27', '2020-03-01', ['2020-02-27', '2020-02-28', '2020-02-29', '2020-03-01']],
  ['2020-03-29', '2020-03-29', ['2020-03-29']],
  ['2020-03-02', '2020-03-01', []],
])('the period from %s to %s', (start, end, days) => expect(getPeriod(start, end)).toEqual(days))

test('months are counted by the calendar, not by their length', () => {
  expect(getMonthDiff('2021-01-01', '2020-12-31')).toBe(1)
  expect(getMonthDiff('2020-05-31')).toBe(-2)
})

test('weekends reach from six days before the month to the seventh of the next', () => {
  const weekends = getWeekends('2021-01-31')
  expect([weekends[0], weekends.at(-1), weekends.length]).toEqual(['2020-12-26', '2021-02-07', 14])
  expect(getWeekends('2020-11-15')[0]).toBe('2020-10-31')
})

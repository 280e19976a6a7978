import { conditionsOf, endForStart, initialFilter } from './filterValues'

test.each([
  ['12.5', 12.5],
  ['12,5', 12.5],
  ['1 250,00', 1250],
  ['1.250,75', 1250.75],
  ['1,250.75', 1250.75],
  ['0', 0],
  ['', undefined],
  ['abc', undefined],
])('the amount "%s" gives the bound %s', (minAmount, bound) =>
  expect(conditionsOf({ ...initialFilter, minAmount }).minAmount).toBe(bound),
)

test('a filter that is applied as it opens asks for the search period up to today, and nothing else', () => {
  jest.setSystemTime(new Date(2026, 3, 1, 0, 30))
  expect(conditionsOf(initialFilter, 90)).toEqual({ initialDate: '2026-01-01', finalDate: '2026-04-01' })
})

test('without a search period it asks for no dates but those that are picked', () => {
  const { initialDate, finalDate } = conditionsOf({ ...initialFilter, startDate: '2026-03-02' })
  expect(conditionsOf(initialFilter)).toEqual({})
  expect([initialDate, finalDate]).toEqual(['2026-03-02', undefined])
})

test.each([
  ['2026-03-02', '2026-06-30', 90, '2026-05-31'],
  ['2026-04-01', '2026-06-30', 90, '2026-06-30'],
  ['2020-01-01', '2026-06-30', undefined, '2026-06-30'],
])('a start on %s before the end %s, within %s days, ends on %s', (start, end, period, moved) =>
  expect(endForStart(start, end, period)).toBe(moved),
)

import { fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { errorResponse, type SentRequest } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import * as samples from '@/mocks/replies/paymentSchedule'
import { loggedIn } from '@/mocks/samples'
import { today } from '@/ui/dates/days'
import { dayText } from '@/utils/dateUtils'
import { getScheduledPayments } from './actions'
import { defaultFilter } from './filterValues'
import { ScheduledPaymentRouter } from './ScheduledPayments'

const filters = samples.getScheduledPaymentsFilters
const client = filters.defaultClient
const [monday, tuesday] = [8, 9].map(day => dayText(dayjs().day(day)))
const period = { limit: '20', startDate: today(), endDate: dayText(dayjs().add(3, 'month')) }

const due = (id: string, fields?: object) => ({
  ...samples.getScheduledPayments.scheduledPayments[0],
  ...{ id, date: `${monday}T12:00:00`, ...fields },
})
const page = (ids: string[], offset = '') => ({ scheduledPayments: ids.map(id => due(id)), offset })

async function open(list: (query: SentRequest['query']) => unknown, filtersReply: object = filters) {
  const { sent } = await renderScreens(ScheduledPaymentRouter, {
    state: loggedIn(),
    replies: {
      'GET scheduled-payments/filters': filtersReply,
      'GET scheduled-payments': ({ query }: SentRequest) => list(query),
    },
  })
  await settle()
  return () => sent.filter(({ route }) => route === 'GET scheduled-payments').map(({ query }) => query)
}

const rows = () => screen.queryAllByTestId(/^maturity-/).map(row => row.props.testID.split('-')[1])

async function pressNamed(name: string) {
  await fireEvent.press(screen.getByLabelText(name))
  await settle()
}

test('the agenda loads once, and is paged to its end with each row once', async () => {
  const asked = await open(({ offset }) => (offset ? page(['b', 'c']) : page(['a', 'b'], 'next')))
  for (const _ of [1, 2]) {
    await fireEvent(screen.getByTestId('agenda'), 'endReached')
    await settle()
  }
  expect(rows()).toEqual(['a', 'b', 'c'])
  expect(asked()).toEqual([
    { ...period, client },
    { ...period, client, offset: 'next' },
  ])
})

test('a filter asks by group alone, drops the page that came too late, and can be taken off', async () => {
  let answer = (_: unknown) => {}
  const answers = [new Promise(resolve => (answer = resolve)), page(['group']), page(['again'])]
  const asked = await open(() => answers.shift())
  await pressNamed('Search')
  await press('Account group')
  await press('Filter')
  answer(page(['late']))
  await settle()
  expect(rows()).toEqual(['group'])
  expect(screen.queryByLabelText('Calendar of payments due')).toBeNull()

  await press('resetFilter')
  expect(asked().slice(1)).toEqual([
    { ...period, group: 'Conta 1' },
    { ...period, client },
  ])
  expect(screen.getByLabelText('Calendar of payments due')).toBeOnTheScreen()
})

test('the calendar opens on the first day due and shows one day only; leaving it clears and reloads', async () => {
  const answers = [page(['a', 'b']), page(['a']), page([]), errorResponse({ error: { code: 2310 } })]
  const asked = await open(() => answers.shift())
  await pressNamed('Calendar of payments due')
  expect(rows()).toEqual(['a'])

  await press(`day-${tuesday}`)
  expect(screen.getByText('There are no payments due')).toBeOnTheScreen()

  await press('close')
  expect(rows()).toEqual([])
  expect(screen.queryByText('There are no payments due')).toBeNull()
  expect(asked().slice(1)).toEqual([
    { limit: '20', client, startDate: monday, endDate: monday },
    { limit: '20', client, startDate: tuesday, endDate: tuesday },
    { ...period, client },
  ])
})

test.each([
  { fields: { collection: 0 }, shown: ['Collection', 'Due date'] },
  { fields: { collection: null, expirationDate: '' }, shown: [] },
])('the panel of a maturity with $fields shows $shown', async ({ fields, shown }) => {
  await open(() => ({ scheduledPayments: [due('a', fields)] }))
  await press('maturity-a')
  expect(screen.getByText('Operation')).toBeOnTheScreen()
  expect(screen.queryAllByText(/^(Collection|Due date)$/).map(text => text.children[0])).toEqual(shown)
})

test.each([
  { name: 'no default client', reply: { ...filters, defaultClient: '' }, retries: 0 },
  { name: 'no clients', reply: { ...filters, clients: null }, retries: 0 },
  { name: 'refused filters', reply: errorResponse({ error: { code: 2310 } }), retries: 1 },
])('with $name the agenda is unavailable, and no list is asked for', async ({ reply, retries }) => {
  const asked = await open(() => page([]), reply)
  expect(screen.getByText(/available/)).toBeOnTheScreen()
  expect(screen.queryAllByTestId('emptyStateLink')).toHaveLength(retries)
  expect(asked()).toEqual([])
})

test('agenda and calendar both ask for the first client where the default one is not listed', async () => {
  const asked = await open(() => page(['a']), { ...filters, defaultClient: 'gone' })
  await pressNamed('Calendar of payments due')
  expect(asked().map(query => query.client)).toEqual([client, client])
})

test('list and filter begin with today, also when midnight has passed', async () => {
  const asked = await open(() => page(['a']))
  const nextDay = () => jest.setSystemTime(Date.now() + 86_400_000)
  await pressNamed('Search')
  nextDay()
  await settle()
  await press('Account group', 'Filter')
  nextDay()
  await settle()
  expect(asked().map(({ startDate, endDate }) => [startDate, endDate])).toEqual([
    ['2026-06-17', '2026-09-17'],
    ['2026-06-18', '2026-09-18'],
    ['2026-06-18', '2026-09-18'],
    ['2026-06-19', '2026-09-19'],
  ])

  await press('search', 'endDate', 'previousMonth', 'previousMonth', 'previousMonth', 'day-2026-06-19', 'Filter')
  nextDay()
  await settle()
  expect(asked().at(-1)).toMatchObject({ startDate: '2026-06-19', endDate: '2026-06-19' })
})

test.each([
  { horizon: { amount: 1, unit: 'month' }, endDate: '2024-02-29' },
  { horizon: { amount: 1 }, endDate: '2024-02-29' },
  { horizon: { unit: 'month' }, endDate: '2024-04-30' },
] as const)('the horizon $horizon ends on $endDate', ({ horizon, endDate }) => {
  jest.setSystemTime(new Date(2024, 0, 31))
  expect(defaultFilter(filters, horizon)).toMatchObject({ startDate: '2024-01-31', endDate })
})

test('filters and list can be asked for in one go', async () => {
  const { store, sent } = mockStore({
    replies: { 'GET scheduled-payments/filters': filters, 'GET scheduled-payments': page(['a']) },
  })
  await store.dispatch(getScheduledPayments({ ...period, limit: 20 }))
  expect(sent.at(-1)?.query).toEqual({ ...period, client })
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { createAppIntl } from '@/i18n/createAppIntl'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { errorResponse, type Replies, type SentRequest, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import {
  getPendingOperationDetail as details,
  getTotalPendingOperations,
  getPendingOperations as operationsReply,
  pendingOperationsApproval,
} from '@/mocks/replies/pendingOperations'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { clearCustomerData } from '@/reducers/clear'
import {
  getPendingOperationDetail,
  getPendingOperations,
  getTotalPendingOperations as getTotal,
  rejectOperations,
} from './actions'
import { detailRows } from './detailRows'
import { PendingOperations } from './PendingOperations'

const LIST = 'GET operations/pending'
const APPROVE = 'PUT operations/pending/bulk'
const insertionDate = new Date(2018, 9, 26, 16, 43).toISOString()

const page = (ids: string, offset?: string) => ({
  offset,
  pendingOperations: [...ids].map(id => ({ ...operationsReply.pendingOperations[0], id, insertionDate })),
})

async function open(replies: Replies, config: { paginationLimit?: number } = { paginationLimit: 3 }) {
  const app = await renderScreens(createStackNavigator({ PendingOperations: { screen: PendingOperations } }), {
    state: { ...loggedIn(savedProfile({}, { contract: 'corporate' })), system: { config } },
    replies: {
      [LIST]: page('ab'),
      [`${LIST}/informations`]: getTotalPendingOperations,
      [`${LIST}/details/a`]: details,
      ...replies,
    },
  })
  return { ...app, sentTo: (route: string) => app.sent.filter(request => request.route === route) }
}

async function refresh() {
  await act(() => screen.getByTestId('pendingOperations').props.refreshControl.props.onRefresh())
  await settle()
}

describe('the list', () => {
  test('is paged, ticks no more than a page, and is forgotten with the customer', async () => {
    const { sentTo, store } = await open({
      [LIST]: ({ query }: SentRequest) => (query.offset ? page('cde') : page('abc', 'next')),
    })
    await fireEvent(screen.getByTestId('pendingOperations'), 'endReached')
    await settle()
    expect(sentTo(LIST).map(({ query }) => query)).toEqual([
      { type: 'USER', limit: '3' },
      { type: 'USER', offset: 'next', limit: '3' },
    ])
    expect(screen.getByText('90+')).toBeOnTheScreen()

    await press('showSelect')
    await press('selectAll')
    expect(screen.getByText('Approve (3)')).toBeOnTheScreen()
    expect(screen.getByTestId('select-d')).toBeDisabled()
    await press('select-b')
    expect(screen.getByTestId('selectAll')).not.toBeChecked()
    expect(screen.getByTestId('select-d')).toBeEnabled()

    await act(() => store.dispatch(clearCustomerData()))
    expect(store.getState().pendingOperations).toMatchObject({ result: [], total: '' })
  })

  test('after a refresh that shifts it, the ticked operations that are still there are approved in its order', async () => {
    const pages = [page('abc'), page('xca')]
    const { sentTo } = await open({ [LIST]: () => pages.shift(), [APPROVE]: pendingOperationsApproval })
    for (const id of ['showSelect', 'select-a', 'select-b', 'select-c']) await press(id)
    await refresh()
    await press('approvePendingOperations')
    expect(sentTo(APPROVE).map(({ body }) => body)).toEqual([{ ids: ['c', 'a'] }])
  })

  test('comes also where the configuration leaves the page size out', async () => {
    await open({}, {})
    expect(screen.getByTestId('operation-a')).toBeOnTheScreen()
  })

  test('is empty when its latest load is', async () => {
    const pages = [page('a'), page('')]
    await open({ [LIST]: () => pages.shift() })
    await refresh()
    expect(screen.getByText('There are no available pending operations')).toBeOnTheScreen()
  })

  test('shows to the cent what a batch will move', async () => {
    const [operation] = page('a').pendingOperations
    await open({ [LIST]: { pendingOperations: [{ ...operation, amount: 1_234_567.89 }] } })
    expect(screen.getByTestId('operation-a')).toHaveTextContent(/1,234,567\.89/)
  })

  test('shows what the bank left out as missing, not as 0', async () => {
    const [operation] = page('a').pendingOperations
    const expenses = [{ description: 'Fee', amount: null, currency: null }, null]
    await open({
      [LIST]: { pendingOperations: [{ ...operation, amount: null }, { ...operation, id: null }, null] },
      [`${LIST}/details/a`]: { type: 'internalTransfer', internalTransfer: { expenses } },
    })
    expect(screen.getAllByTestId(/^operation-/)).toHaveLength(1)
    expect(screen.getByTestId('operation-a')).not.toHaveTextContent(/0\.00/)
    await press('operation-a')
    await press('collapseHeader')
    expect(screen.getByText('FEE')).toBeOnTheScreen()
    expect(screen.queryByText(/0\.00|null/)).toBeNull()
  })

  test('an operation opens only with its details, and tells its time on the 24-hour clock', async () => {
    const { store } = await open({ [`${LIST}/details/b`]: errorResponse({ error: { code: 2351 } }) })
    await press('operation-b')
    expect(screen.queryByTestId('modalClose')).toBeNull()
    expect(store.getState().errors.global.coreMessages).toHaveLength(1)
    await press('operation-a')
    expect(screen.getByText('2018-10-26 16:43')).toBeOnTheScreen()
  })
})

test('the list can be loaded without a screen, and each operation keeps its details', async () => {
  const pages = [page('ab', '2'), page('bc'), page('d')]
  const { store, sent } = mockStore({ replies: { [LIST]: () => pages.shift(), [`${LIST}/details/a`]: details } })
  const query = { type: 'USER', limit: 2 } as const
  await store.dispatch(getPendingOperations(query))
  await store.dispatch(getPendingOperationDetail('a'))
  for (const offset of ['2', 'of its own']) await store.dispatch(getPendingOperations({ ...query, offset }))
  expect(store.getState().pendingOperations).toMatchObject({
    result: ['a', 'b', 'c', 'd'],
    entities: { a: { details } },
  })

  const withoutLimit = store.dispatch(getPendingOperations({ type: 'USER' }))
  await expect(withoutLimit).rejects.toMatchObject({ error: { message: expect.stringContaining('limit') } })
  expect(sent.filter(({ route }) => route === LIST)).toHaveLength(3)
})

test.each([
  // @ts-expect-error: left out
  { lacks: 'type', ask: () => getTotal({}) },
  // @ts-expect-error: left out
  { lacks: 'id', ask: () => getPendingOperationDetail() },
  { lacks: 'id', ask: () => rejectOperations('', {}) },
])('without its $lacks a request fails, and is never sent', async ({ lacks, ask }) => {
  const { store, sent } = mockStore()
  const message = expect.stringContaining(`Required parameter ${lacks} `)
  await expect(store.dispatch(ask())).rejects.toMatchObject({ error: { message } })
  expect(sent).toEqual([])
})

test.each([
  { expenses: 1_234_567.8, rows: ['Expenses 1,234,567.80'] },
  { expenses: [], rows: ['Expenses 0.00', 'Currency of the expenses EUR'] },
  { expenses: [{ description: 'Fee', amount: 2, currency: 'USD' }], rows: ['Fee 2.00 USD'] },
])('charges of $expenses read $rows', ({ expenses, rows }) => {
  const intl = createAppIntl('en', { ...messages.EN, ...customMessages.EN })
  const shown = detailRows(
    { ...details, type: 'internalTransfer', internalTransfer: { currency: 'EUR', expenses } },
    intl,
  )
  expect(shown.map(({ label, value }) => `${label} ${value}`)).toEqual(['Currency EUR', ...rows])
})

describe('the status of an approval', () => {
  const { approvalStatus } = pendingOperationsApproval
  async function approve(reply: object) {
    await open({ [APPROVE]: reply })
    for (const id of ['showSelect', 'selectAll', 'approvePendingOperations']) await press(id)
  }

  test.each([
    { name: 'mixed outcomes', reply: { approvalStatus }, reads: '(3 of 5) Pending operations successfully approved' },
    {
      name: 'failures only',
      reply: { approvalStatus: approvalStatus.slice(1, 3) },
      reads: /^Pending operationswas not successful$/,
    },
    { name: 'an empty reply', reply: {}, reads: '(0 of 0) Pending operations successfully approved' },
    { name: 'an absent entry', reply: { approvalStatus: [null, approvalStatus[0]] }, reads: /^\(1 of 1\)/ },
    { name: 'a pending reply', reply: { approvalStatus, pending: {} }, reads: /is pending$/ },
    { name: 'a refusal', reply: errorResponse({ error: { code: 2338 } }), reads: /was not successful$/ },
    { name: 'a time-out', reply: timeOut, reads: /is not known/ },
  ])('tells $name, and has no right action', async ({ reply, reads }) => {
    await approve(reply)
    expect(screen.getByTestId('statusResult')).toHaveTextContent(reads)
    expect(screen.queryByTestId('transactionRight')).toBeNull()
  })

  test.each([
    { told: "the bank's reason alone", coreMessages: ['Already approved'], reads: 'Already approved' },
    { told: 'what the code says, without a reason', coreMessages: [], reads: 'Error approving pending operation' },
  ])('tells of a refusal $told', async ({ coreMessages, reads }) => {
    await approve(errorResponse({ error: { code: 2338, coreMessages } }))
    expect(screen.getAllByText(/approv(ed|ing)/).map(({ children }) => children)).toEqual([[reads]])
  })

  test('shows at once why none was approved, and which ones they were', async () => {
    await approve({ approvalStatus: approvalStatus.slice(1, 3) })
    expect(screen.getByText('Saldo insuficiente')).toBeOnTheScreen()
    expect(screen.getByTestId('section1')).toHaveTextContent('Transferência interna2.00 EUR')
  })

  test('explains each outcome', async () => {
    await approve({ approvalStatus })
    await press('section2')
    await press('section4')
    expect(screen.getByText('Conta bloqueada\nLimite diário excedido')).toBeOnTheScreen()
    expect(screen.getByText(/^Signatures are missing/)).toBeOnTheScreen()
  })
})

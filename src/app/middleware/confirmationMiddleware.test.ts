import type { ConfirmationRequest } from '@/api/records/confirmation'
import { confirmTransaction, transactional } from '@/features/confirmation/actions'
import { messages } from '@/i18n/messages'
import { errorResponse, noConnection, type Replies, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { connectivity } from '@/platform/connectivity'
import type { TransactionRoutes } from '@/reducers/confirmationsTypes'
import { getParkedConfirmation } from '@/reducers/errors'

const screen = () => null
const navigator = createStackNavigator({ SampleForm: { screen }, SampleSummary: { screen }, SampleStatus: { screen } })
const status = { routeName: 'SampleStatus', params: { kind: 'transfer' } } as const

const confirmation: ConfirmationRequest = {
  transactionId: 't1',
  confirmationTypes: ['otp'],
  confirm: { path: 'transfers/confirm', method: 'POST' },
}
const asking = errorResponse({ error: { code: 2335 }, confirmation, fee: 2 })

async function order(replies: Replies, meta: TransactionRoutes = { status }) {
  const { store, actions, sent } = mockStore({ state: loggedIn(), replies, navigator })
  const transfer = transactional({ type: 'TRANSFER', request: { url: 'transfers', method: 'POST' }, meta })
  await store.dispatch(transfer).catch(() => {})
  const parked = () => getParkedConfirmation(store.getState())

  async function answer() {
    const open = parked()
    if (!open) throw new Error('Nothing asks for an answer')
    const { transactionId, confirmationTypes } = open
    const values = { otp: '1234' }
    await store.dispatch(confirmTransaction(open, { transactionId, confirmationTypes, values })).catch(() => {})
  }
  return { store, actions, sent, parked, answer, route: () => getCurrentRoute(store.getState().nav) }
}

afterEach(() => jest.restoreAllMocks())

test('an order that the bank asks about shows its summary, with the selector closed', async () => {
  const { route, parked } = await order(
    { 'POST transfers': asking },
    { summary: { routeName: 'SampleSummary' }, status },
  )
  expect(route()).toMatchObject({ routeName: 'SampleSummary', params: { fee: 2, nextRoute: status } })
  expect(parked()).toMatchObject({ transactionId: 't1', pending: true })
})

test.each([
  { name: 'a refusal', first: asking },
  { name: 'a good reply', first: { confirmation } },
])('asked in $name, the outcome of the answer goes to the order and to its status', async ({ first }) => {
  const transfer = await order({ 'POST transfers': first, 'POST transfers/confirm': { receipt: 'r1' } })
  expect(transfer.route().routeName).toBe('SampleForm')
  expect(transfer.parked()?.pending).toBe(false)

  await transfer.answer()
  expect(transfer.sent.map(({ route }) => route)).toEqual(['POST transfers', 'POST transfers/confirm'])
  expect(transfer.actions).toContainEqual(
    expect.objectContaining({ type: 'TRANSFER_FULFILLED', payload: { receipt: 'r1' } }),
  )
  expect(transfer.route().params).toEqual({ kind: 'transfer', receipt: 'r1', status: 'success' })
  expect(transfer.parked()).toBeUndefined()
  expect(transfer.store.getState().requests).toEqual([])
})

test.each([
  { name: 'a wrong answer may be given again', reply: errorResponse({ error: { code: 2346 } }), shown: undefined },
  { name: 'so may one that found no connection', reply: noConnection, shown: undefined },
  { name: 'a refusal is final', reply: errorResponse({ error: { code: 2302 } }), shown: 'error' },
  { name: 'a server fault is no success', reply: errorResponse('', 500), shown: 'error' },
  { name: 'nor is a wait for approval', reply: { pending: {} }, shown: 'pending' },
])('$name', async ({ reply, shown }) => {
  const { answer, route, parked } = await order({ 'POST transfers': asking, 'POST transfers/confirm': reply })
  await answer()
  expect(route().params?.status).toBe(shown)
  expect(Boolean(parked()?.error)).toBe(!shown)
})

test('an order or its confirmation that times out says that its outcome is unknown', async () => {
  const direct = await order({ 'POST transfers': timeOut })
  const confirmed = await order({ 'POST transfers': asking, 'POST transfers/confirm': timeOut })
  await confirmed.answer()
  for (const { route } of [direct, confirmed]) {
    expect(route().params?.error).toMatchObject({ message: messages.EN['error.unknownOutcome'], unknownOutcome: true })
  }
})

test.each([
  { isConnected: true, alert: [messages.EN['offline.message']] },
  { isConnected: false, alert: undefined },
])('an order without a connection stays on its form (the phone counts as connected: $isConnected)', async row => {
  jest.spyOn(connectivity, 'isConnected').mockReturnValue(row.isConnected)
  const { store, route } = await order({ 'POST transfers': noConnection })
  expect(route().routeName).toBe('SampleForm')
  expect(store.getState().errors.global.coreMessages).toEqual(row.alert)
})

import type { ConfirmationRequest } from '@/api/records/confirmation'
import type { RequestAction } from '@/api/requestAction'
import { logout } from '@/features/access/auth/logout'
import { endUnasked } from '@/features/access/session/endUnasked'
import { changePassword } from '@/features/access/setup/actions'
import { confirmTransaction } from '@/features/orders/confirmation/actions'
import { messages } from '@/i18n/messages'
import { become } from '@/mocks/become'
import { errorResponse, noConnection, type Replies, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { connectivity } from '@/platform/connectivity'
import { getParkedConfirmation, plainOrder, type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { readGlobalError } from '@/reducers/errors'
import type { AppDispatch } from '@/reducers/hooks'
import { GET_REPORT } from '@/reducers/reports'
import { clearSessionToken, expireSession } from '@/reducers/session'

const screen = () => null
const navigator = createStackNavigator({ SampleForm: { screen }, SampleSummary: { screen }, SampleStatus: { screen } })
const status = { routeName: 'SampleStatus', params: { kind: 'transfer' } } as const

const confirmation: ConfirmationRequest = {
  transactionId: 't1',
  confirmationTypes: ['otp'],
  confirm: { path: 'transfers/confirm', method: 'POST' },
}
const asking = errorResponse({ error: { code: 2335 }, confirmation, fee: 2 })

const request = { url: 'transfers', method: 'POST' } as const
const transfer = (meta: TransactionRoutes = { status }) => transactional({ type: 'TRANSFER', request, meta })
const plain = plainOrder({ type: 'TRANSFER', request, meta: { status } })
const page = () => '<html>Welcome to the hotel</html>'
const refusal = errorResponse({ error: { code: 2302 } })
const inTurn =
  (...replies: unknown[]) =>
  () =>
    replies.shift()
const unknown = { status: 'error', error: { message: messages.EN['error.unknownOutcome'], unknownOutcome: true } }

function chokes(): never {
  throw new TypeError('Not the reply expected')
}

async function order(replies: Replies, action: RequestAction = transfer()) {
  const { store, actions, sent } = mockStore({ state: loggedIn(), replies, navigator })
  await store.dispatch(action).catch(() => {})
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
    transfer({ summary: { routeName: 'SampleSummary' }, status }),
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
  expect(transfer.route().params).toEqual({ kind: 'transfer', receipt: 'r1', status: 'success', isOrderFinished: true })
  expect(transfer.parked()).toBeUndefined()
  expect(transfer.store.getState().requests).toEqual([])
})

test.each([
  { name: 'a wrong answer may be given again', reply: errorResponse({ error: { code: 2346 } }), shown: undefined },
  { name: 'so may one that found no connection', reply: noConnection, shown: undefined },
  { name: 'a refusal is final', reply: errorResponse({ error: { code: 2302 } }), shown: 'error' },
  { name: 'a server fault is no success', reply: errorResponse({ error: {} }, 500), shown: 'error' },
  { name: 'nor is a wait for approval', reply: { pending: {} }, shown: 'pending' },
])('$name', async ({ reply, shown }) => {
  const { answer, route, parked } = await order({ 'POST transfers': asking, 'POST transfers/confirm': reply })
  await answer()
  expect(route().params?.status).toBe(shown)
  expect(Boolean(parked()?.error)).toBe(!shown)
})

test.each<{ name: string; replies: Replies[string][]; changes: number }>([
  { name: 'a success', replies: [{}], changes: 1 },
  { name: 'an order that waits for approval', replies: [{ pending: {} }], changes: 1 },
  { name: 'one without a reply', replies: [timeOut], changes: 1 },
  { name: 'a dropped one', replies: [noConnection], changes: 1 },
  { name: 'a refusal', replies: [refusal], changes: 0 },
  { name: 'an order that waits for its confirmation', replies: [asking], changes: 0 },
  { name: 'a confirmed one', replies: [asking, {}], changes: 1 },
  { name: 'a dropped confirmation', replies: [asking, noConnection], changes: 1 },
  { name: 'a wrong answer', replies: [asking, errorResponse({ error: { code: 2346 } })], changes: 0 },
])('$name makes what was loaded out of date $changes times', async ({ replies: [first = {}, second], changes }) => {
  for (const action of second ? [transfer()] : [transfer(), plain]) {
    const { answer, store } = await order({ 'POST transfers': first, 'POST transfers/confirm': second ?? {} }, action)
    if (second) await answer()
    expect(store.getState().bankChanges).toBe(changes)
  }
})

test.each([
  { name: 'a time-out', reply: timeOut },
  { name: 'a page under a 200', reply: page },
  { name: "a gateway's page", reply: errorResponse('<html>', 502) },
  { name: "a 5xx without the bank's error", reply: errorResponse({ message: 'Upstream' }, 504) },
])('after $name the outcome of an order, a plain one or a confirmation is unknown', async ({ reply }) => {
  const shown = ({ route, store }: Awaited<ReturnType<typeof order>>) => [
    route().params,
    store.getState().errors.global,
  ]
  const expected = [{ ...unknown, isOrderFinished: true }, {}]
  expect(shown(await order({ 'POST transfers': reply }))).toMatchObject(expected)
  expect(shown(await order({ 'POST transfers': reply }, plain))).toMatchObject(expected)
  const confirmed = await order({ 'POST transfers': asking, 'POST transfers/confirm': reply })
  await confirmed.answer()
  expect(shown(confirmed)).toMatchObject(expected)
  expect(confirmed.store.getState().errors.global).toEqual({})
})

test.each<{ name: string; reply: Replies[string]; action?: RequestAction; shown: string }>([
  { name: 'an empty body', reply: () => '', shown: 'success' },
  { name: 'a JSON text', reply: () => '"ok"', shown: 'success' },
  { name: 'a null for its wait and its failure', reply: { pending: null, error: null }, shown: 'success' },
  { name: "a reply's own status", reply: { status: 'success', pending: {} }, shown: 'pending' },
  { name: "the bank's own 500", reply: errorResponse({ error: { code: 1 } }, 500), shown: 'error' },
  { name: 'a transform that throws', reply: {}, action: { ...transfer(), onSuccess: chokes }, shown: 'unknown' },
  { name: 'an onError that throws', reply: refusal, action: { ...transfer(), onError: chokes }, shown: 'error' },
  {
    name: 'a reducer that throws',
    reply: {},
    action: { ...transfer(), type: GET_REPORT.DEFAULT, onSuccess: () => undefined },
    shown: 'success',
  },
  { name: 'a plain order that is dropped', reply: noConnection, action: plain, shown: 'unknown' },
  { name: 'a plain order that the bank asks about', reply: { confirmation }, action: plain, shown: 'error' },
])('$name ends in $shown, and frees the loader', async ({ reply, action, shown }) => {
  const { route, store } = await order({ 'POST transfers': reply }, action)
  const { params } = route()
  expect(params).toMatchObject(shown === 'unknown' ? unknown : { status: shown })
  expect(params?.isOrderFinished).toBe(shown !== 'error')
  expect(store.getState().requests).toEqual([])
})

test('an order that is only said to have failed is no success', () => {
  const { store } = mockStore({ state: loggedIn(), navigator })
  store.dispatch({ type: 'TRANSFER_REJECTED', meta: { transactional: true, status } })
  expect(getCurrentRoute(store.getState().nav).params).toMatchObject({ status: 'error', isOrderFinished: false })
})

test('a confirmation without a link is sent nowhere, and is no success', async () => {
  const linkless = { confirmation: { ...confirmation, confirm: null } }
  const { answer, route, sent } = await order({ 'POST transfers': linkless })
  await answer()
  expect(sent.map(({ route }) => route)).toEqual(['POST transfers'])
  expect(route().params).toMatchObject({ status: 'error', error: { code: 999 }, isOrderFinished: false })
})

const refusedUnder200 = { error: { code: 2302, message: 'Too simple' } }

test.each([
  { name: 'a page', replies: [page], text: messages.EN['error.unknownOutcome'] },
  { name: 'a refusal under a 200', replies: [refusedUnder200], text: 'Too simple' },
  { name: 'a refusal of the answer under a 200', replies: [asking, refusedUnder200], text: 'Too simple' },
])('$name renews no expired password, and its text is for the form', async ({ replies, text }) => {
  const reply = inTurn(...replies)
  const { actions, answer, store } = await order(
    { 'PUT users/settings/password': reply, 'POST transfers/confirm': reply },
    changePassword('old', 'new', { isExpiration: true }),
  )
  if (replies.length > 1) await answer()
  expect(actions.map(({ type }) => type)).not.toContain('UPDATE_PASSWORD_FULFILLED')
  expect(store.getState().errors.authentication.message).toBe(text)
})

test.each([
  { isConnected: true, alert: [messages.EN['error.mayHaveArrived']] },
  { isConnected: false, alert: undefined },
])('an order without a connection stays on its form (it left while online: $isConnected)', async row => {
  const isConnected = jest.spyOn(connectivity, 'isConnected').mockReturnValue(row.isConnected)
  const { store, route } = await order({
    'POST transfers': () => {
      isConnected.mockReturnValue(false)
      return noConnection
    },
  })
  expect(route().routeName).toBe('SampleForm')
  expect(store.getState().errors.global.coreMessages).toEqual(row.alert)
})

test.each([
  { name: 'a refusal reads as unknown', last: refusal, shown: unknown },
  { name: 'so does one under a 200', last: { error: { code: 2302 } }, shown: unknown },
  { name: 'a success is one', last: {}, shown: { status: 'success' } },
])('after a dropped confirmation and a wrong answer, $name', async ({ last, shown }) => {
  const answers = inTurn(noConnection, errorResponse({ error: { code: 2346 } }), last)
  const { answer, route } = await order({ 'POST transfers': asking, 'POST transfers/confirm': answers })
  for (let tries = 0; tries < 3; tries++) await answer()
  expect(route().params).toMatchObject(shown)
})

test('the doubt of a dropped confirmation does not pass to the next order', async () => {
  const { answer, route, store } = await order({
    'POST transfers': asking,
    'POST transfers/confirm': inTurn(noConnection, refusal),
  })
  await answer()
  await store.dispatch(transfer()).catch(() => {})
  await answer()
  expect(route().params).toMatchObject({ status: 'error', isOrderFinished: false })
})

const again = { confirmation: { ...confirmation, transactionId: 't2' } }

test.each([again, errorResponse({ error: { code: 2335 }, ...again })])(
  'a confirmation that is answered with another is parked like the first (%#)',
  async second => {
    const replies = { 'POST transfers': asking, 'POST transfers/confirm': inTurn(second, {}) }
    const { answer, parked, route } = await order(replies)
    await answer()
    expect(parked()).toMatchObject({ transactionId: 't2', pending: false, error: undefined })
    expect(route().routeName).toBe('SampleForm')
    await answer()
    expect(route().params?.status).toBe('success')
  },
)

test("a summary's own parameters win over the reply", async () => {
  const summary = { routeName: 'SampleSummary', params: { fee: 1 } } as const
  const { route } = await order({ 'POST transfers': asking }, transfer({ summary }))
  expect(route().params?.fee).toBe(1)
})

test('an order is refused while it or its confirmation is under way, and not while it is parked', async () => {
  const { store, sent, answer } = await order({ 'POST transfers': asking, 'POST transfers/confirm': {} })
  const send = (action: RequestAction) => store.dispatch(action).catch(() => {})
  await Promise.all([send(transfer()), send(transfer()), send(plain)])
  await Promise.all([answer(), answer(), send(transfer())])
  expect(sent.map(({ route }) => route)).toEqual(['POST transfers', 'POST transfers', 'POST transfers/confirm'])
  expect(store.getState().requests).toEqual([])
})

test.each<{ name: string; end: (dispatch: AppDispatch) => void }>([
  { name: 'a logout', end: dispatch => dispatch(logout()) },
  { name: 'a lost session, whose alert hides every status,', end: dispatch => dispatch(clearSessionToken()) },
  { name: 'one that has run out, and keeps its token,', end: dispatch => dispatch(expireSession()) },
])('$name says of an order under way only that it is unknown', async ({ end }) => {
  const { store, route } = await order({ 'POST transfers': inTurn(asking, { number: 7 }), 'POST logout': {} })
  const outcome = store.dispatch(transfer())
  end(store.dispatch)
  await outcome.catch(() => {})
  expect(route().routeName).toBe('SampleForm')
  expect(store.getState().errors.global).toEqual({
    message: messages.EN['error.title'],
    coreMessages: [messages.EN['error.unknownOutcome']],
    mustBeRead: true,
  })
})

test('an answer that was under way when the session ended is told of at once, and not again at its reply', async () => {
  const { store, answer } = await order({ 'POST transfers': asking, 'POST transfers/confirm': {} })
  const global = () => store.getState().errors.global
  const outcome = answer()
  store.dispatch(endUnasked(dispatch => void dispatch(expireSession())))
  expect(global().coreMessages).toEqual([messages.EN['error.unknownOutcome']])
  store.dispatch(readGlobalError(global().code))
  await outcome
  expect(global()).toEqual({})
})

test('the late reply to an answer of an ended session leaves the one of the next customer under way', async () => {
  const [late, next] = [Promise.withResolvers(), Promise.withResolvers()]
  const { store, sent, answer } = await order({
    'POST transfers': asking,
    'POST transfers/confirm': inTurn(late.promise, next.promise),
    'POST logout': {},
  })
  const lateAnswer = answer()
  store.dispatch(endUnasked(logout()))
  store.dispatch(readGlobalError(undefined))

  store.dispatch(loginOutcome({ username: 'rui', token: 'Bearer of-rui' }, { anonymous: true }))
  await store.dispatch(transfer()).catch(() => {})
  const nextAnswer = answer()
  late.resolve({})
  await lateAnswer
  await answer()
  expect(sent.filter(({ route }) => route === 'POST transfers/confirm')).toHaveLength(2)
  expect(store.getState().errors.global).toEqual({})

  next.resolve({})
  await nextAnswer
  expect(store.getState().requests).toEqual([])
})

test.each<{ name: string; replies: Replies[string][]; unseen: boolean }>([
  { name: 'a success', replies: [{}], unseen: true },
  { name: 'an order that waits for approval', replies: [{ pending: {} }], unseen: true },
  { name: 'a refusal', replies: [refusal], unseen: true },
  { name: 'a server fault, whose alert waits,', replies: [errorResponse({ error: {} }, 500)], unseen: false },
  { name: 'an order that waits for its confirmation', replies: [asking], unseen: false },
  { name: 'a confirmed one', replies: [asking, {}], unseen: true },
  { name: 'a wrong answer', replies: [asking, errorResponse({ error: { code: 2346 } })], unseen: true },
])('$name that nobody could see is noted, whether it has a status or not', async ({ replies, unseen }) => {
  const isConnected = jest.spyOn(connectivity, 'isConnected')
  for (const [state, connected] of [
    ['active', true] as const,
    ['background', true] as const,
    ['active', false] as const,
  ]) {
    const isNoted = unseen && !(state === 'active' && connected)
    for (const action of [transfer(), transfer({})]) {
      become(state)
      isConnected.mockReturnValue(connected)
      const [first = {}, second = {}] = replies
      const { answer, store } = await order({ 'POST transfers': first, 'POST transfers/confirm': second }, action)
      if (replies.length > 1) await answer()
      expect(store.getState().errors.unseenOutcome).toBe(isNoted)
    }
  }
  become('active')
})

test('what an alert says of an order counts as seen without a connection, too', async () => {
  jest.spyOn(connectivity, 'isConnected').mockReturnValue(false)
  const { store } = await order({ 'POST transfers': timeOut }, transfer({}))
  expect(store.getState().errors).toMatchObject({ global: { mustBeRead: true }, unseenOutcome: false })
})

test('a logout forgets the parked confirmation', async () => {
  const { store, parked } = await order({ 'POST transfers': asking, 'POST logout': {} })
  expect(parked()).toBeDefined()
  store.dispatch(logout())
  expect(parked()).toBeUndefined()
})

import axios from 'axios'
import { AccountsApiFp } from '@/api/groups/accounts'
import { fetch } from '@/api/httpClient'
import type { RequestAction } from '@/api/requestAction'
import { logout } from '@/features/access/auth/logout'
import { BASE_URL, errorResponse, type Replies, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome } from '@/mocks/samples'
import { getReport } from '@/reducers/reports'

const ask: RequestAction = { type: 'ASK', request: { url: 'things', method: 'GET' }, meta: { mine: true } }

// First in the file: once a client has been made, it is kept.
test('without a base URL a request is rejected, and works once there is one', async () => {
  const unconfigured = mockStore({ state: { system: { config: { api: undefined } } } })
  await expect(unconfigured.store.dispatch(ask)).rejects.toHaveProperty('error.message')
  expect(unconfigured.actions.map(({ type }) => type)).toEqual(['ASK_PENDING', 'ASK_REJECTED'])

  const { store } = mockStore({ replies: { 'GET things': { count: 1 } } })
  await expect(store.dispatch(ask)).resolves.toHaveProperty('value', { count: 1 })
})

test('a request is reported as pending, then with its transformed reply, and the loader follows', async () => {
  const { store, actions } = mockStore({ replies: { 'GET things': { count: 2 } } })
  const outcome = store.dispatch({ ...ask, onSuccess: (reply: { count: number }) => reply.count * 2 })
  expect(store.getState().requests).toEqual(['ASK'])
  await outcome
  expect(actions).toEqual([
    { type: 'ASK_PENDING', meta: ask.meta },
    { type: 'ASK_FULFILLED', payload: 4, meta: ask.meta },
  ])
  expect(store.getState().requests).toEqual([])
})

test('both kinds of request carry the token as it came, and none once it is gone', async () => {
  const { store, sent } = mockStore({ state: loggedIn(), replies: { 'GET things': {}, 'GET accounts/a%2Fb': {} } })
  await store.dispatch(ask)
  await store.dispatch({ type: 'ASK', request: AccountsApiFp().getAccountDetails('a/b') })
  await mockStore({ replies: { 'GET things': request => sent.push(request) } }).store.dispatch(ask)
  expect(sent.map(({ authorization }) => authorization)).toEqual([
    'Bearer secret-token',
    'Bearer secret-token',
    undefined,
  ])
})

const body = (code: number) => ({ error: { code, message: 'Raw' }, beside: 1 })

test.each([
  { name: 'a refusal keeps its body', reply: errorResponse(body(2302), 404), failure: body(2302) },
  { name: 'a server fault becomes 999', reply: errorResponse(body(7), 500), failure: { error: body(999).error } },
  { name: "a proxy's page too", reply: errorResponse('<html>', 502), failure: { error: { code: 999 } } },
  { name: 'a closed service is no fault', reply: errorResponse(body(2430), 503), failure: body(2430) },
  { name: 'nor is a wish for confirmation', reply: errorResponse(body(2335), 500), failure: body(2335) },
  { name: 'a page under a 200 is no success', reply: () => '<html>', failure: { error: { code: 999 } } },
  {
    name: 'a time-out keeps its code',
    reply: timeOut,
    failure: { error: { code: 'ECONNABORTED', message: timeOut.message, coreMessages: [], isOurOwn: true } },
  },
])('the caller gets the unlocalised failure: $name', async ({ reply, failure }) => {
  const { store } = mockStore({ replies: { 'GET things': reply } })
  await expect(store.dispatch(ask)).rejects.toEqual(failure)
})

test.each([
  { name: 'a plain request', request: { url: 'accounts/1', method: 'PUT' } as const },
  { name: 'an operation of the REST client', request: AccountsApiFp().personalizeAccount('1', { name: 'Casa' }) },
])('a change that is refused under a 200 has failed, by $name too', async ({ request }) => {
  const { store } = mockStore({ replies: { 'PUT accounts/1': body(2302) } })
  await expect(store.dispatch({ type: 'CHANGE', request })).rejects.toEqual(body(2302))
})

test.each([
  { name: 'an error alone', reply: { error: { code: 2310 }, status: 400, rows: null }, outcome: 'ASK_REJECTED' },
  { name: 'an error beside its data', reply: { error: { code: 2310 }, rows: [] }, outcome: 'ASK_FULFILLED' },
])('a read that brings $name under a 200 ends as $outcome', async ({ reply, outcome }) => {
  const { store, actions } = mockStore({ replies: { 'GET accounts/1': reply } })
  const plain: RequestAction['request'] = { url: 'accounts/1', method: 'GET' }
  for (const request of [plain, AccountsApiFp().getAccountDetails('1')]) {
    await store.dispatch({ ...ask, request }).catch(() => {})
    expect(actions.at(-1)?.type).toBe(outcome)
  }
})

test('no null gets past the client, in a reply or in a refusal', async () => {
  const body = { error: { code: 2302, moreInfo: null }, rows: [null, { id: 0, name: null }], offset: null }
  const known = { error: { code: 2302 }, rows: [{ id: 0 }] }
  const answerTo = (reply: Replies[string]) => mockStore({ replies: { 'GET things': reply } }).store.dispatch(ask)
  expect((await answerTo(body)).value).toStrictEqual(known)
  expect((await answerTo(() => null)).value).toStrictEqual({})
  expect(await answerTo(errorResponse(body)).catch(failure => failure)).toStrictEqual(known)
})

test('a reply that its transform chokes on is a failure', async () => {
  const { store, actions } = mockStore({ replies: { 'GET things': {} } })
  const onSuccess = (reply: { list: unknown[] }) => reply.list.length
  await store.dispatch({ ...ask, onSuccess }).catch(() => {})
  expect(actions.at(-1)?.type).toBe('ASK_REJECTED')
})

test.each([
  'https://elsewhere.test/r',
  '//elsewhere.test/r',
  '\\\\elsewhere.test/r',
  ' HTTP://elsewhere.test',
  'cards/../r',
])('the link %s is refused before the token can follow it', async link => {
  const { store, sent } = mockStore({ state: loggedIn() })
  await expect(store.dispatch(getReport(link, 'GET'))).rejects.toHaveProperty('error.code', 999)
  expect(sent).toEqual([])
})

test('a reply that comes after the logout reaches no reducer, and frees the loader', async () => {
  const { promise: reply, resolve } = Promise.withResolvers()
  const { store } = mockStore({ state: loggedIn(), replies: { 'GET receipt': () => reply, 'POST logout': {} } })
  const outcome = store.dispatch(getReport('receipt', 'GET'))
  store.dispatch(logout())
  resolve({ report: 'of the last customer' })
  await outcome.catch(() => {})
  expect(store.getState().reports).toEqual({ report: '' })
  expect(store.getState().requests).not.toContain('GET_REPORT')
  expect(store.getState().errors.global).toEqual({})
})

test('nor does it reach the customer who has logged in since', async () => {
  const { promise: reply, resolve } = Promise.withResolvers()
  const { store } = mockStore({ state: loggedIn(), replies: { 'GET receipt': () => reply, 'POST logout': {} } })
  const outcome = store.dispatch(getReport('receipt', 'GET'))
  store.dispatch(logout())
  store.dispatch(loginOutcome({ username: 'rui', token: 'Bearer of-rui' }, { anonymous: true }))
  expect(store.getState().session.token).toBe('Bearer of-rui')
  resolve({ report: 'of the last customer' })
  await outcome.catch(() => {})
  expect(store.getState().reports).toEqual({ report: '' })
})

test('what was refused before the login does not end the session that has begun since', async () => {
  const { promise: reply, resolve } = Promise.withResolvers()
  const refuse = errorResponse({ error: { code: 2301 } }, 401)
  const { store } = mockStore({ replies: { 'GET things': () => reply.then(refuse) } })
  const outcome = store.dispatch(ask)
  store.dispatch(loginOutcome({ token: 'Bearer new' }, { anonymous: true }))
  resolve(undefined)
  await expect(outcome).rejects.toHaveProperty('error')
  expect(store.getState().session.token).toBe('Bearer new')
  expect(store.getState().requests).toEqual([])
})

test('a reply that a reducer chokes on is a logged failure, and frees the loader', async () => {
  const { store, sent, actions } = mockStore({ state: loggedIn(), replies: { 'GET receipt': {} } })
  const request = { ...getReport('receipt', 'GET'), onSuccess: () => undefined }
  await expect(store.dispatch(request)).rejects.toThrow()
  expect(store.getState().requests).toEqual([])
  expect(actions).toContainEqual(expect.objectContaining({ type: 'GET_REPORT_REJECTED' }))
  expect(sent.at(-1)?.body).toMatchObject({ level: 'error' })
})

test('a request has the configured time-out, and repeats the bare name of a list', async () => {
  mockStore({ replies: { 'GET things': {} } })
  const request = { url: 'things', method: 'GET', params: { types: ['a', 'b'] } } as const
  const { config } = await fetch(request, { baseUrl: BASE_URL, token: null })
  expect(config.timeout).toBe(30_000)
  expect(axios.getUri(config)).toBe(`${BASE_URL}things?types=a&types=b`)
})

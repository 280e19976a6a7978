import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome, loginReply } from '@/mocks/samples'
import { clearSessionToken } from '@/reducers/session'
import { loadAccess } from './loadAccess'

const access = (): Replies => ({
  'GET app/configuration/sensitive': {},
  'GET users/permissions': { permissions: [{ operationId: 'getAccounts', input: [{ type: 'term' }] }] },
  'GET app/menus': { 'main-menu': ['current-accounts', 'term-accounts'].map(id => ({ id, title: id })) },
})

const inOrder = ['GET app/configuration/sensitive', 'GET users/permissions', 'GET app/menus', 'GET app/menus']

test('asks for one after the other, and filters the menus by the permissions that have just come', async () => {
  const underWay = new Set<string>()
  const slowly = Object.entries(access()).map(([route, reply]) => {
    const answer = async () => {
      expect([...underWay]).toEqual([])
      underWay.add(route)
      await new Promise(resolve => setTimeout(resolve, 1_000))
      underWay.delete(route)
      return reply
    }
    return [route, answer]
  })
  const { store, sent } = mockStore({ state: loggedIn(), replies: Object.fromEntries(slowly) })
  const loading = store.dispatch(loadAccess())
  for (const _ of inOrder) {
    expect(store.getState().requests).toHaveLength(1)
    await jest.advanceTimersByTimeAsync(1_000)
  }
  await loading

  expect(sent.map(({ route }) => route)).toEqual(inOrder)
  expect(sent.at(-1)).toMatchObject({ query: { language: 'EN' } })
  expect(store.getState().menu['main-menu'].result).toEqual(['term-accounts'])
})

test('asks for nothing more once the customer has logged out', async () => {
  const { store, sent } = mockStore({
    state: loggedIn(),
    replies: { ...access(), 'GET app/configuration/sensitive': () => new Promise(() => {}) },
  })
  const loading = store.dispatch(loadAccess())
  store.dispatch(clearSessionToken())
  await Promise.all([loading, jest.advanceTimersByTimeAsync(10_000)])
  expect(sent).toHaveLength(1)
})

test('a null among the permissions or the account types leaves the others standing', async () => {
  const permissions = [null, { operationId: 'getAccounts', input: [null, { type: 'term' }] }]
  const { store } = mockStore({ state: loggedIn(), replies: { ...access(), 'GET users/permissions': { permissions } } })
  await store.dispatch(loadAccess())
  expect(store.getState().menu['main-menu'].result).toEqual(['term-accounts'])
})

test.each([
  { name: 'refused', reply: errorResponse({}, 500) },
  { name: 'never answered', reply: () => new Promise(() => {}) },
])("the menus come, without loader or alert, while the rules and the web's menu are $name", async ({ reply }) => {
  let menus = 0
  const { store } = mockStore({
    state: loggedIn(),
    replies: {
      ...access(),
      'GET app/configuration/sensitive': reply,
      'GET app/menus': () => (++menus === 1 ? reply : access()['GET app/menus']),
    },
  })
  await Promise.all([store.dispatch(loadAccess()), jest.advanceTimersByTimeAsync(10_000)])
  expect(store.getState()).toMatchObject({
    menu: { loadFailed: false, 'main-menu': { result: ['term-accounts'] } },
    errors: { global: {} },
    requests: [],
  })
})

test.each([
  { route: 'GET users/permissions', reply: errorResponse({}, 403), requests: 2 },
  { route: 'GET users/permissions', reply: { permissions: { unexpected: true } }, requests: 2 },
  { route: 'GET app/menus', reply: () => '<html>Maintenance</html>', requests: 4 },
])('a failed $route keeps the session and can be made good', async ({ route, reply, requests }) => {
  const replies = { ...access(), [route]: reply }
  const { store, sent } = mockStore({ state: loggedIn(), replies })

  await expect(store.dispatch(loadAccess())).rejects.toHaveProperty('error')
  expect(sent).toHaveLength(requests)
  expect(store.getState()).toMatchObject({
    menu: { loadFailed: true, 'main-menu': { result: [] } },
    session: { token: loginReply().token },
    requests: [],
  })

  Object.assign(replies, access())
  await store.dispatch(loadAccess())
  expect(store.getState().menu).toMatchObject({ loadFailed: false, 'main-menu': { result: ['term-accounts'] } })
})

test("a login takes the previous customer's menus away at once", async () => {
  const { store } = mockStore({ state: loggedIn(), replies: access() })
  await store.dispatch(loadAccess())

  store.dispatch(loginOutcome({ username: 'rui' }))
  expect(store.getState().menu['main-menu']).toEqual({ entities: {}, result: [] })
})

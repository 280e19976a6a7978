import { verify } from 'node:crypto'
import { File, Paths } from 'expo-file-system'
import * as SecureStore from 'expo-secure-store'
import { getBankConfig } from '@/features/access/startup/getBankConfig'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { accessReplies, storeDeviceKeys } from '@/mocks/login'
import { type MockOptions, mockStore } from '@/mocks/mockStore'
import { loggedIn, loginReply, savedProfile, withProfiles } from '@/mocks/samples'
import { generateKeyPair } from '@/platform/deviceKeys'
import { files } from '@/platform/files'
import { type KeyPair, rsa } from '@/platform/rsa'
import { authByFingerPrint, authByPassword, authByPin } from './actions'

const porto = { name: 'Porto', id: '1102', release: '3.0' }
const ana = savedProfile()

function bankFor(state: MockOptions['state'], replies?: Replies) {
  const logins = Object.fromEntries(['password', 'pin', 'fingerprint'].map(way => [`POST login/${way}`, loginReply()]))
  const mocked = mockStore({ state, replies: { ...logins, ...accessReplies, ...replies } })
  return { ...mocked, routes: () => mocked.sent.map(({ route }) => route) }
}

beforeEach(() => void storeDeviceKeys())

test.each([
  { name: "a profile's database beats the configured one", database: porto, coreVersion: '1102' },
  { name: 'a profile without a database takes the configured one', database: undefined, coreVersion: '9994' },
])('$name', async ({ database, coreVersion }) => {
  const { store, sent } = bankFor(withProfiles(savedProfile({}, { database })))
  await store.dispatch(authByPin('ana', '2468'))
  expect(sent[0]?.body).toEqual({
    channel: 'INT',
    coreVersion,
    username: 'ana',
    pin: '2468',
    deviceId: 'phone-1',
    language: 'EN',
  })
  expect(JSON.stringify(sent[0]?.body)).toMatch(/"pin".*"username"/)
})

test('given parameters beat the configured ones, and never the customer or their own database', async () => {
  const given = {
    channel: 'APP',
    coreVersion: '7',
    username: 'eva',
    password: '?',
    pin: '?',
    deviceId: '?',
    random: '?',
  }
  const logins = [
    { login: authByPassword('ana', 'secret', false, given), own: { password: 'secret', coreVersion: '7' } },
    { login: authByPin('ana', '2468', given), own: { pin: '2468', coreVersion: porto.id } },
    { login: authByFingerPrint('ana', given), own: { random: expect.stringMatching(/.{36}/), coreVersion: porto.id } },
  ]
  for (const { login, own } of logins) {
    const { store, sent } = bankFor(withProfiles(savedProfile({}, { database: porto })))
    await store.dispatch(login)
    expect(sent[0]?.body).toMatchObject({ channel: 'APP', username: 'ana', deviceId: 'phone-1', ...own })
  }
})

test("the configured parameters beat the password body's fields, and yield to the PIN body's", async () => {
  const params = { channel: 'INT', coreVersion: '9994', language: 'FR' }
  const state = { ...withProfiles(ana), system: { config: { api: { params } } } }
  const bodies = []
  const given = authByPassword('ana', 'secret', false, { channel: 'APP' }, porto)
  for (const login of [authByPassword('ana', 'secret', false), authByPin('ana', '2468'), given]) {
    const { store, sent } = bankFor(state)
    await store.dispatch(login)
    bodies.push(sent[0]?.body)
  }
  expect(bodies).toMatchObject([{ language: 'FR' }, { language: 'EN' }, { channel: 'APP', coreVersion: porto.id }])
})

test.each([
  { name: 'first', startup: {}, routes: ['GET app/configuration/startup', 'POST login/password'] },
  {
    name: 'and without it no password is sent',
    startup: errorResponse({}, 500),
    routes: ['GET app/configuration/startup'],
  },
])('a configuration that failed at the start is asked for $name', async ({ startup, routes }) => {
  const bank = bankFor({ bank: { retryStartup: true } }, { 'GET app/configuration/startup': startup })
  await bank.store.dispatch(authByPassword('ana', 'secret', true)).catch(() => {})
  expect(bank.routes().slice(0, 2)).toEqual(routes)
})

test.each([
  { name: 'a new customer belongs to the database that it names', saved: {}, items: ['ana9994'] },
  { name: 'one who was saved without a database stays the same', saved: withProfiles(ana), items: ['ana'] },
])('when the configuration comes with the login, $name', async ({ saved, items }) => {
  const coreVersions = [porto, { name: 'Lisboa', id: '9994', release: '3.0' }]
  const { store } = bankFor(
    { ...saved, bank: { retryStartup: true } },
    { 'GET app/configuration/startup': { coreVersions } },
  )
  await store.dispatch(authByPassword('ana', 'secret', false))
  expect(store.getState().profiles.items).toEqual(items)
})

test('the customer sees that they wait for the keys of a new device, which stay out of the store', async () => {
  await SecureStore.setItemAsync('zelbomobile.privatekey', '')
  const made = Promise.withResolvers<KeyPair>()
  jest.spyOn(rsa, 'generateKeyPair').mockReturnValueOnce(made.promise)
  generateKeyPair()
  const { store, sent, actions } = bankFor({})
  const login = store.dispatch(authByPassword('ana', 'secret', true))
  expect(store.getState().requests).toHaveLength(1)
  expect(sent).toEqual([])

  made.resolve({ private: 'private key', public: 'public key' })
  await login
  expect(store.getState().requests).toEqual([])
  expect(JSON.stringify(actions)).not.toContain('private key')
})

test.each([
  { name: 'a record without a token', reply: loginReply({ token: '' }) },
  { name: 'a token that is no text', reply: { ...loginReply(), token: 7 } },
  { name: "a proxy's page", reply: '<html>Welcome to the hotel</html>' },
  { name: 'nothing', reply: null },
])('$name is no login, though it comes with 200', async ({ reply }) => {
  const { store, routes } = bankFor({}, { 'POST login/password': () => reply })
  await expect(store.dispatch(authByPassword('ana', 'secret', false))).rejects.toMatchObject({ error: { code: 999 } })
  expect(routes()).toEqual(['POST login/password'])
  expect(store.getState()).toMatchObject({ session: { user: '' }, profiles: { items: [] } })
})

test.each([
  { sessionTimeout: -1, timeout: 300_000 },
  { sessionTimeout: 0, timeout: 300_000 },
  { sessionTimeout: 2 ** 31, timeout: 2 ** 31 - 1 },
])('a session of $sessionTimeout ms lasts $timeout', async ({ sessionTimeout, timeout }) => {
  const { store } = bankFor({}, { 'POST login/password': loginReply({ sessionTimeout }) })
  await store.dispatch(authByPassword('ana', 'secret', false))
  expect(store.getState().session.timeout).toBe(timeout)
})

test('a session that is still held ends before the next customer logs in', async () => {
  const held = loggedIn(savedProfile({}, { isGuest: true }))
  const { store, sent } = bankFor(
    { ...held, session: { ...held.session, anonymous: true } },
    { 'POST logout': {}, 'POST login/password': loginReply({ username: 'rui', token: 'of Rui' }) },
  )
  await store.dispatch(authByPassword('rui', 'secret', false))
  expect(sent.slice(0, 3)).toMatchObject([
    { route: 'POST logout', authorization: held.session.token },
    { route: 'POST login/password', authorization: undefined },
    { authorization: 'of Rui' },
  ])
  expect(store.getState().profiles.items).toEqual(['rui'])
})

test('a login leaves no document of an earlier session on the phone', async () => {
  const { uri } = await files.write('statement.pdf', 'application/pdf', btoa('%PDF'))
  const statement = new File(uri)
  expect([uri.startsWith(Paths.cache.uri), statement.exists]).toEqual([true, true])
  await bankFor(withProfiles(ana)).store.dispatch(authByPin('ana', '2468'))
  expect(statement.exists).toBe(false)
})

test('every fingerprint login signs a challenge of its own with the key that the bank knows', async () => {
  const publicKey = storeDeviceKeys()
  const challenges = new Set()
  for (const _ of [1, 2]) {
    const { store, sent } = bankFor(withProfiles(ana))
    await store.dispatch(authByFingerPrint('ana'))
    const { random, signature, ...rest } = Object(sent[0]?.body)
    expect(rest).toEqual({ channel: 'INT', coreVersion: '9994', username: 'ana', deviceId: 'phone-1', language: 'EN' })
    expect(verify('sha1', Buffer.from(random), publicKey, Buffer.from(signature, 'base64'))).toBe(true)
    challenges.add(random)
  }
  expect(challenges.size).toBe(2)
})

test('without its keys the device says that the fingerprint failed, and still takes the password', async () => {
  const { store, sent } = bankFor(withProfiles(ana))
  const fails = () => jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('The key store is locked'))

  fails()
  await expect(store.dispatch(authByFingerPrint('ana'))).rejects.toBeDefined()
  expect(sent).toEqual([])
  expect(store.getState().errors.global.code).toBe(999)

  fails()
  await store.dispatch(authByPassword('ana', 'secret', false))
  expect(sent[0]?.body).not.toHaveProperty('deviceId')
})

test('a secure store that never answers holds a login up for half a minute at most', async () => {
  jest.mocked(SecureStore.getItemAsync).mockReturnValueOnce(new Promise(() => {}))
  const { store, sent } = bankFor({})
  store.dispatch(authByPassword('ana', 'secret', false))
  await jest.advanceTimersByTimeAsync(29_000)
  expect(sent).toEqual([])
  await jest.advanceTimersByTimeAsync(1000)
  expect(sent[0]).toMatchObject({
    route: 'POST login/password',
    body: expect.not.objectContaining({ deviceId: 'phone-1' }),
  })
})

test('null in the replies of a login means absent', async () => {
  const { store } = bankFor(
    { ...withProfiles(ana) },
    {
      'POST login/password': { ...loginReply(), name: null, sessionTimeout: null },
      'GET app/configuration/startup': { coreVersions: null, inputTypes: { pin: null } },
      'GET app/configuration/sensitive': { password: null, confirmationKey: { length: null } },
      'GET users/permissions': { permissions: null },
    },
  )
  const defaults = store.getState().bank
  await store.dispatch(getBankConfig())
  await store.dispatch(authByPassword('ana', 'secret', false))
  const { bank, session, profiles } = store.getState()
  expect([profiles.entities.ana?.name, session.timeout]).toEqual(['ana', 300_000])
  expect(bank).toEqual({ ...defaults, retryStartup: false })
})

import * as LocalAuthentication from 'expo-local-authentication'
import { addNetworkStateListener } from 'expo-network'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { systemSpecsFixtures } from '@/mocks/samples'
import { getKeys } from '@/platform/deviceKeys'
import { type KeyPair, rsa } from '@/platform/rsa'
import { secureStorage } from '@/platform/secureStorage'
import { getApiParams } from '@/reducers/system'
import { getBankConfig } from './getBankConfig'
import { hasUsableConfig, startAhead, startup } from './startup'

jest.mock('expo-local-authentication', () => ({ hasHardwareAsync: jest.fn(async () => false) }))

const STARTUP = 'GET app/configuration/startup'
const pair = { private: 'private key', public: 'public key' }
const generate = jest.spyOn(rsa, 'generateKeyPair')
const configText = (fields?: object) => JSON.stringify({ ...systemSpecsFixtures.config, ...fields })

async function start(config = configText(), replies?: Replies) {
  const { store, sent } = mockStore({
    replies: { 'GET http://bank.test/remote-config': { config }, [STARTUP]: { pin: true }, ...replies },
  })
  const mustUpdate = await store.dispatch(startup())
  return { mustUpdate, state: store.getState(), asked: sent.filter(({ route }) => route === STARTUP) }
}

beforeEach(async () => {
  await getKeys()
  await secureStorage.setItem('zelbomobile.privatekey', '')
  generate.mockReset().mockResolvedValue(pair)
})

test.each([
  { minVersion: 1_04_00, outdated: false },
  { minVersion: 1_04_01, outdated: true },
  { minVersion: 99_99, outdated: false },
  { minVersion: undefined, outdated: false },
  { minVersion: 'soon', outdated: false },
])('version 1.4.0 against the minimum $minVersion', async ({ minVersion, outdated }) => {
  const { mustUpdate, asked } = await start(configText({ minVersion }))
  expect(mustUpdate).toBe(outdated)
  expect(asked.map(({ query }) => query)).toEqual(outdated ? [] : [{ coreVersion: '9994', channel: 'INT' }])
})

test.each(['{"api":', 'null', '{}', configText({ api: { baseUrl: 'http://bank.test/v1/' } })])(
  'the configuration %s is not usable, and the bank is not asked',
  async config => {
    const { mustUpdate, state, asked } = await start(config)
    expect([mustUpdate, hasUsableConfig(state), asked]).toEqual([false, false, []])
  },
)

test('a null in the configuration is absent, so that it cannot switch the time-out off', async () => {
  const { state } = await start(configText({ api: { ...systemSpecsFixtures.config.api, timeout: null } }))
  expect(state.system.config.api).not.toHaveProperty('timeout')
})

test('databases that come as no list keep nobody out', async () => {
  const { bank } = (await start(configText(), { [STARTUP]: { coreVersions: { id: '1102' } } })).state
  expect(bank).toMatchObject({ retryStartup: false, coreVersions: [] })
})

test('a failing sensor, key generation and bank do not cost the configuration', async () => {
  jest.mocked(LocalAuthentication.hasHardwareAsync).mockRejectedValueOnce(new Error('no driver'))
  generate.mockRejectedValue(new Error('no entropy'))
  const { mustUpdate, state } = await start(configText({ paginationLimit: 7 }), { [STARTUP]: errorResponse({}, 500) })
  expect(mustUpdate).toBe(false)
  expect(state.system).toMatchObject({ biometrics: { available: false }, config: { paginationLimit: 7 } })
  expect(state.bank.retryStartup).toBe(true)
  expect(await getKeys()).toEqual({})
})

test('a sensor that never answers holds the start up for half a minute at most', async () => {
  jest.mocked(LocalAuthentication.hasHardwareAsync).mockReturnValueOnce(new Promise(() => {}))
  const onStarted = jest.fn()
  start().then(onStarted)
  await jest.advanceTimersByTimeAsync(29_000)
  expect(onStarted).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1000)
  expect(onStarted).toHaveBeenCalledWith(expect.objectContaining({ mustUpdate: false }))
})

test('the start does not wait for the keys, their readers do, and a second start makes no second pair', async () => {
  const made = Promise.withResolvers<KeyPair>()
  generate.mockReturnValue(made.promise)
  await start()
  await start()
  const keys = getKeys()
  made.resolve(pair)
  expect(await keys).toMatchObject({ publicKey: 'public key' })
  expect(generate).toHaveBeenCalledTimes(1)
})

test.each([
  { name: 'is taken over', changes: [], runs: 1 },
  { name: 'is made anew after a loss of the network', changes: [false, true], runs: 2 },
])('a start that has left ahead $name', async ({ changes, runs }) => {
  const { store, sent } = mockStore({
    replies: { 'GET http://bank.test/remote-config': { config: configText() }, [STARTUP]: {} },
  })
  store.dispatch(startAhead())
  const report = jest.mocked(addNetworkStateListener).mock.lastCall?.[0]
  for (const isConnected of changes) {
    report?.({ isConnected })
    await jest.advanceTimersByTimeAsync(2000)
  }
  await store.dispatch(startup())
  expect(sent.filter(({ route }) => route === 'GET http://bank.test/remote-config')).toHaveLength(runs)
})

test('the database whose configuration was loaded is the one that later requests name', async () => {
  const { store, sent } = mockStore({ replies: { [STARTUP]: {} } })
  await store.dispatch(getBankConfig('EN', '1102'))
  expect(sent[0]?.query).toEqual({ coreVersion: '1102', channel: 'INT', language: 'EN' })
  expect(getApiParams(store.getState())?.coreVersion).toBe('1102')
})

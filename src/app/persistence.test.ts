import AsyncStorage from '@react-native-async-storage/async-storage'
import { Permissions } from '@/api/Permissions'
import { loginOutcome, systemSpecsFixtures } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { cipher } from '@/platform/cipher'
import { EDIT_PROFILE_DETAILS, GET_PROFILE_DETAILS, GET_USER_PERMISSIONS } from '@/reducers/profiles/types'
import { setSystemSpecs } from '@/reducers/system'
import type { Migrations } from './persistence'
import { storeFactory } from './storeFactory'

const component = createSwitchNavigator({ Home: { screen: () => null } })
const writes = () => jest.advanceTimersByTimeAsync(0)

async function start(migrations?: Migrations) {
  await writes()
  const { store } = storeFactory({ component, migrations })
  // No read takes longer.
  await jest.advanceTimersByTimeAsync(30_000)
  return store
}

const savedUsers = async () => (await start()).getState().profiles.items

beforeEach(async () => {
  await AsyncStorage.clear()
  const store = await start()
  store.dispatch(setSystemSpecs(systemSpecsFixtures))
  store.dispatch(loginOutcome())
  await writes()
})

test('a restart brings back the saved users and the configuration, and nothing of the session', async () => {
  const { profiles, system, session } = (await start()).getState()
  expect(profiles).toMatchObject({ items: ['ana'], showSetupPrompt: false })
  expect(system).toEqual(systemSpecsFixtures)
  expect(session.token).toBeNull()
  expect(JSON.stringify(profiles)).not.toContain('secret-token')
  const stored = (await AsyncStorage.getItem('root')) ?? ''
  expect(stored + Buffer.from(stored, 'base64')).not.toContain('showSetupPrompt')
})

test("neither the customer's details nor the outcome of changing them are written", async () => {
  const store = await start()
  store.dispatch({ type: GET_PROFILE_DETAILS.FULFILLED, payload: { email: 'ana@example.com' } })
  store.dispatch({ type: EDIT_PROFILE_DETAILS.REJECTED, payload: { error: { code: 2302 } }, meta: {} })
  expect(store.getState().profiles).toMatchObject({ details: { email: 'ana@example.com' }, status: { error: {} } })
  const { details, status } = (await start()).getState().profiles
  expect([details, status]).toEqual([{}, {}])
})

test.each([
  { name: 'is never written', username: 'guest' },
  { name: 'stays if saved already', username: 'ana' },
])('a customer who chose not to be saved $name, even if the process is killed', async ({ username }) => {
  const store = await start()
  store.dispatch(loginOutcome({ username, name: 'Ana Lopes' }, { anonymous: true }))
  expect(await savedUsers()).toEqual(['ana'])
})

test('thirty customers stay with all their rights, and with the photos that an item of Android has room for', async () => {
  const store = await start()
  const photo = 'data:image/png;base64,'.padEnd(125_000, 'A')
  for (let index = 1; index < 30; index += 1) {
    store.dispatch(loginOutcome({ username: `user ${index}`, photo: index === 1 ? photo.repeat(30) : photo }))
    store.dispatch({ type: GET_USER_PERMISSIONS.FULFILLED, payload: { permissions: Object.values(Permissions) } })
  }

  await writes()
  expect((await AsyncStorage.getItem('root'))?.length).toBeLessThan(2 ** 21)
  const { items, entities } = (await start()).getState().profiles
  expect(items).toHaveLength(30)
  expect(Object.values(entities).filter(({ image }) => image === photo)).toHaveLength(8)
})

test.each([
  { name: 'fails once', read: () => Promise.reject(new Error('busy')) },
  { name: 'is answered too late', read: () => new Promise<null>(resolve => setTimeout(resolve, 30_001, null)) },
])('a start whose read $name costs no saved user, whoever logs in meanwhile', async ({ read }) => {
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(read)
  const store = await start()
  expect(store.getState().profiles.items).toEqual([])
  await jest.advanceTimersByTimeAsync(1)
  store.dispatch(loginOutcome({ username: 'rui' }))
  expect(await savedUsers()).toEqual(['ana'])
})

test('a start whose read fails once saves its customer where there was none before', async () => {
  await AsyncStorage.clear()
  ;(await start()).dispatch(setSystemSpecs(systemSpecsFixtures))
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(() => Promise.reject(new Error('busy')))
  const store = await start()
  store.dispatch(loginOutcome({ username: 'rui' }))
  expect(await savedUsers()).toEqual(['rui'])
})

test('a start that can never read the saved users spares them until it saves one itself', async () => {
  await AsyncStorage.setItem('root', await cipher.encrypt('{}', '07'.repeat(32)))
  const lost = await AsyncStorage.getItem('root')
  const store = await start()
  store.dispatch(setSystemSpecs(systemSpecsFixtures))
  await writes()
  expect(await AsyncStorage.getItem('root')).toBe(lost)
  store.dispatch(loginOutcome({ username: 'rui' }))
  expect(await savedUsers()).toEqual(['rui'])
})

test('what has not changed is not written again', async () => {
  const store = await start()
  jest.mocked(AsyncStorage.setItem).mockClear()
  store.dispatch(setSystemSpecs({ ...systemSpecsFixtures }))
  store.dispatch({ type: GET_PROFILE_DETAILS.FULFILLED, payload: { email: 'ana@example.com' } })
  await writes()
  expect(AsyncStorage.setItem).not.toHaveBeenCalled()
})

test('each migration runs once, in order', async () => {
  const append =
    (letter: string): Migrations[number] =>
    state => ({ ...state, profiles: { ...state.profiles, default: state.profiles.default + letter } })
  const store = await start({ 2: append('b'), 1: append('a') })
  store.dispatch(setSystemSpecs({ ...systemSpecsFixtures }))
  const later = await start({ 1: append('a'), 2: append('b'), 3: append('c') })
  expect(later.getState().profiles.default).toBe('anaabc')
})

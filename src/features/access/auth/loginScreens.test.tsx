import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as Sensor from 'expo-local-authentication'
import { getItemAsync } from 'expo-secure-store'
import { Alert, Linking, Platform } from 'react-native'
import { become } from '@/mocks/become'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { accessReplies, storeDeviceKeys } from '@/mocks/login'
import type { MockOptions } from '@/mocks/mockStore'
import { fill, press, renderScreens } from '@/mocks/renderScreens'
import { loginReply, savedProfile, withProfiles } from '@/mocks/samples'
import { goBack, navigate } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import AuthPinScreen from './AuthPinScreen'
import AuthUserPwdScreen from './AuthUserPwdScreen'

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: jest.fn(async () => true),
  SecurityLevel: { BIOMETRIC_STRONG: 3 },
  getEnrolledLevelAsync: async () => 3,
  supportedAuthenticationTypesAsync: async () => [],
  authenticateAsync: jest.fn(),
  cancelAuthenticate: jest.fn(async () => {}),
}))

const navigator = createStackNavigator({
  Home: { screen: () => null },
  AuthPin: { screen: AuthPinScreen },
  AuthUserPwd: { screen: AuthUserPwdScreen },
  Contacts: { screen: () => null },
  Private: { screen: () => null },
})

async function open(to: ReturnType<typeof navigate>, state: MockOptions['state'], replies?: Replies) {
  const app = await renderScreens(navigator, { state, replies: { ...accessReplies, ...replies } })
  await act(async () => void app.store.dispatch(to))
  return app
}

function profileWith(setup: { pin?: boolean; fingerprint?: boolean; completed?: boolean }) {
  const profile = savedProfile({ hasPin: setup.pin })
  Object.assign(profile.settings.auth.setup, { completed: true }, setup)
  return profile
}

/** Opens the login of a customer with a fingerprint. The sensor reads until the test gives its result. */
async function openSensor({ pin = true, lock, replies }: { pin?: boolean; lock?: string; replies?: Replies } = {}) {
  const read = Promise.withResolvers<Sensor.LocalAuthenticationResult>()
  jest.mocked(Sensor.authenticateAsync).mockReturnValue(read.promise)
  const profile = { ...profileWith({ pin, fingerprint: true }), fingerprintLock: lock }
  const app = await open(navigate('Auth', { profile }), withProfiles(profile), replies)
  return { ...app, sense: (result: Sensor.LocalAuthenticationResult) => act(async () => read.resolve(result)) }
}

type Opened = Awaited<ReturnType<typeof openSensor>>

const dialog = () => screen.queryByText('Use your fingerprint to log in')
const dialogGone = () => waitFor(() => expect(dialog()).toBeNull())

beforeEach(() => {
  jest.clearAllMocks()
  jest.replaceProperty(Platform, 'OS', 'android')
  storeDeviceKeys()
})

describe('the fingerprint', () => {
  test.each([
    { name: 'PIN', pin: true },
    { name: 'password', pin: false },
  ])('logs in from the $name screen', async ({ pin }) => {
    const { sense, sent, store } = await openSensor({ pin, replies: { 'POST login/fingerprint': loginReply() } })
    expect(dialog()).toBeOnTheScreen()
    expect(sent).toEqual([])

    await sense({ success: true })
    await waitFor(() => expect(sent).toHaveLength(5))
    expect(store.getState()).toMatchObject({
      session: { user: 'ana' },
      profiles: { entities: { ana: { fingerprintLock: expect.any(String) } } },
    })
    expect(Sensor.authenticateAsync).toHaveBeenCalledTimes(1)
  })

  test.each([
    { name: 'cancelling', leave: () => fireEvent.press(screen.getByTestId('cancel')) },
    { name: 'losing the screen', leave: ({ store }: Opened) => act(async () => void store.dispatch(goBack())) },
  ])('$name releases the sensor, and a late finger counts for nothing', async ({ leave }) => {
    const app = await openSensor()
    await leave(app)
    expect(Sensor.cancelAuthenticate).toHaveBeenCalledTimes(1)
    await app.sense({ success: true })
    await dialogGone()
    expect(app.actions.filter(({ type }) => type.startsWith('AUTH_BY'))).toEqual([])
  })

  test.each(['lockout', 'user_cancel'] as const)('%s leaves the PIN to type', async error => {
    const { sense, sent } = await openSensor()
    await sense({ success: false, error })
    await dialogGone()
    expect(screen.getByTestId('inputPin0')).toBeOnTheScreen()
    expect(sent).toEqual([])
  })

  test.each([
    { name: 'PIN', pin: true, field: 'inputPin0' },
    { name: 'password', pin: false, field: 'password' },
  ])('is off once the phone has learned another one: the customer is told, and types the $name', async row => {
    const { store, sent } = await openSensor({ ...row, lock: 'dropped' })
    await waitFor(() => expect(store.getState().errors.global.coreMessages).toEqual([expect.stringMatching(/changed/)]))
    expect(store.getState().profiles.entities.ana).toMatchObject({
      settings: { auth: { setup: { fingerprint: false } } },
    })
    expect(jest.mocked(getItemAsync).mock.lastCall?.[1]).toMatchObject({ keychainService: 'dropped' })
    expect(screen.getByTestId(row.field)).toBeOnTheScreen()
    expect(Sensor.authenticateAsync).not.toHaveBeenCalled()
    expect(sent).toEqual([])
  })

  test('is asked for only once the customer is back, and not if they have given the login up', async () => {
    become('background')
    const left = await openSensor()
    expect(Sensor.authenticateAsync).not.toHaveBeenCalled()
    await act(async () => become('active'))
    expect(Sensor.authenticateAsync).toHaveBeenCalledTimes(1)
    await left.unmount()

    become('background')
    await (await openSensor()).unmount()
    become('active')
    await jest.advanceTimersByTimeAsync(0)
    expect(Sensor.authenticateAsync).toHaveBeenCalledTimes(1)
  })

  test('is not asked for without a sensor', async () => {
    jest.mocked(Sensor.hasHardwareAsync).mockResolvedValueOnce(false)
    await openSensor()
    expect(dialog()).toBeNull()
    expect(Sensor.authenticateAsync).not.toHaveBeenCalled()
  })

  test("has only the system's dialog on iOS, and the bank's refusal is told", async () => {
    jest.replaceProperty(Platform, 'OS', 'ios')
    const refusal = errorResponse({ error: { code: 2303 } })
    const { sense } = await openSensor({ replies: { 'POST login/fingerprint': refusal } })
    expect(dialog()).toBeNull()
    await sense({ success: true })
    await waitFor(() => screen.getByText('Failed login'))
  })
})

const alert = jest
  .spyOn(Alert, 'alert')
  .mockName('the alert')
  .mockImplementation(() => {})

async function nextAlert() {
  await waitFor(() => expect(alert).toHaveBeenCalled())
  const [title, , buttons = []] = alert.mock.lastCall ?? ['']
  return { title, buttons }
}

test('the PIN screen offers a setup that is still open', async () => {
  const profile = profileWith({ pin: true, completed: false })
  await open(navigate('Auth', { profile }), withProfiles(profile), {
    'POST login/pin': loginReply(),
    'PUT devices': {},
  })
  await fill({ inputPin0: '2468' })
  const { title, buttons } = await nextAlert()
  expect(title).toBe('Initial setup')
  await act(async () => buttons[0]?.onPress?.())
})

describe('the new user', () => {
  const newUser = navigate('AuthUserPwd')

  test('leaves no password under another screen', async () => {
    const { store } = await open(newUser, {})
    await fireEvent.changeText(screen.getByTestId('password'), 'secret')
    await act(async () => void store.dispatch(navigate('Contacts')))
    expect(screen.getByTestId('password', { includeHiddenElements: true })).toHaveDisplayValue('')
  })

  test('is known to the bank by the name as typed, but for the blank that a keyboard adds', async () => {
    const refusal = errorResponse({ error: { code: 2303 } })
    const { sent } = await open(newUser, withProfiles(savedProfile()), { 'POST login/password': refusal })
    await fireEvent.changeText(screen.getByTestId('username'), 'Ana ')
    await fireEvent.changeText(screen.getByTestId('password'), 'secret ')
    await fireEvent.press(screen.getByTestId('login'))
    await waitFor(() => expect(sent[0]?.body).toMatchObject({ username: 'Ana', password: 'secret ' }))
  })

  test('gets the first of the databases that come late, with its configuration', async () => {
    const startup = { coreVersions: [{ name: 'Lisboa', id: '1102', release: '3.0' }] }
    const state = { system: { config: { features: { database: true } } } }
    const { store, sent } = await open(newUser, state, { 'GET app/configuration/startup': startup })
    expect(screen.queryByTestId('database')).toBeNull()

    await act(async () => void store.dispatch({ type: 'GET_BANK_CONFIG_FULFILLED', payload: startup, meta: {} }))
    expect(screen.getByTestId('database')).toHaveAccessibleName('Database: Lisboa - 1102')
    await waitFor(() => expect(sent).toMatchObject([{ query: { coreVersion: '1102', language: 'EN' } }]))
  })

  test("calls the bank's phone to open an account", async () => {
    const entries = [
      { id: 1, type: 7, contact: 'help@example.com' },
      { id: 2, type: 8, contact: '+351 210 000 000' },
    ]
    await open(newUser, {
      system: { config: { features: { openBankAccountAlert: true } } },
      bank: {
        recoveryContacts: {
          contacts: [{ id: 1, order: 1, state: true, title: 'Help', contacts: entries }],
          types: [{ id: 8, type: 'phone', description: 'Phone' }],
        },
      },
    })
    const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
    await press('disclaimer')
    const { buttons } = await nextAlert()
    buttons[1]?.onPress?.()
    expect(dial).toHaveBeenCalledWith('tel:+351210000000')
  })

  const phone = { id: 8, type: 'phone' }
  test.each([
    { name: 'kinds', recoveryContacts: { types: null, contacts: [{ contacts: [{ type: null, contact: 'a@b.c' }] }] } },
    { name: 'groups', recoveryContacts: { types: [phone], contacts: null } },
    { name: 'entries', recoveryContacts: { types: [phone], contacts: [{ contacts: null }] } },
  ])(
    'is told how to open an account, without a call, when the contacts have no $name',
    async ({ recoveryContacts }) => {
      const { store } = await open(newUser, { system: { config: { features: { openBankAccountAlert: true } } } })
      const loaded = { type: 'GET_BANK_CONFIG_FULFILLED', payload: { recoveryContacts }, meta: {} }
      await act(async () => void store.dispatch(loaded))
      await press('disclaimer')
      const { buttons } = await nextAlert()
      expect(buttons.map(({ text }) => text)).toEqual(['Cancel'])
      buttons[0]?.onPress?.()
    },
  )

  test('sees a database without a name by its id', async () => {
    const bank = { coreVersions: [{ id: '1102', name: '', release: '3.0' }] }
    await open(newUser, { system: { config: { features: { database: true } } }, bank })
    expect(screen.getByTestId('database')).toHaveAccessibleName('Database: 1102')
  })
})

test.each([
  { name: 'without a list of databases, under the configured one', username: 'ana' },
  { name: 'with the blank that a keyboard adds', username: 'ana ' },
])('a saved customer is not let in as a new one $name', async ({ username }) => {
  const profile = savedProfile({}, { database: { name: 'Lisboa', id: '9994', release: '3.0' } })
  const { sent } = await open(navigate('AuthUserPwd', {}), withProfiles(profile))
  await fireEvent.changeText(await screen.findByTestId('username'), username)
  await fireEvent.changeText(screen.getByTestId('password'), 'secret')
  await fireEvent.press(screen.getByTestId('login'))
  expect(await screen.findByText(/already/i)).toBeTruthy()
  expect(sent).toEqual([])
})

test.each([
  { name: 'PIN', pin: true, field: 'inputPin0' },
  { name: 'password', pin: false, field: 'password' },
])('the $name can be typed though the greeting above it cannot be drawn', async ({ pin, field }) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const profile = Object.assign(profileWith({ pin }), { welcomeName: ['Ana'] })
  await open(navigate('Auth', { profile }), withProfiles(profile))
  expect(await screen.findByTestId(field)).toBeOnTheScreen()
  expect(screen.queryByTestId('profileCard')).toBeNull()
})

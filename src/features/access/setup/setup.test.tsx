import { act, fireEvent, screen } from '@testing-library/react-native'
import * as LocalAuthentication from 'expo-local-authentication'
import { ActionSheetIOS, Alert } from 'react-native'
import type { LoginReply } from '@/api/records/login'
import { logout } from '@/features/access/auth/logout'
import { errorResponse, noConnection, type Replies } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { loginOutcome } from '@/mocks/samples'
import { goBack, navigate } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { UPDATE_PASSWORD } from '@/reducers/authSetupTypes'
import type { AppDispatch } from '@/reducers/hooks'
import { clearSessionToken, expireSession } from '@/reducers/session'
import defaultPictures from './defaultPictures.json'
import { Setup } from './Setup'
import { useSetupPrompt } from './useSetupPrompt'

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  SecurityLevel: { BIOMETRIC_STRONG: 3 },
  getEnrolledLevelAsync: async () => 3,
  supportedAuthenticationTypesAsync: async () => [2],
  authenticateAsync: jest.fn(),
}))
jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: async () => ({ granted: false }) }))

function Login() {
  useSetupPrompt()
  return null
}

const Public = createStackNavigator({
  AuthPin: { screen: Login },
  AuthUserPwd: { screen: Login },
  ExpirePassword: { screen: Login, params: { mode: 'password' } },
  Setup: { screen: Setup },
})
const navigator = createSwitchNavigator({ Public: { screen: Public }, Private: { screen: () => null } })

const alert = jest.spyOn(Alert, 'alert')
const alertTitles = () => alert.mock.calls.map(([title]) => title)

async function answer(text: string) {
  await act(async () => alert.mock.lastCall?.[2]?.find(button => button.text === text)?.onPress?.())
  await settle()
}

// The header's action comes first, the carousel's button second.
const next = () => pressNext(0)
const turnPage = () => pressNext(1)

async function pressNext(position: number) {
  const target = screen.getAllByTestId('next')[position]
  if (target) await fireEvent.press(target)
  await settle()
}

async function logIn(reply?: Partial<LoginReply>, replies?: Replies) {
  const { store, sent } = await renderScreens(navigator, {
    state: { bank: { pin: true, fingerprint: true }, system: { biometrics: { available: true, type: 'Face ID' } } },
    replies: { 'PUT devices': {}, 'POST logout': {}, ...replies },
  })
  await act(async () => store.dispatch(navigate('AuthUserPwd')))
  await act(async () => store.dispatch(loginOutcome(reply)))
  return {
    store,
    bodies: (route: string) => sent.filter(request => request.route === route).map(({ body }) => body),
    route: () => getCurrentRoute(store.getState().nav).routeName,
    profile: () => store.getState().profiles.entities.ana,
    flags: () => store.getState().profiles.entities.ana?.settings.auth,
  }
}

async function configure(reply?: Partial<LoginReply>, replies?: Replies) {
  const phone = await logIn(reply, replies)
  await settle()
  await answer('Configure')
  return phone
}

/** A reply that is a failure the first time. */
const once = (failure: object) => jest.fn().mockReturnValueOnce(failure).mockReturnValue({})

beforeEach(() => {
  alert.mockClear()
})

describe('the prompt', () => {
  test('comes once for all mounted login screens, and its refusal passes every step for good', async () => {
    const phone = await logIn()
    // The login form takes no press until then.
    expect(phone.store.getState().requests).toContain('WAIT_FOR_SETUP_PROMPT')
    await settle()
    await answer('Cancel')

    expect(phone.store.getState().requests).toEqual([])
    expect(alertTitles()).toEqual(['Initial setup'])
    expect(phone.route()).toBe('Private')
    expect(phone.flags()).toMatchObject({
      setup: { completed: true, image: true, balance: false, pin: false, fingerprint: false },
      skip: { balance: true, pin: true, fingerprint: true },
    })
  })

  test('waits for an expired password to be changed', async () => {
    const phone = await logIn({ passwordExpired: true })
    await settle()
    expect(alertTitles()).toEqual([])

    await act(async () => phone.store.dispatch({ type: UPDATE_PASSWORD.FULFILLED, payload: {}, meta: {} }))
    await settle()
    await answer('Configure')
    expect(alertTitles()).toEqual(['Initial setup'])
    expect(phone.route()).toBe('ProfileSetup')
  })

  test.each([
    { name: 'a logout', leave: (dispatch: AppDispatch) => dispatch(logout()) },
    { name: 'a step back, which ends the session,', leave: (dispatch: AppDispatch) => dispatch(goBack()) },
  ])('does not come after $name but at the next login', async ({ leave }) => {
    const phone = await logIn()
    await act(async () => leave(phone.store.dispatch))
    await settle()
    expect(alertTitles()).toEqual([])
    expect(phone.store.getState().session.user).toBe('')

    await act(async () => phone.store.dispatch(loginOutcome()))
    await settle()
    await answer('Configure')
    expect(alertTitles()).toEqual(['Initial setup'])
  })

  test.each([
    { name: 'a logout', end: (dispatch: AppDispatch) => dispatch(logout()), route: 'AuthPin' },
    { name: 'a lost token', end: (dispatch: AppDispatch) => dispatch(clearSessionToken()), route: 'AuthUserPwd' },
    { name: "the session's time", end: (dispatch: AppDispatch) => dispatch(expireSession()), route: 'AuthUserPwd' },
  ])('takes no answer after $name', async ({ end, route }) => {
    const phone = await logIn()
    await settle()
    await act(async () => end(phone.store.dispatch))
    await answer('Configure')

    expect(phone.route()).toBe(route)
    expect(phone.flags()?.setup.completed).toBe(false)
  })
})

describe('the photo', () => {
  test('counts only once the bank has taken it', async () => {
    const phone = await configure({}, { 'PUT users/settings/photo': once(errorResponse({ error: { code: 2300 } })) })
    for (const _ of defaultPictures.slice(0, 3)) await turnPage()
    await next()
    expect(screen.getByText(/could not be saved/)).toBeOnTheScreen()
    expect(phone.profile()).toMatchObject({ image: '', settings: { auth: { setup: { image: false } } } })

    await next()
    const photo = defaultPictures[2]
    expect(phone.bodies('PUT users/settings/photo')).toEqual([{ photo }, { photo }])
    expect(phone.profile()?.image).toBe(photo)
    expect(phone.route()).toBe('QuickBalanceSetup')
  })

  test('is waited for; one that cannot be taken is told of, and the step can still be passed', async () => {
    const sheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation(() => {})
    const phone = await configure()
    await press('openPicker')
    await next()
    expect(phone.route()).toBe('ProfileSetup')
    await act(async () => sheet.mock.lastCall?.[1](0))
    await settle()
    expect(screen.getByText(/could not be opened/)).toBeOnTheScreen()

    await next()
    expect(phone.bodies('PUT users/settings/photo')).toEqual([])
    expect(phone.route()).toBe('QuickBalanceSetup')
  })
})

test('quick balances are announced once the bank has switched them on, and after a logout lead nowhere', async () => {
  const phone = await configure({ photo: 'p' }, { 'PUT users/settings/balance': once(noConnection) })
  await press('activateQuickBalances')
  expect(screen.getByText(/could not be activated/)).toBeOnTheScreen()
  expect(phone.flags()?.setup.balance).toBe(false)

  await press('activateQuickBalances')
  expect(phone.route()).toBe('QuickBalanceSetup')
  await answer('OK')
  expect(alertTitles()).toEqual(['Initial setup', 'Quick balances are active'])
  expect(phone.route()).toBe('SetupPin')

  await act(async () => phone.store.dispatch(logout()))
  await answer('OK')
  expect(phone.route()).toBe('AuthPin')
})

describe('the PIN', () => {
  const untilPin = { photo: 'p', showPreLoginBalance: true }

  test('is sent only when it is typed twice alike, after any number of slips', async () => {
    const phone = await configure(untilPin, { 'POST users/settings/pin': {} })
    await fill({ inputPin0: '1234' })
    for (const slip of ['1243', '1243']) {
      await fill({ inputPin0: slip })
      expect(screen.getByText('These fields do not match')).toBeOnTheScreen()
      expect(screen.getByTestId('inputPin3')).toHaveDisplayValue('')
    }
    await fill({ inputPin0: '1234' })

    expect(phone.bodies('POST users/settings/pin')).toEqual([{ pin: '1234' }])
    expect(phone.route()).toBe('SetupFingerprint')
  })

  const tooEasy = { error: { code: 2300, coreMessages: ['Too easy to guess', 'E-12'] } }

  test.each([
    { name: 'refuses', refusal: errorResponse(tooEasy) },
    { name: 'refuses under a 200', refusal: tooEasy },
  ])('that the bank $name can be replaced by another', async ({ refusal }) => {
    const phone = await configure(untilPin, { 'POST users/settings/pin': once(refusal) })
    await fill({ inputPin0: '1111' })
    await fill({ inputPin0: '1111' })
    expect(screen.getByText('Too easy to guess')).toBeOnTheScreen()
    expect(phone.flags()?.setup.pin).toBe(false)

    await press('chooseAnotherPin')
    await fill({ inputPin0: '2580' })
    expect(screen.queryByText('Too easy to guess')).toBeNull()
    await fill({ inputPin0: '2580' })
    expect(phone.bodies('POST users/settings/pin')).toEqual([{ pin: '1111' }, { pin: '2580' }])
    expect(phone.flags()).toMatchObject({ setup: { pin: true }, disabled: { pin: false } })
  })
})

describe('the fingerprint', () => {
  const untilFingerprint = { photo: 'p', showPreLoginBalance: true, hasPin: true }
  const sensor = jest.mocked(LocalAuthentication.authenticateAsync)

  test('is set up by a recognised read, which a cancelled or failed one does not stand in the way of', async () => {
    const phone = await configure(untilFingerprint)
    const problem = () => phone.store.getState().errors.global.coreMessages
    for (const [error, told] of [
      ['user_cancel', undefined],
      ['lockout', [expect.stringContaining('Unlock your phone')]],
    ] as const) {
      sensor.mockResolvedValueOnce({ success: false, error })
      await press('activate')
      expect(phone.flags()?.setup.fingerprint).toBe(false)
      expect(problem()).toEqual(told)
    }

    sensor.mockResolvedValueOnce({ success: true })
    await press('activate')
    expect(sensor.mock.lastCall?.[0]?.promptMessage).toBe('Activate Face ID authentication')
    expect(phone.flags()?.setup.fingerprint).toBe(true)
    expect(phone.route()).toBe('Private')
  })

  test('can be passed', async () => {
    const phone = await configure(untilFingerprint)
    await next()
    expect(phone.flags()).toMatchObject({ setup: { fingerprint: false }, skip: { fingerprint: true } })
    expect(phone.route()).toBe('Private')
  })
})

import type { LoginReply } from '@/api/records/login'
import { type MockOptions, mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome, savedProfile, withProfiles } from '@/mocks/samples'
import { navigate, navigateTo } from '@/navigation/actions'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { UPDATE_CONFIRMATION_KEY, UPDATE_PASSWORD } from '@/reducers/authSetupTypes'
import { disableLoginMethod, skipSetupBalance, skipSetupImage, skipSetupPin } from '@/reducers/profiles/actions'
import { getSessionProfile } from '@/reducers/profiles/selectors'

const names = ['Home', 'Private', 'AuthPin', 'AuthUserPwd', 'ExpirePassword', 'ExpireConfirmationKey']
const steps = ['ProfileSetup', 'QuickBalanceSetup', 'SetupPin', 'SetupFingerprint']
const navigator = createSwitchNavigator(
  Object.fromEntries([...names, ...steps].map(name => [name, { screen: () => null }])),
)

function device(state?: MockOptions['state']) {
  const { store, sent } = mockStore({
    state: { bank: { pin: true, fingerprint: true }, ...state },
    replies: { 'PUT devices': {} },
    navigator,
  })
  return {
    sent,
    dispatch: store.dispatch,
    profile: () => getSessionProfile(store.getState()),
    place: () =>
      store.getState().profiles.showSetupPrompt ? 'prompt' : getCurrentRoute(store.getState().nav).routeName,
  }
}

const ready: Partial<LoginReply> = { photo: 'p', hasPin: true, showPreLoginBalance: true }
const withSensor = { system: { biometrics: { available: true, type: 'Fingerprint' } } } as const
const skipper = savedProfile()
skipper.settings.auth.skip = { pin: true, fingerprint: true, balance: true }

test.each([
  { name: 'a new customer is asked to set up', place: 'prompt' },
  { name: 'one who has set up at the bank goes in', reply: ready, place: 'Private', completed: true },
  { name: 'unless this phone offers a sensor too', reply: ready, state: withSensor, place: 'prompt' },
  { name: 'one who skipped everything is left alone', state: withProfiles(skipper), place: 'Private' },
  { name: 'so is one who is not saved', anonymous: true, place: 'Private' },
  {
    name: 'an expired password comes first, and what is set up stays so',
    reply: { ...ready, passwordExpired: true },
    place: 'ExpirePassword',
    completed: true,
  },
])('after a login: $name', ({ state, reply, anonymous, place, completed = false }) => {
  const phone = device(state)
  phone.dispatch(loginOutcome(reply, { anonymous }))
  expect(phone.place()).toBe(place)
  expect(phone.profile()?.settings.auth.setup.completed).toBe(completed)
})

test.each([
  { name: 'the setup counts as completed', reply: ready, anonymous: false, completed: true },
  { name: 'an anonymous session stays anonymous', reply: {}, anonymous: true, completed: false },
])('both credentials are changed in turn, and then $name', async ({ reply, anonymous, completed }) => {
  const phone = device()
  const expired = { passwordExpired: true, confirmationKeyExpired: true, isDeviceAssociated: !anonymous }
  phone.dispatch(loginOutcome({ ...reply, ...expired }, { anonymous }))

  phone.dispatch({ type: UPDATE_PASSWORD.FULFILLED, payload: { confirmation: {} }, meta: {} })
  expect(phone.place()).toBe('ExpirePassword')
  phone.dispatch({ type: UPDATE_PASSWORD.FULFILLED, payload: {}, meta: {} })
  expect(phone.place()).toBe('ExpireConfirmationKey')
  phone.dispatch({ type: UPDATE_CONFIRMATION_KEY.FULFILLED, payload: {}, meta: {} })
  expect(phone.place()).toBe('Private')
  expect(phone.profile()?.settings.auth.setup.completed).toBe(completed)
  await jest.advanceTimersByTimeAsync(0)
  expect(phone.sent).toEqual([])
})

test('a device that the bank does not know is registered with the new token', async () => {
  const phone = device()
  phone.dispatch(loginOutcome({ isDeviceAssociated: false }))
  await jest.advanceTimersByTimeAsync(0)
  expect(phone.sent).toMatchObject([{ route: 'PUT devices', authorization: 'Bearer secret-token' }])
})

test('"Setup" leads to the first open step that the bank and the phone offer', () => {
  const phone = device(loggedIn())
  const places = [undefined, skipSetupImage, skipSetupBalance, skipSetupPin].map(skip => {
    if (skip) phone.dispatch(skip('ana'))
    phone.dispatch(navigate('Setup'))
    return phone.place()
  })
  expect(places).toEqual(['ProfileSetup', 'QuickBalanceSetup', 'SetupPin', 'Private'])
})

test('"Setup" takes a saved profile without settings for none', () => {
  const phone = device({ session: { user: 'ana' }, profiles: { items: ['ana'], entities: { ana: { userId: 'ana' } } } })
  phone.dispatch(navigate('Setup'))
  expect(phone.place()).toBe('Home')
})

test('"Auth" leads to the PIN only while it is set up and enabled', () => {
  const phone = device(loggedIn(savedProfile({ hasPin: true })))
  phone.dispatch(navigateTo({ routeName: 'Auth', params: { profile: phone.profile() } }))
  expect(phone.place()).toBe('AuthPin')
  phone.dispatch(disableLoginMethod('ana', 'pin', true))
  phone.dispatch(navigateTo({ routeName: 'Auth', params: { profile: phone.profile() } }))
  expect(phone.place()).toBe('AuthUserPwd')
})

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { addNetworkStateListener } from 'expo-network'
import { Linking, Platform } from 'react-native'
import { become } from '@/mocks/become'
import { noConnection, type Replies } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import { savedProfile, systemSpecsFixtures, withProfiles } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { connectivity } from '@/platform/connectivity'
import { rsa } from '@/platform/rsa'
import { setSelectedProfile } from '@/reducers/profiles/actions'
import type { Profile } from '@/reducers/profiles/types'
import { DHomeContainer } from './Home'

jest.spyOn(rsa, 'generateKeyPair').mockResolvedValue({ private: 'private key', public: 'public key' })

const STARTUP = 'GET app/configuration/startup'
const WELCOME = 'GET users/welcome'
const ADS = 'GET app/configuration/information/ads'
const accounts = [
  { number: '001', name: 'Salary', currency: 'EUR', balance: 1234.5 },
  { number: '002', name: '', currency: 'EUR', balance: 77 },
]

function customer({ completed = true, showAds = true, showPreLoginBalance = true } = {}) {
  const profile = savedProfile({ showPreLoginBalance })
  profile.settings.auth.setup.completed = completed
  profile.settings.showAds = showAds
  return profile
}

type Start = { profile?: Profile; session?: object; config?: object; replies?: Replies }

async function open({ profile, session, config, replies }: Start) {
  const { sent, store } = await renderInApp(
    <IndependentNavigator navigator={createStackNavigator({ Home: { screen: DHomeContainer } })} />,
    {
      state: profile && { ...withProfiles(profile, savedProfile({ username: 'rui', name: 'Rui Costa' })), session },
      replies: {
        'GET http://bank.test/remote-config': { config: JSON.stringify({ ...systemSpecsFixtures.config, ...config }) },
        [STARTUP]: {},
        [WELCOME]: { name: 'Aninha Ferreira', lastLogin: '2026-05-20T09:30:00Z', accounts },
        [ADS]: { ads: [] },
        ...replies,
      },
    },
  )
  return { store, count: (route: string) => sent.filter(request => request.route === route).length }
}

connectivity.subscribe(() => {})
const reportNetwork = jest.mocked(addNetworkStateListener).mock.lastCall?.[0]
const setConnected = (isConnected: boolean) =>
  act(async () => {
    reportNetwork?.({ isConnected })
    // A loss counts once no other network has followed.
    if (!isConnected) await jest.advanceTimersByTimeAsync(2000)
  })

test('the start waits for the network and runs once, and advertising shows only while connected', async () => {
  await setConnected(false)
  const { count } = await open({ profile: customer(), replies: { [ADS]: { ads: [{ id: 1, data: 'data:,' }] } } })
  expect(screen.getByTestId('brand')).toBeOnTheScreen()
  expect(count('GET http://bank.test/remote-config')).toBe(0)

  await setConnected(true)
  await screen.findByTestId('closeAds')
  await setConnected(false)
  await waitFor(() => expect(screen.queryByTestId('closeAds')).toBeNull())
  await setConnected(true)
  expect(screen.getByTestId('closeAds')).toBeOnTheScreen()
  expect(count(STARTUP)).toBe(1)
})

test('a start that left before the phone knew that it is offline begins anew with the connection', async () => {
  let answer = (_: unknown) => {}
  const config = jest
    .fn()
    .mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
    .mockReturnValue({ config: JSON.stringify(systemSpecsFixtures.config) })
  const { count } = await open({ replies: { 'GET http://bank.test/remote-config': config } })
  await setConnected(false)
  await setConnected(true)
  await screen.findByTestId('home')
  await act(async () => answer({}))
  expect(screen.queryByTestId('retryStartup')).toBeNull()
  expect(count(STARTUP)).toBe(1)
})

test('a start that failed is made again when the connection comes back, without a press', async () => {
  const replies = { [STARTUP]: jest.fn().mockReturnValueOnce(noConnection).mockReturnValue({}) }
  const { store } = await open({ replies })
  await screen.findByTestId('retryStartup')
  await setConnected(false)
  await setConnected(true)
  await screen.findByTestId('home')
  expect(screen.queryByTestId('retryStartup')).toBeNull()
  expect(store.getState().errors.authentication).toEqual({})
})

test.each([
  { name: 'all allowed', settings: {}, asked: [1, 1], balances: ['1,234.50'] },
  { name: 'no advertising', settings: { showAds: false }, asked: [1, 0], balances: ['1,234.50'] },
  { name: 'no quick balance', settings: { showPreLoginBalance: false }, asked: [1, 1], balances: [] },
  { name: 'an unfinished setup', settings: { completed: false }, asked: [0, 0], balances: [] },
  { name: 'a login that is still under way', session: { user: 'ana' }, asked: [0, 0], balances: [] },
])('a saved user with $name', async ({ settings, session, asked, balances }) => {
  const { count } = await open({ profile: customer(settings), session })
  await screen.findByText(asked[0] ? 'Hello Aninha' : 'Hello Ana')
  const shown = () => screen.queryAllByText(/\.\d\d$/).map(text => text.children[0])
  await waitFor(() => expect(shown()).toEqual(balances))
  expect([count(WELCOME), count(ADS)]).toEqual(asked)
})

test.each([
  { name: 'values of the wrong type', reply: { name: ['Ana'], lastLogin: 1_780_000_000, photo: 7 }, greets: true },
  { name: 'an account that cannot be drawn', reply: { accounts: [{ ...accounts[0], name: {} }] }, greets: false },
])('a saved user gets to the login though the bank sends $name, and the next is greeted', async ({ reply, greets }) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const { store } = await open({ profile: customer(), replies: { [WELCOME]: reply } })
  await screen.findByTestId('login')
  await settle()
  expect(screen.queryAllByText('Hello Ana')).toHaveLength(Number(greets))
  expect(screen.getByTestId('login')).toBeOnTheScreen()

  await act(async () => void store.dispatch(setSelectedProfile('rui')))
  expect(screen.getByText('Hello Rui')).toBeOnTheScreen()
})

test('who comes back on the next day sees the balance of the moment, and no time of yesterday as one of today', async () => {
  jest.setSystemTime(new Date(2026, 4, 20, 18))
  const reply = (balance: number) => ({
    name: 'Ana',
    lastLogin: new Date(2026, 4, 20, 9, 30).toISOString(),
    accounts: [{ ...accounts[0], balance }],
  })
  // Android has no network at the first moment.
  const replies = jest.fn().mockReturnValueOnce(reply(10)).mockReturnValueOnce(noConnection).mockReturnValue(reply(20))
  const { store } = await open({ profile: customer(), replies: { [WELCOME]: replies } })
  await screen.findByText('10.00')
  expect(screen.getByTestId('profileCard')).toHaveTextContent(/Last session09:30$/)

  await act(async () => become('background'))
  jest.setSystemTime(new Date(2026, 4, 21, 8))
  await act(async () => become('active'))
  expect(screen.getByTestId('profileCard')).toHaveTextContent(/Yesterday 09:30$/)
  expect(store.getState().requests).toEqual([])
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByText('20.00')).toBeOnTheScreen()
  expect(replies).toHaveBeenCalledTimes(3)
})

describe('an outdated application', () => {
  const outdated = { minVersion: 2_00_00, playStoreLink: 'market://details?id=a', appStoreLink: 'itms-apps://a/id1' }

  test.each([
    { os: 'android', link: outdated.playStoreLink },
    { os: 'ios', link: outdated.appStoreLink },
  ] as const)('on $os leads to its own store', async ({ os, link }) => {
    const platform = jest.replaceProperty(Platform, 'OS', os)
    const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue()
    await open({ config: outdated })
    await fireEvent.press(await screen.findByText('Update'))
    expect(openURL.mock.calls).toEqual([[link]])
    platform.restore()
  })

  test.each([null, '', 'javascript:alert(1)', 'tel:112'])('says what to do where the link is %j', async link => {
    await open({ config: { ...outdated, appStoreLink: link } })
    expect(await screen.findByText(/look for this app in your phone's app store/)).toBeOnTheScreen()
    expect(screen.queryByText('Update')).toBeNull()
  })
})

import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { File } from 'expo-file-system'
import { Alert, AppState, BackHandler } from 'react-native'
import { customMessages } from '@/i18n/customMessages'
import { cannedBank } from '@/mocks/cannedBank'
import { accessReplies, storeDeviceKeys } from '@/mocks/login'
import { settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { loginReply, systemSpecsFixtures } from '@/mocks/samples'
import { backButton } from '@/platform/backButton'
import { connectivity } from '@/platform/connectivity'
import { files } from '@/platform/files'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { App } from './App'
import { createApplication } from './createApplication'
import { DRootRouter } from './RootRouter'

const find = (testID: string) => screen.findByTestId(testID)
const idle = () => waitFor(() => expect(screen.queryByTestId('loader')).toBeNull())

async function launch() {
  await AsyncStorage.clear()
  storeDeviceKeys()
  const sent = cannedBank({
    ...accessReplies,
    'GET http://bank.test/remote-config': { config: JSON.stringify(systemSpecsFixtures.config) },
    'GET app/configuration/startup': {},
    'GET app/configuration/information/onboard': {},
    'GET app/configuration/information/ads': {},
    'GET users/welcome': { name: 'Ana Ferreira' },
    'POST login/password': loginReply({ sessionTimeout: 3_600_000 }),
    'GET accounts': accountsSample,
    'PUT devices': {},
    'POST logout': {},
  })
  const theme = themeCreator(themes.morv)
  const Application = createApplication({ App, RootRouter: DRootRouter, theme, locale: 'en-GB', customMessages })
  await render(<Application />)
  return sent
}

/** Logs in up to the question whether to set the application up. The first answer leaves that for later. */
async function meetSetupPrompt() {
  const alert = jest.spyOn(Alert, 'alert').mockClear()
  await fireEvent.press(await find('login'))
  await fireEvent.changeText(await find('username'), 'ana')
  await fireEvent.changeText(await find('password'), 'secret')
  await idle()
  await fireEvent.press(await find('login'))
  await waitFor(() => expect(alert).toHaveBeenCalled())
  return { alert, pressFirst: () => act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.()) }
}

async function logIn() {
  const { pressFirst } = await meetSetupPrompt()
  await pressFirst()
  await find('dashboard')
  await settle()
}

// The browser tests never run the phone forms of the adapters and the navigators. This does, all together.
test('on a phone a new customer logs in, declines the setup, and logs out by the back button', async () => {
  const onBack = jest.spyOn(BackHandler, 'addEventListener')
  const scan = await files.keepCopy('id.png', 'image/png', '')
  const sent = await launch()
  await find('login')
  expect(new File(scan.uri).exists).toBe(false)
  await logIn()
  expect(sent.filter(({ route }) => route === 'GET app/configuration/startup')).toHaveLength(1)

  await act(async () => onBack.mock.calls[0]?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }))
  await fireEvent.press(await screen.findByText('OK'))
  await screen.findByText('Hello Ana')
  await idle()
  expect(screen.queryByTestId('dashboard')).toBeNull()
  expect(sent).toContainEqual(expect.objectContaining({ route: 'POST logout', authorization: 'Bearer secret-token' }))
})

test("once the session's time has run out, the question after the login leads nowhere", async () => {
  await launch()
  const { alert, pressFirst } = await meetSetupPrompt()
  await act(() => jest.advanceTimersByTimeAsync(3_600_000))
  await pressFirst()
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('Session expired'))
  expect(screen.queryByTestId('dashboard')).toBeNull()
  await pressFirst()
  await find('home')
})

/** Gives the listeners that are added to this service from now on, and not taken back. */
function watchListeners(service: { subscribe: (listener: () => boolean) => () => void }) {
  const held = new Set<() => boolean>()
  const { subscribe } = service
  jest.spyOn(service, 'subscribe').mockImplementation(listener => {
    const unsubscribe = subscribe(listener)
    held.add(listener)
    return () => {
      held.delete(listener)
      unsubscribe()
    }
  })
  return held
}

// Each would keep the whole store in memory, and with it the session's token.
test('a window that ends with a session leaves no listener and no timer behind', async () => {
  connectivity.subscribe(() => {})()
  const [toNetwork, toBackButton] = [watchListeners(connectivity), watchListeners(backButton)]
  const toState = jest.mocked(AppState.addEventListener).mockClear().mock.results
  await launch()
  await logIn()
  expect([toNetwork.size, toBackButton.size, toState.length]).not.toContain(0)

  await screen.unmount()
  await settle()
  expect([...toNetwork, ...toBackButton]).toEqual([])
  for (const { value } of toState) expect(value.remove).toHaveBeenCalled()
  expect(jest.getTimerCount()).toBe(0)
})

/*
 * Renders tab navigators inside the app's test wrapper and checks them by what a user finds there:
 * elements with the tab role and the texts of the screens. The cases are built from the same two
 * routes, Home with a plain screen and Accounts with a stack of two, so a test passes only the
 * options it is about. Renders, presses and keyboard events are awaited before the assertions that
 * depend on them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import type { TabConfig } from '@/navigation/tabs'
import { contrastRatio } from '@/theme/legible'
import { Provider } from '@/theme/Provider'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { resetStack, tabBarHideFor } from './navigationUtils'
import Tabs, { type TabsOptions } from './Tabs'

function Movements() {
  const { navigate } = useNavigation()
  return <Text onPress={() => navigate('SampleDetails')}>movements</Text>
}

const Accounts = createStackNavigator({
  SampleMovements: { screen: Movements },
  SampleDetails: { screen: () => <Text>details</Text> },
})

/**
 * `accounts` is spread last, so a test can add to or replace what the Accounts tab declares.
 */
const show = (options: TabsOptions, accounts?: Partial<TabConfig>, edition = themes.morv) => {
  const routes = {
    Home: { screen: () => <Text>dashboard</Text>, ...Tabs.Item({ label: 'app.home', icon: 'home-menu' }) },
    Accounts: { screen: Accounts, ...Tabs.Item({ label: 'app.accounts' }), ...accounts },
  }
  return renderInApp(
    <Provider theme={themeCreator(edition)}>
      <IndependentNavigator navigator={Tabs(routes, options)} />
    </Provider>,
  )
}

const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))

// Also puts back the `Platform.OS` that the keyboard test replaces; otherwise its system would
// leak into later tests.
afterEach(() => jest.restoreAllMocks())

test.each(['top', 'bottom'] as const)('a press on a tab at the %s selects and shows it', async tabBarPosition => {
  await show({ tabBarPosition, tabBarOptions: { upperCaseLabel: true } })
  await pressTab('ACCOUNTS')
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('ACCOUNTS')
  expect(screen.getByText('movements')).toBeOnTheScreen()
  expect(screen.queryByText('dashboard')).toBeNull()
})

/** What a translucent `ink` looks like on `ground`. */
function mixed(ink: string, ground: string) {
  // Reads decimal channels, so both colours must be in rgb or rgba form. An ink without a fourth
  // number counts as opaque. For instance, a channel of 255 at alpha 0.5 over 55 gives 55 + 200 *
  // 0.5 = 155.
  const [from = [], onto = []] = [ink, ground].map(color => color.match(/[\d.]+/g)?.map(Number))
  const alpha = from[3] ?? 1
  return `rgba(${onto.slice(0, 3).map((channel, at) => channel + ((from[at] ?? 0) - channel) * alpha)})`
}

test.each(Object.entries(themes))("in %s each tab can be read on the edition's gradient", async (_, edition) => {
  await show({ tabBarPosition: 'top' }, undefined, edition)
  const { start, end } = themeCreator(edition).gradient()
  // With no press, one tab is selected and the other is not, so the pair covers both the active
  // and the inactive colour.
  for (const label of ['Home', 'Accounts']) {
    const { color } = StyleSheet.flatten(screen.getByText(label).props.style)
    for (const ground of [start, end]) expect(contrastRatio(mixed(color, ground), ground)).toBeGreaterThan(3.5)
  }
})

test("a bar of the caller's own takes the kit's place, and gets the tabs and the options", async () => {
  await show({
    tabBarPosition: 'bottom',
    tabBarOptions: { dark: true },
    // The options arrive as plain props beside `tabs`, which follows the order of the routes:
    // index 1 is Accounts.
    tabBarComponent: ({ tabs, dark }) => <Text onPress={tabs[1]?.onPress}>{dark ? 'dark bar' : 'light bar'}</Text>,
  })
  expect(screen.queryAllByRole('tab')).toHaveLength(0)
  await fireEvent.press(screen.getByText('dark bar'))
  expect(screen.getByText('movements')).toBeOnTheScreen()
})

test('the bar hides on the listed routes of the active tab', async () => {
  // Despite its name the helper answers true where the bar shows, so it can serve as
  // `tabBarVisible` unchanged.
  await show({ tabBarPosition: 'bottom' }, { tabBarVisible: route => tabBarHideFor(['SampleDetails'], route) })
  await pressTab('Accounts')
  expect(screen.getAllByRole('tab')).toHaveLength(2)
  await fireEvent.press(screen.getByText('movements'))
  expect(screen.queryAllByRole('tab')).toHaveLength(0)
})

test('resetStack takes a pressed tab back to its first screen', async () => {
  await show({ tabBarPosition: 'bottom' }, { onTabPress: resetStack })
  await pressTab('Accounts')
  await fireEvent.press(screen.getByText('movements'))
  // The stack is now on its second screen. Leaving and coming back would show the details again if
  // `resetStack` did not pop them on the second press of Accounts.
  await pressTab('Home')
  await pressTab('Accounts')
  expect(screen.getByText('movements')).toBeOnTheScreen()
})

test.each([
  { system: 'android', tabBarPosition: 'bottom', left: 0 },
  { system: 'android', tabBarPosition: 'top', left: 2 },
  { system: 'ios', tabBarPosition: 'bottom', left: 2 },
] as const)(
  'on $system the keyboard leaves $left tabs at the $tabBarPosition',
  async ({ system, left, ...options }) => {
    jest.replaceProperty(Platform, 'OS', system)
    await show(options)
    // `act` lets the state change settle, so that the bar has been drawn again before the tabs are
    // counted.
    await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}))
    expect(screen.queryAllByRole('tab')).toHaveLength(left)
    await act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}))
    expect(screen.queryAllByRole('tab')).toHaveLength(2)
  },
)

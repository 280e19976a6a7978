import { configureStore } from '@reduxjs/toolkit'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Provider } from 'react-redux'
import { toggleDrawer } from '@/navigation/actions'
import { createDrawerNavigator } from '@/navigation/createDrawerNavigator'
import type { Screen } from '@/navigation/createNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Header from '@/ui/screen/Header'
import { tabBarHideFor, topToBottomTransition } from '@/ui/screen/navigationUtils'
import Scene from '@/ui/screen/Scene'
import Tabs from '@/ui/screen/Tabs'
import { lazy } from '@/utils/lazy'

function Links({ to }: { to: string[] }) {
  const { navigate } = useNavigation()
  return (
    <ScrollView style={styles.sheet} contentContainerStyle={styles.links}>
      {to.map(name => (
        <Button key={name} type="outline" testID={`to-${name}`} onPress={() => navigate(`Sample${name}`)}>
          {name}
        </Button>
      ))}
    </ScrollView>
  )
}

function Title({ children, light, first }: { children: string; light?: boolean; first?: boolean }) {
  const { goBack } = useNavigation()
  const color = light ? 'white' : 'dark'
  const back = <Header.Back color={color} onPress={goBack} />
  return (
    <Header headerLeft={!first && back}>
      <Header.Title color={color}>{children}</Header.Title>
    </Header>
  )
}

const page = (...to: string[]) => Links.bind(null, { to })

function titled(title: string, Content: Screen, look?: { light?: boolean; first?: boolean }) {
  const Titled = () => (
    <>
      <Title {...look}>{title}</Title>
      <Content />
    </>
  )
  return Object.assign(Titled, { router: Content.router })
}

const darkLabel = { activeColor: 'dark', inactiveColor: 'dark-light' } as const
const bottomLabel = { textProps: { type: 'caption', color: 'dark-light' } } as const

const AccountTabs = Tabs(
  {
    SampleBalance: { screen: page('Details'), ...Tabs.Item({ label: 'app.accounts' }) },
    SampleInfo: { screen: page('Details', 'Home'), ...Tabs.Item({ label: 'app.moreInformation' }) },
  },
  { tabBarPosition: 'top', tabBarOptions: { upperCaseLabel: true } },
)

const ScrollingTabs = Tabs(
  {
    SampleFirst: { screen: page('Third'), ...Tabs.Item({ label: 'app.paymentSchedule', ...darkLabel }) },
    SampleSecond: { screen: page('First'), ...Tabs.Item({ label: 'app.moreInformation', ...darkLabel }) },
    SampleThird: { screen: page('First'), ...Tabs.Item({ label: 'app.search', ...darkLabel }) },
  },
  { tabBarPosition: 'top', tabBarOptions: { dark: true, scrollEnabled: true, tabStyle: { width: 160 } } },
)

const Accounts = createStackNavigator({
  SampleOverview: {
    screen: Scene(titled('Accounts', AccountTabs, { light: true, first: true }), { background: true }),
  },
  SampleDetails: {
    screen: Scene(titled('Details', page('Overview', 'Broken'))),
  },
  SampleBroken: { screen: Scene(lazy(() => Promise.reject(new Error('A sample of a screen that fails to load')))) },
})

const Settings = createStackNavigator(
  {
    SampleSettings: { screen: Scene(titled('Settings', page('Profile'))) },
    SampleProfile: { screen: Scene(titled('Profile', page('Settings'))) },
  },
  { transition: topToBottomTransition() },
)

const Main = Tabs(
  {
    SampleHome: {
      screen: Scene(titled('Home', page('Details', 'Info', 'Broken'), { first: true })),
      ...Tabs.Item({ label: 'app.home', icon: 'home-menu', ...bottomLabel }),
    },
    SampleAccounts: {
      screen: Accounts,
      tabBarVisible: route => tabBarHideFor(['SampleDetails', 'SampleBroken'], route),
      ...Tabs.Item({ label: 'app.accounts', icon: 'accounts', ...bottomLabel }),
    },
    SampleSchedule: {
      screen: Scene(titled('Schedule', ScrollingTabs, { first: true })),
      ...Tabs.Item({ label: 'app.paymentSchedule', icon: 'schedule', notifications: true, ...bottomLabel }),
    },
    SampleMore: {
      screen: createSwitchNavigator({ SampleSettings: { screen: Settings } }),
      onTabPress: ({ navigation }) => navigation.dispatch(toggleDrawer()),
      ...Tabs.Item({ label: 'app.more', icon: 'more-menu', ...bottomLabel }),
    },
  },
  { tabBarPosition: 'bottom', tabBarOptions: { border: true } },
)

const Drawer = createDrawerNavigator(
  { SampleMain: { screen: Main } },
  { contentComponent: page('Home', 'Info', 'Settings') },
)

// The unavailable page reports to a store. This one sends nothing.
const store = configureStore({ reducer: () => null })

export default function Navigation() {
  return (
    <Provider store={store}>
      <View style={styles.phone}>
        <IndependentNavigator navigator={Drawer} />
      </View>
    </Provider>
  )
}

const styles = StyleSheet.create({
  phone: { flex: 1, minHeight: 600 },
  sheet: { backgroundColor: 'white' },
  links: { padding: spacings.md, gap: spacings.sm },
})

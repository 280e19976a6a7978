/*
 * Builds the private area in layers: an error boundary, a drawer around a single screen, and in
 * that screen the bottom tabs. The tab for the remaining features opens the drawer when pressed,
 * and a choice made there navigates into OperationsNavigator. Accounts and that tab decide by
 * their current route whether the tab bar shows.
 */
import { AccountsRouter, accountsTabBarVisible } from '@/features/accounts/Accounts'
import { ScheduledPaymentRouter } from '@/features/payments/agenda/ScheduledPayments'
import type { MessageId } from '@/i18n/messages'
import { openDrawer } from '@/navigation/actions'
import { createDrawerNavigator } from '@/navigation/createDrawerNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import type { TabConfig } from '@/navigation/tabs'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import Scene from '@/ui/screen/Scene'
import Tabs from '@/ui/screen/Tabs'
import { lazy } from '@/utils/lazy'
import { isLandingRoute, OperationsNavigator } from './OperationsNavigator'

declare global {
  interface Routes {
    MainMenu: undefined
    Dashboard: undefined
    Accounts: undefined
    ScheduledPayment: undefined
    More: undefined
  }
}

const Dashboard = Scene(
  lazy(() => import('@/features/frame/dashboard/DashboardScreen')),
  { barStyle: 'light-content' },
)

/**
 * Gives only the label and icon parts of a tab, to be spread next to its `screen`.
 */
const tab = (label: MessageId, icon: string) =>
  Tabs.Item({ label, icon, textProps: { type: 'caption', color: 'dark-light-solid' } })

/**
 * Kept by name because its `tabBarIcon` is called again below, inside the one that replaces it.
 * The replacement must come after the spread, or the spread would overwrite it.
 */
const more = tab('app.more', 'more-menu')

export const routeConfigs = {
  Dashboard: { screen: Dashboard, ...tab('app.home', 'home-menu') },
  Accounts: { screen: AccountsRouter, ...tab('app.accounts', 'accounts'), tabBarVisible: accountsTabBarVisible },
  ScheduledPayment: { screen: ScheduledPaymentRouter, ...tab('app.paymentSchedule', 'schedule') },
  More: {
    screen: OperationsNavigator,
    ...more,
    // Lit by the settings alone, which are its first route.
    tabBarIcon: look => more.tabBarIcon({ ...look, focused: look.focused && look.route.index === 0 }),
    // The route passed in is that of the whole tab, so the innermost one is looked up first.
    tabBarVisible: route => isLandingRoute(getCurrentRoute(route).routeName),
    onTabPress: ({ navigation }) => navigation.dispatch(openDrawer()),
  },
} satisfies Record<string, TabConfig>

const MainMenu = Tabs(routeConfigs, { tabBarPosition: 'bottom', tabBarOptions: { border: true } })

const MainMenuRouter = createDrawerNavigator(
  { MainMenu: { screen: MainMenu } },
  { contentComponent: lazy(() => import('@/features/frame/menu/DrawerMenu')) },
)

/** What a customer reaches with a session, and only with one. */
export function Private() {
  return (
    // Inside the watcher: a drawer that fails to load must not leave the session open for ever.
    <ErrorBoundary>
      <MainMenuRouter />
    </ErrorBoundary>
  )
}
// `Private` is a plain component around the drawer. It has to carry the drawer's router itself,
// for the navigator above to find the routes inside.
Private.router = MainMenuRouter.router
Private.preload = MainMenuRouter.preload

/*
 * Builds the navigation of the accounts: one stack for each of the current, term and credit types,
 * joined by a switch. The movements and details routes carry their account type as a preset
 * parameter, which the screens read instead of working it out. Most screens are loaded lazily, so
 * whatever the navigators need beforehand has to be imported here directly.
 */
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import type { Preset } from '@/navigation/routes'
import type { Route } from '@/navigation/types'
import { tabBarHideFor } from '@/ui/screen/navigationUtils'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import { OrderAccountsDetailsTabs } from './details/OrderAccountsDetailsTabs'
import { TermAccountsOperations } from './term/TermAccountsOperations'

/**
 * Merged into the global `Routes`, so a name and its parameters are known to the typed navigation
 * hooks elsewhere. The literal types have to agree with the `params` given to the stacks below.
 */
declare global {
  interface Routes {
    OrderAccounts: undefined
    OrderAccountsMovements: Preset<{ accountType: 'current' }>
    OrderAccountsDetails: Preset<{ accountType: 'current' }>

    TermAccounts: undefined
    TermAccountsMovements: Preset<{ accountType: 'term' }>
    TermAccountsDetails: Preset<{ accountType: 'term' }>

    CreditAccounts: undefined
    CreditAccountsMovements: Preset<{ accountType: 'credit' }>
    CreditAccountsDetails: Preset<{ accountType: 'credit' }>
  }
}

/**
 * A lazy component does not carry the static `router` of what it will load, so the router of the
 * tabs is attached by hand. That is why the tabs are imported at the top although the details
 * screen itself is lazy.
 */
const OrderAccountsRouter = createStackNavigator({
  OrderAccountsMovements: {
    screen: Scene(
      lazy(() => import('./OrderAccountMovements')),
      { barStyle: 'light-content' },
    ),
    params: { accountType: 'current' },
  },
  OrderAccountsDetails: {
    screen: Scene(
      Object.assign(
        lazy(() => import('./details/OrderAccountDetailsScreen')),
        { router: OrderAccountsDetailsTabs.router },
      ),
      { background: true },
    ),
    params: { accountType: 'current' },
  },
})

/**
 * The operations differ from their two siblings: they are imported directly, are not wrapped in a
 * `Scene` here, and have no preset account type.
 */
const TermAccountsRouter = createStackNavigator({
  TermAccountsMovements: {
    screen: Scene(
      lazy(() => import('./term/TermAccountsScreen')),
      { barStyle: 'light-content' },
    ),
    params: { accountType: 'term' },
  },
  TermAccountsDetails: {
    screen: Scene(
      lazy(() => import('./term/TermAccountDetailsScreen')),
      { background: true },
    ),
    params: { accountType: 'term' },
  },
  TermAccountsOperations: { screen: TermAccountsOperations },
})

const CreditAccountsRouter = createStackNavigator({
  CreditAccountsMovements: {
    screen: Scene(
      lazy(() => import('./credit/CreditAccountsScreen')),
      { barStyle: 'light-content' },
    ),
    params: { accountType: 'credit' },
  },
  CreditAccountsDetails: {
    screen: Scene(
      lazy(() => import('./credit/CreditAccountDetailsScreen')),
      { background: true },
    ),
    params: { accountType: 'credit' },
  },
})

/**
 * The account type follows from the route taken: entering `TermAccounts` leads to screens preset
 * to 'term', so these entries need no parameters of their own.
 */
export const AccountsRouter = createSwitchNavigator({
  OrderAccounts: { screen: OrderAccountsRouter },
  TermAccounts: { screen: TermAccountsRouter },
  CreditAccounts: { screen: CreditAccountsRouter },
})

/**
 * These are names of single routes, not of the stacks around them. For current accounts two
 * separate details routes are named in place of `OrderAccountsDetails`, while term and credit
 * details are named themselves. The movements routes are left out.
 */
const withoutTabBar = [
  'OrderAccountsDetailsBalance',
  'OrderAccountsDetailsInfo',
  'TermAccountsDetails',
  'TermAccountsOperationsContainer',
  'TermAccountsOperationSummaryContainer',
  'TermAccountsOperationStatusContainer',
  'CreditAccountsDetails',
] as const

export const accountsTabBarVisible = (tab: Route) => tabBarHideFor(withoutTabBar, tab)

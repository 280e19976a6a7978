import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import type { Preset } from '@/navigation/routes'
import type { Route } from '@/navigation/types'
import { tabBarHideFor } from '@/ui/screen/navigationUtils'
import { placeholderScreen } from '@/ui/screen/placeholderScreen'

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

const OrderAccountsRouter = createStackNavigator({
  OrderAccountsMovements: {
    screen: placeholderScreen('widgets.currentAccounts'),
    params: { accountType: 'current' },
  },
  OrderAccountsDetails: {
    screen: placeholderScreen('accounts.details'),
    params: { accountType: 'current' },
  },
})

const TermAccountsRouter = createStackNavigator({
  TermAccountsMovements: {
    screen: placeholderScreen('accounts.term.title'),
    params: { accountType: 'term' },
  },
  TermAccountsDetails: {
    screen: placeholderScreen('accounts.details'),
    params: { accountType: 'term' },
  },
})

const CreditAccountsRouter = createStackNavigator({
  CreditAccountsMovements: {
    screen: placeholderScreen('accounts.credit.title'),
    params: { accountType: 'credit' },
  },
  CreditAccountsDetails: {
    screen: placeholderScreen('accounts.details'),
    params: { accountType: 'credit' },
  },
})

export const AccountsRouter = createSwitchNavigator({
  OrderAccounts: { screen: OrderAccountsRouter },
  TermAccounts: { screen: TermAccountsRouter },
  CreditAccounts: { screen: CreditAccountsRouter },
})

export const accountsTabBarVisible = (tab: Route) =>
  tabBarHideFor(['OrderAccountsDetails', 'TermAccountsDetails', 'CreditAccountsDetails'], tab)

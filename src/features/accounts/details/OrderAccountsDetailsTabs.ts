/*
 * Sets up the two tabs of a current account's details, balances first, each with a lazily imported
 * screen.
 */
import Tabs from '@/ui/screen/Tabs'
import { lazy } from '@/utils/lazy'

/**
 * The names must match the keys below. They take no parameters, because the tabs read the account
 * from the store.
 */
declare global {
  interface Routes {
    OrderAccountsDetailsBalance: undefined
    OrderAccountsDetailsInfo: undefined
  }
}

export const OrderAccountsDetailsTabs = Tabs(
  {
    OrderAccountsDetailsBalance: {
      screen: lazy(() => import('./BalanceTab')),
      ...Tabs.Item({ label: 'accounts.balances' }),
    },
    OrderAccountsDetailsInfo: { screen: lazy(() => import('./InfoTab')), ...Tabs.Item({ label: 'accounts.info' }) },
  },
  { tabBarPosition: 'top', tabBarOptions: { upperCaseLabel: true } },
)

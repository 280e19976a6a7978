import { act } from '@testing-library/react-native'
import { PaymentsRouter } from '@/features/payments/Payments'
import { navigateTo } from '@/navigation/actions'
import { createBottomTabNavigator } from '@/navigation/createBottomTabNavigator'
import { getActiveRoutes } from '@/navigation/getCurrentRoute'
import type { RouteDescriptor } from '@/navigation/routes'
import { normalize } from '@/utils/normalize'
import type { MockOptions } from './mockStore'
import { renderScreens, settle } from './renderScreens'
import { accountsSample } from './replies/accountsSample'
import { loggedIn, savedProfile } from './samples'

// As tabs, so that the payments stay as they are when the accounts are shown.
const navigator = createBottomTabNavigator(
  { SampleStart: { screen: () => null }, Payments: { screen: PaymentsRouter }, OrderAccounts: { screen: () => null } },
  { tabBarComponent: () => null },
)

/** Opens a route of the payments for a customer with the sample accounts, in a bank whose currency is the euro. */
export async function openPayments(
  start: RouteDescriptor,
  { state, replies, permissions = [] }: MockOptions & { permissions?: string[] },
) {
  const { entities, result } = normalize(accountsSample.current, 'number')
  const accounts = { entities, result: { current: result }, selectedAccount: { current: result[0] } }
  const app = await renderScreens(navigator, {
    replies,
    state: { ...loggedIn(savedProfile({}, { permissions })), bank: { currency: 'EUR' }, accounts, ...state },
  })
  async function go(route: RouteDescriptor) {
    await act(() => app.store.dispatch(navigateTo(route)))
    await settle()
  }
  await go(start)

  return {
    ...app,
    go,
    path: () => getActiveRoutes(app.store.getState().nav).map(({ routeName }) => routeName),
    posted: () => app.sent.filter(({ route }) => route.startsWith('POST')).map(({ route, body }) => [route, body]),
  }
}

import { act } from '@testing-library/react-native'
import type { Permission } from '@/api/Permissions'
import { AccountsRouter } from '@/features/accounts/Accounts'
import { navigateTo } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { RouteDescriptor } from '@/navigation/routes'
import type { Replies } from './cannedBank'
import { renderScreens, settle } from './renderScreens'
import { accountsSample } from './replies/accountsSample'
import { loggedIn, savedProfile } from './samples'

const navigator = createStackNavigator({ SampleStart: { screen: () => null }, Accounts: { screen: AccountsRouter } })

/** The Accounts tab at one of its routes, before a bank that holds the sample accounts. */
export async function openAccountsTab(route: RouteDescriptor, replies: Replies = {}, permissions: Permission[] = []) {
  const app = await renderScreens(navigator, {
    state: loggedIn(savedProfile({}, { permissions: ['getAccounts', ...permissions] })),
    replies: { 'GET accounts': accountsSample, ...replies },
  })
  await act(async () => void app.store.dispatch(navigateTo(route)))
  await settle()
  return app
}

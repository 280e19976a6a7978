import { act, fireEvent, screen } from '@testing-library/react-native'
import type { Permission } from '@/api/Permissions'
import { AccountsRouter } from '@/features/accounts/Accounts'
import { navigateTo } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { NavigationRoot } from '@/navigation/NavigationRoot'
import type { RouteDescriptor } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import type { Replies } from './cannedBank'
import { renderInApp } from './renderInApp'
import { accountsSample } from './replies/accountsSample'
import { loggedIn, savedProfile } from './samples'

const navigator = createStackNavigator({ SampleStart: { screen: () => null }, Accounts: { screen: AccountsRouter } })

function Root() {
  const nav = useAppSelector(({ nav }) => nav)
  return <NavigationRoot navigator={navigator} state={nav} dispatch={useAppDispatch()} ErrorBoundary={ErrorBoundary} />
}

/** Lets screens load and the canned bank answer, also what is asked for in turn. */
export async function settle() {
  for (let turn = 0; turn < 4; turn++) await act(() => new Promise(resolve => setTimeout(resolve)))
}

export async function press(testID: string) {
  await fireEvent.press(screen.getByTestId(testID))
  await settle()
}

/** The Accounts tab at one of its routes, before a bank that holds the sample accounts. */
export async function openAccountsTab(route: RouteDescriptor, replies: Replies = {}, permissions: Permission[] = []) {
  const app = await renderInApp(<Root />, {
    navigator,
    state: loggedIn(savedProfile({}, { permissions })),
    replies: { 'GET accounts': accountsSample, ...replies },
  })
  await act(async () => void app.store.dispatch(navigateTo(route)))
  await settle()
  return app
}

/*
 * Tests the private area in two ways. The first tests dispatch route names to a bare store and
 * read the active routes, which shows where navigation leads without drawing anything. The later
 * ones render the real screens with canned replies, press tabs, drawer rows and buttons, and
 * compare the current route with what is on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { menus } from '@/features/frame/menu/actions'
import { changeDetail } from '@/features/settings/profile/changeDetail'
import { errorResponse } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { goBack, navigateTo } from '@/navigation/actions'
import { getActiveRoutes, getCurrentRoute, isDrawerOpen } from '@/navigation/getCurrentRoute'
import type { RouteName } from '@/navigation/routes'
import { menuRoutes } from '@/utils/constants'
import { isLandingRoute } from './OperationsNavigator'
import { Private } from './Private'
import { DRootRouter } from './RootRouter'

/**
 * Every call makes its own store, so no case inherits the route of another.
 */
function routesAfter(...names: RouteName[]) {
  const { store } = mockStore({ navigator: DRootRouter })
  for (const routeName of names) store.dispatch(navigateTo({ routeName }))
  return getActiveRoutes(store.getState().nav).map(({ routeName }) => routeName)
}

// The bill payments of other editions.
const unregistered = ['PaymentsNetVend', 'PaymentsTopup', 'PaymentsDstv']
const targets = Object.values(menuRoutes).filter(name => !unregistered.includes(name))

test.each<RouteName>(['Dashboard', 'TermAccounts', 'TaxesPayments'])(
  'from %s every menu entry leads to a private screen that shows the tab bar',
  from => {
    const astray = targets.filter(target => {
      const routes = routesAfter('Private', from, target)
      // Outside `More` this test takes the tab bar as shown. Inside it, the innermost screen has
      // to be a landing route.
      const showsTabBar = !routes.includes('More') || isLandingRoute(routes.at(-1) ?? '')
      return !(routes.includes('Private') && routes.includes(target) && showsTabBar)
    })
    expect(astray).toEqual([])
  },
)

test("a feature's first screen carries the name of its menu entry alone, by which the drawer marks that", () => {
  // Gives all menu targets whose name is part of the name of the screen shown. The match is by
  // substring: `RequestSavingComponent` contains `RequestSaving` but not `Savings`.
  const marked = (target: RouteName) => {
    const shown = routesAfter('Private', target).at(-1)
    return targets.filter(name => shown?.includes(name))
  }
  // Each target must mark exactly itself. An empty list would leave the drawer without a mark, and
  // two names would mark two rows.
  expect(targets.map(marked)).toEqual(targets.map(target => [target]))
})

test.each<RouteName>(['Home', 'AuthUserPwd', 'Contacts', 'Maps'])('from %s the public pages stay public', from => {
  // `as const` keeps the names as literals, which `routesAfter` needs for its `RouteName`
  // parameters.
  const areas = (['ExchangeRate', 'Maps', 'Contacts'] as const).map(target => routesAfter(from, target)[1])
  expect(areas).toEqual(['Public', 'Public', 'Public'])
})

test('the next session starts at the dashboard', () => {
  expect(routesAfter('Private', 'Cards', 'Public', 'Private').at(-1)).toBe('Dashboard')
})

// The drawer uncovers its content in an animation, which doesn't run here.
const row = (id: string) => screen.getByTestId(`menu-${id}`, { includeHiddenElements: true })

test('the settings open at their menu, without the password that was typed there before another tab', async () => {
  const { store } = await renderScreens(Private, {
    state: loggedIn(),
    replies: { 'GET accounts': accountsSample },
  })
  // `void` drops what the dispatch returns, so the callback gives `act` nothing further to wait
  // for.
  const go = (routeName: RouteName) => act(async () => void store.dispatch(navigateTo({ routeName })))
  await go('SettingsAuthenticationPassword')
  await fill({ oldPassword: 'secret-1' })
  // Moving to another tab leaves `More`, whose switch navigator then drops the state of the
  // settings together with the half-filled form.
  await go('Dashboard')
  await press('tab-More')
  await fireEvent.press(screen.getByTestId('settings', { includeHiddenElements: true }))
  await settle()
  expect(getCurrentRoute(store.getState().nav).routeName).toBe('Settings')
  // Hidden elements are included, so a password field that is merely covered by another screen
  // would still be found and fail the test.
  expect(screen.queryByTestId('oldPassword', { includeHiddenElements: true })).toBeNull()
})

test('a changed profile leads back to the profile alone, and the drawer to all settings', async () => {
  const { store } = await renderScreens(Private, {
    state: loggedIn(),
    replies: { 'GET accounts': accountsSample, 'PUT users/settings/details': {} },
  })
  const route = () => getCurrentRoute(store.getState().nav).routeName
  // The action sends the change itself, is answered by the canned PUT, and ends on the status
  // screen without the form ever having been opened.
  await act(async () => void store.dispatch(changeDetail('email', 'ana@example.com')))
  await settle()
  expect(route()).toBe('SettingsProfileStatus')
  await press('transactionLeft')
  // The way on from the status goes to the profile's menu.
  expect(route()).toBe('SettingsProfileMenu')
  await fireEvent.press(screen.getByTestId('settings', { includeHiddenElements: true }))
  await settle()
  expect(route()).toBe('Settings')

  // From the full settings, a step into the profile and back must return to the settings, with
  // nothing left over from the earlier visit.
  await press('profile')
  await act(async () => void store.dispatch(goBack()))
  expect(route()).toBe('Settings')
})

// Both get a 403 for the filters. Who lacks the permission for the agenda is told so and gets no
// link, while who holds it reads that the schedule is unavailable and gets one link.
test.each([
  { held: ['getExchangeRates'], says: 'You have no access to this information', retries: 0 },
  { held: ['scheduledPaymentsFilters'], says: 'The payment schedule is currently unavailable', retries: 1 },
])('the agenda has its tab, which after a refusal says to who holds $held: $says', async ({ held, says, retries }) => {
  await renderScreens(Private, {
    state: loggedIn(savedProfile({}, { permissions: held })),
    replies: { 'GET accounts': accountsSample, 'GET scheduled-payments/filters': errorResponse({}, 403) },
  })
  // The four are Dashboard, Accounts, ScheduledPayment and More; a missing permission removes none
  // of them.
  expect(screen.getAllByTestId(/^tab-/)).toHaveLength(4)
  await press('tab-ScheduledPayment')
  expect(await screen.findByText(says)).toBeOnTheScreen()
  expect(screen.queryAllByTestId('emptyStateLink')).toHaveLength(retries)
})

test('an entry that is still to come is marked and opens nothing; another closes the drawer on its screen', async () => {
  // Both menus of the reply get the same entries, so one login shows the dashboard's widget and
  // the drawer's row for each.
  const entries = [
    { id: 'patrimony', title: 'Position', state: 'soon' },
    { id: 'exchange-rate', title: 'Rates' },
  ]
  const { store } = await renderScreens(Private, {
    state: loggedIn(savedProfile({}, { permissions: ['getIntegratedPosition', 'getExchangeRates'] })),
    replies: { 'GET accounts': accountsSample, 'GET app/menus': { 'main-menu': entries, 'dashboard-menu': entries } },
  })
  // Dispatched by hand, so that the menus of the canned reply are in the store before the widget
  // is looked for.
  await act(() => store.dispatch(menus()))
  expect(await screen.findByTestId('widget-patrimony')).toBeDisabled()

  await press('tab-More')
  expect(row('patrimony')).toHaveTextContent(/Soon/)
  await fireEvent.press(row('patrimony'))
  // The row takes the press without navigating, and the drawer stays open.
  expect(isDrawerOpen(store.getState().nav)).toBe(true)

  await fireEvent.press(row('exchange-rate'))
  // The drawer must be closed as well as the route changed, or the new screen would lie beneath
  // it.
  expect(isDrawerOpen(store.getState().nav)).toBe(false)
  expect(screen.getByText('Exchange Rates')).toBeVisible()
})

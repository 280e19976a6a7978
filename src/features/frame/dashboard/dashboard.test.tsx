/*
 * Tests what the dashboard shows as accounts, rights and menu arrive, fail or come late.
 * `openDashboard` renders the screen for a logged-in profile, answers the requests for accounts
 * from a queue and then loads a menu with one entry. The tests go on by dispatching another load
 * or the rights, and look at the accounts and the shortcuts separately, because one may be there
 * without the other.
 */
import { act, screen } from '@testing-library/react-native'
import { getAccounts } from '@/features/accounts/actions'
import { menus } from '@/features/frame/menu/actions'
import { errorResponse } from '@/mocks/cannedBank'
import { renderScreens, settle } from '@/mocks/renderScreens'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { GET_USER_PERMISSIONS, type ProfilePermissions } from '@/reducers/profiles/types'
import DashboardScreen from './DashboardScreen'

const navigator = createStackNavigator({ Dashboard: { screen: DashboardScreen } })
const account = { number: '0001', name: 'Ordenado', currency: 'EUR', balance: 12 }

/**
 * `title` is for the entry of the menu; the rest replaces parts of the profile's rights. An empty
 * `permissions` stands for rights that haven't come, and then the menu isn't loaded either.
 */
type Options = Partial<ProfilePermissions> & { title?: string | null }

/**
 * The same answer serves for a lasting refusal and for a passing failure: the rights decide which
 * of the two the customer reads.
 */
const refusal = errorResponse({ error: { code: 2302 } })

/** The requests for current accounts are answered in turn. */
async function openDashboard(replies: (object[] | typeof refusal)[], { title = 'Posição', ...access }: Options = {}) {
  // `access` is spread last, so permissions named by a test replace the default pair instead of
  // adding to it.
  const { store } = await renderScreens(navigator, {
    state: loggedIn(savedProfile({}, { permissions: ['getIntegratedPosition', 'getAccounts'], ...access })),
    replies: {
      'GET accounts': () => {
        // Takes the next answer off the queue, so a test must list them in the order of its
        // requests. An array is wrapped as the current accounts, and an error goes out as it is.
        const reply = replies.shift()
        return Array.isArray(reply) ? { current: reply } : reply
      },
      'GET app/menus': { 'dashboard-menu': [{ id: 'patrimony', title }] },
    },
  })
  // They come after the rights.
  if (access.permissions?.length !== 0) await act(() => store.dispatch(menus()))
  return { store }
}

/**
 * Leaves out `getAccounts`. It serves as an option of `openDashboard` and also as the payload that
 * brings the rights later.
 */
const withoutRight = { permissions: ['getIntegratedPosition'] }
const notPermitted = 'You have no access to this information'

// In the last row the reply counts for more than the rights: accounts that did come are shown,
// although no permission names them.
test.each<[string, Parameters<typeof openDashboard>, text: string]>([
  ['may not list accounts', [[refusal], withoutRight], notPermitted],
  ['may list deposits only', [[refusal], { inputTypes: [{ typeInput: 'term' }] }], notPermitted],
  ["can't get the accounts now", [[refusal]], 'Try again'],
  ['gets accounts from a bank that names no right to them', [[[account]], withoutRight], account.name],
])('a customer who %s has the shortcuts', async (_, options, text) => {
  await openDashboard(...options)
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.getByTestId('widget-patrimony')).toBeOnTheScreen()
})

test('a customer without a current account reads so in place of the dashboard, until there is one', async () => {
  // The first load finds no account and the second finds one. With an empty list and no selection,
  // the empty state takes the place of the whole screen, shortcuts included.
  const { store } = await openDashboard([[], [account]])
  expect(screen.getByRole('heading')).toHaveTextContent('Dashboard')
  expect(screen.getByText('Dashboard is currently unavailable')).toBeOnTheScreen()
  expect(screen.queryByTestId('widget-patrimony')).toBeNull()

  await act(() => store.dispatch(getAccounts('current')))
  expect(screen.getByText(account.name)).toBeOnTheScreen()
  expect(screen.getByTestId('widget-patrimony')).toBeOnTheScreen()
})

test('a refusal from before the rights have come is not told: they may say that it will last', async () => {
  const { store } = await openDashboard([refusal], { permissions: [] })
  // The load has failed, but while the rights are unknown the screen draws nothing in place of the
  // accounts.
  expect(screen.queryByText('Try again')).toBeNull()
  await act(async () => void store.dispatch({ type: GET_USER_PERMISSIONS.FULFILLED, payload: withoutRight }))
  expect(screen.getByText(notPermitted)).toBeOnTheScreen()
})

test('accounts that have come stay when the rights come later, without the one to list them', async () => {
  const { store } = await openDashboard([[account]], { permissions: [] })
  // The accounts part looks at the rights only when its load has failed, so accounts that are
  // there aren't taken away.
  await act(async () => void store.dispatch({ type: GET_USER_PERMISSIONS.FULFILLED, payload: withoutRight }))
  expect(screen.getByText(account.name)).toBeOnTheScreen()
})

test('the last account takes its name along when it goes, and leaves the shortcuts', async () => {
  const { store } = await openDashboard([[account], []])
  expect(screen.getByText(account.name)).toBeOnTheScreen()

  // The list is now empty, but an account had been selected. That keeps the empty state away, and
  // the shortcuts with it on the screen.
  await act(() => store.dispatch(getAccounts('current')))
  expect(screen.queryByText(account.name)).toBeNull()
  expect(screen.getByTestId('widget-patrimony')).toBeOnTheScreen()
})

test('after an order in doubt, accounts that fail to load again give way to a new try', async () => {
  const { store } = await openDashboard([[account], refusal])
  // The rejected order makes the accounts load again, and this second request gets the refusal
  // from the queue.
  await act(async () => void store.dispatch({ type: 'ORDER_REJECTED', payload: { error: { unknownOutcome: true } } }))
  await settle()
  expect(screen.queryByText(account.name)).toBeNull()
  expect(screen.getByText('Try again')).toBeOnTheScreen()
})

test('the balances of a greeting stand by their name, and give way to the default account of the bank', async () => {
  const other = { ...account, number: '0002', name: 'Família', isDefault: true }
  // Held open, so that the test can look at the screen before the list arrives.
  const list = Promise.withResolvers<object>()
  // The state already holds an account with its balance, as if it had come before this load.
  const { store } = await renderScreens(navigator, {
    state: { ...loggedIn(), accounts: { result: { current: ['0001'] }, entities: { '0001': account } } },
    replies: { 'GET accounts': () => list.promise },
  })
  expect(screen.getByText(account.name)).toBeOnTheScreen()
  expect(store.getState().accounts.selectedAccount.current).toBe('')

  // The list brings both accounts, and `isDefault` moves the selection to the second although the
  // first was on the screen.
  await act(async () => list.resolve({ current: [account, other] }))
  await settle()
  expect(screen.getByText(other.name)).toBeOnTheScreen()
  expect(store.getState().accounts.selectedAccount.current).toBe('0002')
})

test('a missing balance does not read as zero, and a shortcut without a title still has a name', async () => {
  await openDashboard([[{ ...account, balance: null }]], { title: null })
  // A dash with no digit after it: neither "0.00" nor "-0.00" would pass.
  expect(screen.getByTestId('account-0001')).toHaveTextContent(/^-\D/)
  // With no title to show, the entry goes by its id.
  expect(screen.getByTestId('widget-patrimony')).toHaveTextContent('patrimony')
})

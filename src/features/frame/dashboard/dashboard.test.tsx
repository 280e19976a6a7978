import { act, screen } from '@testing-library/react-native'
import { getAccounts } from '@/features/accounts/actions'
import { menus } from '@/features/frame/menu/actions'
import { renderScreens } from '@/mocks/renderScreens'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import DashboardScreen from './DashboardScreen'

const navigator = createStackNavigator({ Dashboard: { screen: DashboardScreen } })
const account = { number: '0001', name: 'Ordenado', currency: 'EUR', balance: 12 }

/** The lists of current accounts are answered in turn. */
async function openDashboard(lists: object[][], title: string | null = 'Posição') {
  const { store } = await renderScreens(navigator, {
    state: loggedIn(savedProfile({}, { permissions: ['getIntegratedPosition'] })),
    replies: {
      'GET accounts': () => ({ current: lists.shift() }),
      'GET app/menus': { 'dashboard-menu': [{ id: 'patrimony', title }] },
    },
  })
  await act(() => store.dispatch(menus()))
  return store
}

test('a customer without a current account sees no shortcuts', async () => {
  await openDashboard([[]])
  expect(screen.getByText('Dashboard is currently unavailable')).toBeOnTheScreen()
  expect(screen.queryByTestId('widget-patrimony')).toBeNull()
})

test('the last account takes its name along when it goes, and leaves the shortcuts', async () => {
  const store = await openDashboard([[account], []])
  expect(screen.getByText(account.name)).toBeOnTheScreen()

  await act(() => store.dispatch(getAccounts('current')))
  expect(screen.queryByText(account.name)).toBeNull()
  expect(screen.getByTestId('widget-patrimony')).toBeOnTheScreen()
})

test("the balances of a greeting don't select an account before the bank has named the default one", async () => {
  const other = { ...account, number: '0002', isDefault: true }
  const { store } = await renderScreens(navigator, {
    state: { ...loggedIn(), accounts: { result: { current: ['0001'] }, entities: { '0001': account } } },
    replies: { 'GET accounts': { current: [account, other] } },
  })
  expect(store.getState().accounts.selectedAccount.current).toBe('0002')
})

test('a missing balance does not read as zero, and a shortcut without a title still has a name', async () => {
  await openDashboard([[{ ...account, balance: null }]], null)
  expect(screen.getByTestId('account-0001')).toHaveTextContent(/^-\D/)
  expect(screen.getByTestId('widget-patrimony')).toHaveTextContent('patrimony')
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { setSelectedAccount } from '@/features/accounts/types'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { press, settle } from '@/mocks/renderScreens'
import { getUserCategories } from '@/mocks/replies/categories'
import { getAccountCategoriesExpenses, getAccountsExpensesByTime } from '@/mocks/replies/expenses'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { clearCustomerData } from '@/reducers/clear'
import { pointsOf, sideOf, slicesOf } from './figures'
import { PersonalFinances } from './PersonalFinances'

const food = (amount: number) => ({ id: 1, name: 'food', amount })
const spent = (amount: number) => ({ expenses: { totalExpenses: amount, categories: [food(amount)] } })

test.each([
  { name: 'expenses sent positive', figures: spent(40), total: -40, slices: [{ y: 40, amount: -40, percentage: 100 }] },
  { name: 'expenses sent negative', figures: spent(-40), total: -40, slices: [{ y: 40, amount: -40 }] },
  { name: 'nothing spent', figures: spent(0), total: 0, slices: [{ amount: 0, percentage: 0 }] },
  { name: 'a side left out', figures: {}, total: 0, slices: [] },
])('$name', ({ figures, total, slices }) => {
  const side = sideOf(figures, false)
  expect(side.total).toBe(total)
  expect(slicesOf(side)).toMatchObject(slices)
})

test('the history runs from the oldest month, and a month without the category counts 0', () => {
  const history = [
    { id: '2020-04-01', ...spent(40) },
    { id: '2020-03-01', expenses: { totalExpenses: 7, categories: [] } },
  ]
  expect(pointsOf(history, false).map(({ amount }) => amount)).toEqual([-7, -40])
  expect(pointsOf(history, false, 1).map(({ y }) => y)).toEqual([0, 40])
})

describe('the screen', () => {
  beforeEach(() => jest.setSystemTime(new Date(2020, 2, 31, 23, 30)))

  const center = () => screen.getByTestId('chartCenter')
  const account = (number: string) => ({ number, name: number, balance: 1, currency: 'EUR', isDefault: number === 'A' })

  async function measureDonut() {
    await fireEvent(screen.getByTestId('DonutChart'), 'layout', { nativeEvent: { layout: { width: 300 } } })
    await settle()
  }

  async function open(changes: Replies = {}) {
    const replies: Replies = {
      'GET movements/categories': { categories: getUserCategories },
      'GET accounts': { current: [account('A'), account('B')] },
      'GET accounts/A/expenses': getAccountCategoriesExpenses,
      'GET accounts/A/expenses/last/6': getAccountsExpensesByTime,
      'GET accounts/B/expenses': spent(22),
      ...changes,
    }
    const app = await renderInApp(<IndependentNavigator navigator={PersonalFinances} />, { replies })
    await settle()
    await settle()
    if (screen.queryByTestId('DonutChart')) await measureDonut()
    return { ...app, replies }
  }

  test('asks for the shown account and month, and keeps its account to itself', async () => {
    const { sent, store } = await open()
    await act(() => store.dispatch(setSelectedAccount('B', 'current')))
    await press('previous')
    await act(() => store.dispatch(setSelectedAccount('A', 'current')))
    await press('accountBanner')
    await press('account-B')

    const february = { initialDate: '2020-02-01', finalDate: '2020-02-29' }
    expect(sent).toMatchObject([
      { route: 'GET movements/categories' },
      { route: 'GET accounts', query: { type: 'current' } },
      { route: 'GET accounts/A/expenses', query: { initialDate: '2020-03-01', finalDate: '2020-03-31' } },
      { route: 'GET accounts/A/expenses/last/6' },
      { route: 'GET accounts/A/expenses', query: february },
      { route: 'GET accounts/B/expenses', query: february },
      { route: 'GET accounts/B/expenses/last/6' },
    ])
    expect(store.getState().accounts.selectedAccount.current).toBe('A')

    await act(() => store.dispatch(clearCustomerData()))
    expect(store.getState().expenses).toEqual({ expenses: {}, income: {}, history: [] })
  })

  test('draws nothing that answers another month or account', async () => {
    const { replies } = await open()
    expect(center()).toHaveTextContent(/-950.75/)
    const late = Promise.withResolvers()
    replies['GET accounts/A/expenses'] = () => late.promise
    await press('previous')
    expect(screen.queryByText(/950.75/)).toBeNull()

    await press('accountBanner')
    await press('account-B')
    late.resolve(spent(11))
    await settle()
    expect(center()).toHaveTextContent(/-22.00/)

    await press('chartCenter')
    expect(screen.queryByTestId(/^month-/)).toBeNull()
    replies['GET accounts/B/expenses/last/6'] = { monthlyExpenses: [{ id: '2020-03-01', ...spent(22) }] }
    await press('retryList')
    expect(screen.getByTestId(/^month-/)).toHaveTextContent(/MARCH-22.00/)
  })

  test('a month that failed is not a month without expenses, and the catalogue is not needed for it', async () => {
    const refused = errorResponse({})
    const { replies } = await open({ 'GET accounts/A/expenses': refused, 'GET movements/categories': refused })
    expect(screen.queryByText(/Total/)).toBeNull()
    replies['GET accounts/A/expenses'] = spent(5)
    await press('retryList')
    expect(screen.getByTestId('category-food')).toHaveTextContent(/Food-5.00/)
  })

  test.each([
    { reply: { current: [] }, text: 'There are no available current accounts' },
    { reply: errorResponse({}), text: 'Try again' },
  ])('without accounts it says "$text" and asks for no figures', async ({ reply, text }) => {
    const { sent } = await open({ 'GET accounts': reply })
    expect(screen.getByText(text)).toBeVisible()
    expect(sent).toHaveLength(2)
  })

  test("the history opens at the slice's category, and leaves the slice selected", async () => {
    const month = { expenses: { totalExpenses: 100, categories: [{ id: 3, name: 'home', amount: 70 }, food(30)] } }
    await open({
      'GET accounts/A/expenses': month,
      'GET accounts/A/expenses/last/6': { monthlyExpenses: [{ id: '2020-03-01', ...month }] },
    })
    await press('slice-0')
    await press('chartCenter')
    expect(screen.getByTestId('home')).toBeSelected()
    expect(screen.getByTestId('month-2020-03-01')).toHaveTextContent(/-70.00/)
    await press('food')
    await press('modalClose')
    expect(center()).toHaveTextContent(/Home-70.00/)

    await press('option')
    await press('option')
    expect(center()).toHaveTextContent(/Total-100.00/)
  })
})

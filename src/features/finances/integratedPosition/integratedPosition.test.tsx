/*
 * Tests the position from the reply to the screen. The first test works on the store alone and
 * follows replies through the normalizer, the reducer and a selector. The others render the
 * navigator with `open`, which answers the one route with a given reply, and read the totals, the
 * marks and the tabs from the screen. Replies are changed in place between requests, so the order
 * of assignment and dispatch matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import { getIntegratedPosition as samples } from '@/mocks/replies/integratedPosition'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { clear } from '@/reducers/clear'
import { getIntegratedPosition } from './actions'
import { IntegratedPosition } from './IntegratedPosition'
import { getGroups } from './selectors'

const route = 'GET patrimony/integrated-position'
const { assets, liabilities, other } = samples.withOptions

test("a reply keeps the bank's order and replaces the one before; one without its debts is refused", async () => {
  const savings = { name: 'Savings', accounts: [] }
  const replies: Replies = { [route]: samples.withOptions }
  const { store } = mockStore({ replies })
  const position = () => store.getState().integratedPosition
  await store.dispatch(getIntegratedPosition())

  // Both groups have the same name on purpose, and the liabilities now come before the assets.
  replies[route] = {
    liabilities: { ...liabilities, items: [savings] },
    assets: { ...assets, items: [savings] },
    other: { total: null, items: null },
  }
  await store.dispatch(getIntegratedPosition())
  expect(position().result).toEqual(['liabilities', 'assets', 'other'])
  // The type in the id keeps the namesakes apart. The groups are stored in the normalizer's order
  // of types, so the assets come first here, while `result` follows the reply.
  expect(Object.keys(position().entities.items)).toEqual(['assets.Savings', 'liabilities.Savings'])

  replies[route] = { assets, other }
  await expect(store.dispatch(getIntegratedPosition())).rejects.toBeDefined()
  // The refused reply has changed nothing: the groups are still those of the second one.
  expect(getGroups(store.getState(), 'liabilities')).toMatchObject([savings])

  store.dispatch(clear())
  expect(position()).toEqual({ result: [], entities: { reports: {}, items: {} } })
})

describe('the screen', () => {
  const tabs = () => screen.getAllByRole('tab').map(tab => tab.props.testID)

  // Hands back `replies` as well, so that a test can change the answer to the next request.
  async function open(reply: Replies[string]) {
    const replies = { [route]: reply }
    const { store } = await renderInApp(<IndependentNavigator navigator={IntegratedPosition} />, { replies })
    await settle()
    return { store, replies }
  }

  test('official totals carry the mark of the footnote, and the currency stands in the header', async () => {
    await open(samples.withOptions)
    // `\D?` accepts whatever single character separates the thousands, or none. The asterisk must
    // come last, with no currency code beside it.
    expect(screen.getByTestId('total-liabilities')).toHaveTextContent(/^Liabilities-13\D?000.00\*$/)
    expect(screen.getByText('EUR')).toBeVisible()
    expect(screen.getByText('Amount displayed in local currency*')).toBeVisible()
    expect(screen.getByTestId('RadialBar')).toBeOnTheScreen()
    expect(tabs()).toHaveLength(4)
  })

  test('other totals name their currencies, also a single one, and draw no rings', async () => {
    await open({
      ...samples.default,
      liabilities: { items: [], total: { items: [{ amount: -12.5, currency: 'USD' }] } },
      other: { items: [], total: { items: [] } },
    })
    // The codes must come in this order, each after the space that goes with it, and USD must end
    // the text.
    expect(screen.getByTestId('total-assets')).toHaveTextContent(/ EUR.+ AKZ.+ USD$/)
    expect(screen.getByTestId('total-liabilities')).toHaveTextContent(/^Liabilities-12.50 USD$/)
    // A total with an empty list of amounts is still shown, with a dash for its figure.
    expect(screen.getByTestId('total-other')).toHaveTextContent('Others-')
    expect(screen.queryByText(/\*/)).toBeNull()
    expect(screen.queryByTestId('RadialBar')).toBeNull()
  })

  // Without a name, or with one that is taken, the place of the group makes its id. If the ids
  // were the same, the second group would replace the first and only one amount would be listed.
  test.each([null, 'Loans'])('all groups called %j are listed, amounts without a currency unmarked', async name => {
    const group = (amount: number) => ({ name, accounts: [{ name: 'Loan', amount, currency: null }] })
    await open({
      ...samples.default,
      liabilities: { items: [group(-1), group(-2)], total: { items: [{ amount: -3, currency: null }] } },
    })
    expect(screen.getByTestId('total-liabilities')).toHaveTextContent('Liabilities-3.00')
    await fireEvent.press(screen.getByTestId('tab-IntegratedLiabilities'))
    await settle()
    // The pattern leaves out the total of -3.00. The first child is the figure, and the order
    // shows that the groups are listed as the reply has them.
    expect(screen.getAllByText(/^-[12].00$/).map(amount => amount.children[0])).toEqual(['-1.00', '-2.00'])
  })

  test('a failure offers a new try, whose reply brings the tabs for the rest of the visit', async () => {
    const { store, replies } = await open(errorResponse({}))
    expect(screen.getByText('Integrated position is currently unavailable')).toBeVisible()

    replies[route] = samples.default
    await fireEvent.press(screen.getByText('Try again'))
    await settle()
    // No tab for the other groups, as this sample has none.
    const three = ['tab-IntegratedTotal', 'tab-IntegratedAssets', 'tab-IntegratedLiabilities']
    expect(tabs()).toEqual(three)

    replies[route] = samples.withOptions
    // `void` drops the promise of the dispatch, so `act` doesn't wait for the reply; that is left
    // to `settle`.
    await act(async () => void store.dispatch(getIntegratedPosition()))
    await settle()
    // This sample opened four tabs in the first test of the screen. Here the tabs were made for
    // the earlier reply, and they stay as they were.
    expect(tabs()).toEqual(three)
  })
})

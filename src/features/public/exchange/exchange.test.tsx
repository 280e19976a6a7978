import { act, fireEvent, screen } from '@testing-library/react-native'
import { errorResponse, type Replies, type SentRequest } from '@/mocks/cannedBank'
import { type MockOptions, mockStore } from '@/mocks/mockStore'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { getCurrencies, getExchangeAll } from '@/mocks/replies/exchange'
import { savedProfile, withProfiles } from '@/mocks/samples'
import { goBack, navigate } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getExchangeRates } from './actions'
import ExchangeRateScreen from './ExchangeRateScreen'
import { normalizer } from './normalizer'
import { GET_EXCHANGE_RATES } from './types'

const navigator = createStackNavigator({
  ExchangeRate: { screen: ExchangeRateScreen, params: { isPublic: true } },
  Contacts: { screen: () => null },
})

const open = (reply: Replies[string], state?: MockOptions['state']) =>
  renderScreens(navigator, { state: { bank: { currency: 'EUR' }, ...state }, replies: { 'GET exchange-rates': reply } })

const refused = errorResponse({ error: { code: 2366 } })
const inPorto = withProfiles(savedProfile({}, { database: { id: '7', name: 'Porto', release: '3.0' } }))

test.each([
  { name: 'the route', given: '5', state: inPorto, sent: '5' },
  { name: 'the saved profile', given: undefined, state: inPorto, sent: '7' },
  { name: 'the configuration', given: undefined, state: {}, sent: '9994' },
])('the database is that of $name', async ({ given, state, sent }) => {
  const bank = mockStore({ state, replies: { 'GET exchange-rates': getExchangeAll } })
  await bank.store.dispatch(getExchangeRates({ baseCurrency: 'EUR', coreVersion: given }))
  expect(bank.sent[0]?.query.coreVersion).toBe(sent)
})

test('a late reply does not undo a later choice of base currency', async () => {
  const late = Promise.withResolvers()
  const reply = ({ query }: SentRequest) => (query.baseCurrency === 'EUR' ? late.promise : getExchangeAll)
  const { store } = mockStore({ replies: { 'GET exchange-rates': reply } })
  const first = store.dispatch(getExchangeRates({ baseCurrency: 'EUR' }))
  await store.dispatch(getExchangeRates({ baseCurrency: 'USD' }))
  late.resolve({ currencies: [], rates: [] })
  await first
  expect(store.getState().exchange).toMatchObject({ selected: 'USD', result: { rates: ['D', 'N'] } })
})

test('rates that nobody has waited for are taken', () => {
  const { store } = mockStore()
  const payload = normalizer.types(getExchangeAll)
  store.dispatch({ type: GET_EXCHANGE_RATES.FULFILLED, payload, meta: { date: '2026-06-17', baseCurrency: 'USD' } })
  expect(store.getState().exchange).toMatchObject({ ...payload, date: '2026-06-17', selected: 'USD' })
})

test('rates show with two or three decimals, small ones with more, and a missing one as a dash', async () => {
  const currencies = [
    { currency: 'USD', buy: 2, sell: 1.23456 },
    { currency: 'CZK', buy: 0.0407, sell: 0.0412 },
    { currency: 'AOA', buy: 0.000931, sell: 0.0009692 },
    { currency: 'XXX', buy: null, sell: 0.007 },
  ]
  await open({ currencies: getCurrencies, rates: [{ type: 'C', currencies }] })
  expect(await screen.findByTestId('rate-USD')).toHaveTextContent('Buy2.00Sell1.235USD')
  expect(screen.getByTestId('rate-CZK')).toHaveTextContent('Buy0.0407Sell0.0412CZK')
  expect(screen.getByTestId('rate-AOA')).toHaveTextContent('Buy0.000931Sell0.000969AOA')
  expect(screen.getByTestId('rate-XXX')).toHaveTextContent('Buy-Sell0.007XXX')
})

test.each([
  { name: 'no configured types', state: { system: { config: { exchangeRate: { types: [] } } } }, requests: 0 },
  { name: 'a reply without currencies', state: {}, requests: 1 },
])('$name: the empty state', async ({ state, requests }) => {
  const { sent } = await open({ currencies: [], rates: [] }, state)
  expect(await screen.findByText('There are no available exchange rates')).toBeVisible()
  expect(sent).toHaveLength(requests)
})

test("a refused base currency leaves the choice open; the next showing brings back the bank's", async () => {
  const { store, sent } = await open(({ query }: SentRequest) =>
    query.baseCurrency === 'JPY' ? refused : getExchangeAll,
  )
  await press('baseCurrency')
  await press('currency-JPY')
  await press('currency-USD')
  expect(await screen.findByLabelText('Base currency: USD')).toBeCollapsed()

  await act(async () => void store.dispatch(navigate('Contacts')))
  await act(async () => void store.dispatch(goBack()))
  expect(await screen.findByLabelText('Base currency: EUR')).toBeVisible()
  expect(sent.map(({ query }) => query.baseCurrency)).toEqual(['EUR', 'JPY', 'USD', 'EUR'])
})

test('a refused first request says that no rates are available, and offers a new try', async () => {
  const replies = [refused, getExchangeAll]
  await open(() => replies.shift())
  expect(screen.getByText('There are no available exchange rates')).toBeVisible()
  await fireEvent.press(screen.getByText('Try again'))
  expect(await screen.findByLabelText('Base currency: EUR')).toBeVisible()
})

test('a currency without a code is not offered, and one without a name shows its code', async () => {
  const currencies = [
    { currency: null, name: 'Dollar' },
    { currency: 'CHF', name: null },
  ]
  await open({ currencies, rates: [] })
  await press('search')
  expect(await screen.findByTestId(/^item-/)).toHaveTextContent('CHF')
})

test('over midnight the rates of the new day come by themselves', async () => {
  const { sent } = await open(getExchangeAll)
  jest.setSystemTime(Date.now() + 86_400_000)
  await settle()
  expect(sent.map(({ query }) => query.date)).toEqual(['2026-06-17', '2026-06-18'])
})

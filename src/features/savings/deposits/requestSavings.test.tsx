import { fireEvent, screen } from '@testing-library/react-native'
import { createIntl } from 'react-intl'
import type { Permission } from '@/api/Permissions'
import type { TermDepositComponent } from '@/api/records/termDeposits'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { createTermAccount, getTermAccount, getTermAccountConditions } from '@/mocks/replies/requestSavings'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { viewer } from '@/platform/viewer'
import { clearCustomerData } from '@/reducers/clear'
import { today } from '@/ui/dates/days'
import { daysRule, depositRule, factsOf, fixedDays } from './offer'
import { RequestSavingsRouter } from './RequestSavings'
import { requestSavingsReducer } from './reducer'

const [salary, home, kwanza] = accountsSample.current
const [product] = getTermAccount.products
const [ranged, unbounded, fixed] = product.components
const bare = { id: 'BARE', name: 'Bare' }
const refused = errorResponse({ error: { code: 2310, message: 'Refused', coreMessages: ['Not today'] } })

describe('an offer', () => {
  const intl = createIntl({ locale: 'en', messages: { ...messages.EN, ...customMessages.EN } })

  test.each([
    [ranged, ['100.00', '50,000.00', '30 - 365', '0.5% to 2%']],
    [fixed, ['100.00', '50,000.00', '90', '0.00005%']],
    [unbounded, ['2.00']],
  ])('tells the facts whose figures it has: %#', (component, values) => {
    expect(factsOf(component, intl).map(({ value }) => value)).toEqual(values)
  })

  test.each<[typeof depositRule, TermDepositComponent, string | undefined, string?]>([
    [depositRule, ranged, '100.00'],
    [depositRule, ranged, '50000.00'],
    [depositRule, ranged, '99.99', 'more or equal to 100.00'],
    [depositRule, ranged, '50000.01', 'less or equal to 50,000.00'],
    [depositRule, ranged, undefined, 'required'],
    [depositRule, unbounded, '99999999.00'],
    [depositRule, bare, '0.00', 'greater than 0'],
    [daysRule, ranged, '30'],
    [daysRule, ranged, '365'],
    [daysRule, ranged, '29', 'more or equal'],
    [daysRule, ranged, '366', 'less or equal to 365'],
    [daysRule, ranged, '30.5', 'not a number'],
    [daysRule, ranged, '1e2', 'not a number'],
    [daysRule, ranged, undefined, 'required'],
    [daysRule, unbounded, '9999'],
    [daysRule, bare, '0', 'more or equal'],
  ])('checks its limits: %#', (rule, component, typed, fault = undefined) => {
    const check = expect(() => rule(component, intl).validateSync(typed))
    if (fault) check.toThrow(fault)
    else check.not.toThrow()
  })

  test('without any term, leaves the days to the customer', () => expect(fixedDays(bare)).toBeUndefined())
})

type Scene = { component?: TermDepositComponent; replies?: Replies; permissions?: Permission[] }

async function open({ component = ranged, replies, permissions = ['createTermAccount'] }: Scene = {}) {
  const view = jest.spyOn(viewer, 'view').mockResolvedValue()
  const app = await renderScreens(createSwitchNavigator({ RequestSaving: { screen: RequestSavingsRouter } }), {
    state: loggedIn(savedProfile({}, { permissions })),
    replies: {
      'GET accounts': accountsSample,
      'GET accounts/term': { products: [{ ...product, components: [component] }] },
      'GET accounts/term/conditions': getTermAccountConditions,
      'POST accounts/term': createTermAccount,
      ...replies,
    },
  })
  const last = (route: string) => app.sent.findLast(request => request.route === route)
  return { store: app.store, view, last }
}

afterEach(() => jest.restoreAllMocks())

/** Presses each test id, and types where one is followed by "=" and a text. */
async function walk(...steps: string[]) {
  for (const step of steps) {
    const [testID = '', text] = step.split('=')
    if (text === undefined) await press(testID)
    else await fill({ [testID]: text })
  }
}

const toTerm = ['product', 'chooseSavingsComponent', 'amount=150000', 'submit']
const toDocument = [...toTerm, 'days=090', 'submit']
const subscribe = ['openFIN', 'termsAndConditions', 'continue']
const interestTo = (number: string) => ['optional', 'selectInterestCurrentAccount', `account-${number}`]
const debitedInstead = ['back', 'accountBanner', `account-${home.number}`, 'submit']

describe('the catalogue', () => {
  test.each([
    { name: 'without products', reply: { products: null }, canRetry: false },
    { name: 'refused', reply: refused, canRetry: true },
  ])('$name ends its wait', async ({ reply, canRetry }) => {
    await open({ replies: { 'GET accounts/term': reply } })
    expect(screen.getByText(/no available products/)).toBeOnTheScreen()
    expect(screen.queryByTestId('emptyStateLink') !== null).toBe(canRetry)
  })

  test('offers nothing without an id, and calls what has no name by its id', async () => {
    const components = [
      { ...fixed, id: null },
      { ...ranged, name: null },
    ]
    const products = [{ ...product, id: null }, null, { ...product, name: null, components }]
    await open({ replies: { 'GET accounts/term': { products } } })
    expect(screen.getByTestId('product')).toHaveAccessibleName(`Products: ${product.id}`)
    await walk('product', 'chooseSavingsComponent')
    expect(screen.getByText(ranged.id)).toBeOnTheScreen()
  })

  test("gives a product its own components, also where another one's have their ids", async () => {
    const other = { ...product, id: 'LONG', name: 'Long', components: [{ ...fixed, id: ranged.id }] }
    await open({ replies: { 'GET accounts/term': { products: [product, other] } } })
    await fireEvent.press(screen.getByLabelText(`Products: ${product.name}`))
    await settle()
    expect(screen.getByText(ranged.name)).toBeOnTheScreen()
  })

  test.each<[string, Scene]>([
    ['without the permission', { permissions: [] }],
    ['without components', { replies: { 'GET accounts/term': { products: [{ ...product, components: null }] } } }],
  ])('%s offers no subscription', async (_, scene) => {
    await open(scene)
    await walk('product')
    expect(screen.getByTestId('back')).toBeOnTheScreen()
    expect(screen.queryByTestId('chooseSavingsComponent')).toBeNull()
  })
})

describe('a subscription', () => {
  test('asks for its document and is sent with the amount and the days as texts', async () => {
    const { last, store } = await open()
    await walk(...toTerm, ...interestTo(home.number), 'days=090', 'submit', ...subscribe)
    // As texts, so that the order of the members counts.
    expect(JSON.stringify(last('GET accounts/term/conditions')?.query)).toBe(
      `{"currentAccount":"${salary.number}","amount":"1500.00","product":"APLICACOES","productComponent":"DP_EUR","days":"090","initialDate":"${today()}"}`,
    )
    expect(JSON.stringify(last('POST accounts/term')?.body)).toBe(
      `{"currentAccount":"${salary.number}","currency":"EUR","product":"APLICACOES","component":"DP_EUR","interestCurrentAccount":"${home.number}","amount":"1500.00","days":"090","initialDate":"${today()}"}`,
    )
    expect(screen.getByTestId('statusResult')).toHaveTextContent(/successfully/)
    expect(screen.queryByTestId('share')).toBeNull()

    const held = store.getState().requestSavings
    expect(held).toMatchObject({ FIN: { file: '' }, status: createTermAccount })
    expect(requestSavingsReducer(held, clearCustomerData()).status).toEqual({})
  })

  test('keeps the day that was picked for its start, when midnight has passed too', async () => {
    const { last } = await open({ component: fixed })
    await walk(...toTerm, 'openCalendarModal', 'day-2026-06-22', 'schedule', 'back')
    jest.setSystemTime(Date.now() + 86_400_000)
    await walk('submit', 'submit', ...subscribe)
    expect(last('POST accounts/term')?.body).toMatchObject({ initialDate: '2026-06-22' })
  })

  test('of a fixed term, from the only account, asks for neither days nor an interest account', async () => {
    const { last } = await open({ component: fixed, replies: { 'GET accounts': { current: [salary] } } })
    await walk(...toTerm)
    expect([screen.queryByTestId('days'), screen.queryByTestId('optional')]).toEqual([null, null])
    await walk('submit', ...subscribe)
    expect(last('POST accounts/term')?.body).toMatchObject({ days: 90, interestCurrentAccount: salary.number })
  })

  test('without a current account cannot go on', async () => {
    await open({ replies: { 'GET accounts': { current: [] } } })
    await walk('product', 'chooseSavingsComponent')
    expect(screen.getByText('There are no available current accounts')).toBeOnTheScreen()
  })

  test.each([
    { name: 'the debit account', steps: debitedInstead, from: home, to: home },
    { name: 'the debit account that was shown', steps: ['optional', ...debitedInstead], from: home, to: home },
    { name: 'the debit account again', steps: [...interestTo(home.number), 'optional'], from: salary, to: salary },
    { name: 'the account chosen', steps: [...interestTo(kwanza.number), ...debitedInstead], from: home, to: kwanza },
  ])('pays its interest to $name', async ({ steps, from, to }) => {
    const { last } = await open()
    await walk(...toTerm, 'days=90', ...steps, 'submit', ...subscribe)
    const accounts = { currentAccount: from.number, interestCurrentAccount: to.number }
    expect(last('POST accounts/term')?.body).toMatchObject(accounts)
  })
})

describe('the information document', () => {
  const next = () => expect(screen.getByTestId('continue'))

  test('counts once it has come, with the terms accepted, and only for the values that it was made for', async () => {
    const { store, view } = await open()
    view.mockRejectedValue(new Error('No viewer'))
    await walk(...toDocument, 'termsAndConditions')
    next().toBeDisabled()
    await walk('openFIN')
    expect(store.getState().errors.global.coreMessages).toHaveLength(1)
    next().toBeEnabled()
    await walk('termsAndConditions')
    next().toBeDisabled()
    await walk('termsAndConditions')
    next().toBeEnabled()

    await walk('back', 'days=120', 'submit', 'termsAndConditions')
    next().toBeDisabled()
  })

  test('of a deposit for today does not count for that of tomorrow', async () => {
    const { last } = await open()
    const nextDay = () => jest.setSystemTime(Date.now() + 86_400_000)
    await walk(...toDocument, 'termsAndConditions', 'openFIN')
    next().toBeEnabled()
    nextDay()
    await settle()
    next().toBeDisabled()
    await walk('termsAndConditions', 'openFIN')
    next().toBeEnabled()
    expect(last('GET accounts/term/conditions')?.query).toMatchObject({ initialDate: '2026-06-18' })
  })

  test.each([
    ['refused', refused],
    ['empty', { file: '' }],
  ])('does not count when it is %s', async (_, reply) => {
    await open({ replies: { 'GET accounts/term/conditions': reply } })
    await walk(...toDocument, 'termsAndConditions', 'openFIN')
    next().toBeDisabled()
  })
})

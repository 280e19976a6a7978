import { act, fireEvent, screen } from '@testing-library/react-native'
import type { Permission } from '@/api/Permissions'
import type { CardProductComponent, CardProductsReply } from '@/api/records/cardRequests'
import { setSelectedAccount } from '@/features/accounts/types'
import { askToConfirm, errorResponse, type Replies } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getCardProducts } from '@/mocks/replies/cards'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { changeLocale } from '@/reducers/locales'
import { RequestCard } from './RequestCard'

const navigator = createSwitchNavigator({ RequestCard: { screen: RequestCard } })
const [salary, house] = accountsSample.current
const CATALOGUE = `GET cards/products/${salary.number}`
const refusal = errorResponse({ error: { code: 2310, coreMessages: ['Not today'] } })
const { branches, entities } = getCardProducts
const limits = { monthlyAccountLimit: 0, minLimit: 1000, maxLimit: 10_000, paymentOptions: [20, 100] }

function offer(type: 'credit' | 'prePaid', terms: Partial<CardProductComponent> = limits): CardProductsReply {
  const component = { id: 'C', description: 'Gold', currency: 'EUR', imageId: '', firstAnnuityFree: true, ...terms }
  return { [type]: { title: 'Ours', products: [{ id: 'P', components: [component] }] }, branches, entities }
}

async function open(catalogue: Replies[string], replies: Replies = {}, permissions: Permission[] = []) {
  const app = await renderScreens(navigator, {
    state: loggedIn(savedProfile({}, { permissions, name: 'Ana Ferreira' })),
    replies: { 'GET accounts': { current: [salary, house] }, [CATALOGUE]: catalogue, ...replies },
  })
  await settle()
  const orders = () => app.sent.filter(({ route }) => route.startsWith('POST')).map(({ body }) => JSON.stringify(body))
  return { ...app, orders }
}

async function openForm(catalogue: object, replies?: Replies) {
  const app = await open(catalogue, replies, ['requestCreditCard', 'requestDebitCard', 'getRequestDebitCardReport'])
  await press('product-C-P')
  await press('requestCardSubscription')
  return app
}

async function submit(testID: string, text: string) {
  if (text) await fill({ [testID]: text })
  await press('submit')
}

describe('the catalogue', () => {
  test('loads the accounts when none is selected, and lists three conditions of the four', async () => {
    const { sent } = await open(offer('credit'), {}, ['requestDebitCard'])
    expect(sent.map(({ route }) => route)).toEqual(['GET accounts', CATALOGUE])
    expect(screen.getAllByRole('tab')).toHaveLength(1)
    expect(screen.getByTestId('product-C-P')).toHaveTextContent(
      'First annuity freeYesMonthly account limitNoMinimum limit1,000',
    )
    await press('product-C-P')
    expect(screen.getByText('10,000')).toBeOnTheScreen()
    expect(screen.queryByTestId('requestCardSubscription')).toBeNull()
  })

  test("is never another account's than the selected one's", async () => {
    const other = `GET cards/products/${house.number}`
    const { store, sent } = await open(offer('credit'), { [other]: offer('prePaid') })
    await act(() => void store.dispatch(setSelectedAccount(house.number, 'current')))
    await settle()
    expect(sent.map(({ route }) => route).slice(1)).toEqual([CATALOGUE, other])
    expect(screen.getAllByRole('tab')).toHaveLength(1)
    expect(screen.getByTestId('tab-CardsprePaid')).toBeOnTheScreen()
  })

  test.each<[string, string, Replies[string], Replies]>([
    ['Service unavailable', 'is refused', refusal, {}],
    ['Service unavailable', 'is empty', { debit: { products: [] } }, {}],
    [
      'There are no available current accounts',
      'has no account to be for',
      offer('credit'),
      { 'GET accounts': { current: [] } },
    ],
  ])('says "%s" when it %s', async (told, _, catalogue, replies) => {
    const { sent } = await open(catalogue, replies)
    expect(screen.getByText(told)).toBeOnTheScreen()
    expect(sent.map(({ route }) => route)).not.toContain('GET cards/products/')
  })
})

describe('a credit card', () => {
  test.each([
    ['', limits, 'This field is required'],
    ['99999', limits, /than 1,000$/],
    ['100000', limits, undefined],
    ['1000000', limits, undefined],
    ['1000001', limits, /than 10,000$/],
    ['90000000', { ...limits, maxLimit: 0 }, undefined],
  ])('takes a limit of %j cents only within its bounds', async (digits, terms, refused) => {
    await openForm(offer('credit', terms))
    await submit('amount', digits)
    expect(refused ? screen.getByText(refused) : screen.getByTestId('holderName')).toBeOnTheScreen()
  })

  test('keeps its account while another one is looked at', async () => {
    const { store } = await openForm(offer('credit'))
    await act(() => void store.dispatch(setSelectedAccount(house.number, 'current')))
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(salary.number, { exact: false })
  })

  test('is for the picked account, also after step one has loaded again', async () => {
    const { orders, sent, store } = await openForm(offer('credit'), { 'POST cards/credit/request': askToConfirm() })
    expect(screen.getByText('Gold')).toBeOnTheScreen()
    await press('accountBanner')
    await press(`account-${house.number}`)
    await submit('amount', '150050')
    await press('back')
    expect(sent.filter(({ route }) => route === 'GET accounts')).toHaveLength(3)
    await fireEvent(screen.getByTestId('amount'), 'submitEditing')
    await settle()
    await press('payment')
    await press('payment-1')
    await submit('holderName', ' Ana F')

    expect(orders()).toEqual([
      `{"limit":1500.5,"account":"${house.number}","component":"C","product":"P","holderName":" Ana F","branch":"00001","paymentOption":100,"entity":"000123456"}`,
    ])
    await act(() => void store.dispatch(changeLocale('PT')))
    expect(screen.getByTestId('summary')).toHaveTextContent(
      new RegExp(`^CARTÃOGold${house.number}.*CREDIT1500,50.*100%`),
    )
  })

  test('offers only what the bank gave a code, under that code where it gave no name', async () => {
    const { orders } = await openForm(
      {
        credit: { products: [{ id: 'P', components: [{ id: 'C', paymentOptions: [null, 20] }] }] },
        branches: [null, { code: null, name: 'Nowhere' }, { code: '7', name: null }],
        entities: [{ number: '42', name: null }],
      },
      { 'POST cards/credit/request': askToConfirm() },
    )
    await submit('amount', '150000')
    expect(screen.getByTestId('delivery')).toHaveTextContent(/^7$/)
    expect(screen.getByTestId('entity')).toHaveTextContent(/^42$/)
    await press('submit')
    expect(orders()).toEqual([expect.stringContaining('"branch":"7","paymentOption":20,"entity":"42"')])
  })
})

describe('a prepaid card', () => {
  const prepaid = offer('prePaid', { cardNameCharacterLimit: 12 })
  const report = { path: 'receipt', method: 'GET' }

  test('is named in its form and its summary', async () => {
    await openForm(prepaid, { 'POST cards/debit/request': askToConfirm() })
    expect(screen.getByText('Gold')).toBeOnTheScreen()
    await press('submit')
    expect(screen.getByTestId('summary')).toHaveTextContent(/^CARDGold/)
  })

  test('is requested as a debit card, and leads back to a fresh catalogue', async () => {
    const { orders, sent } = await openForm(prepaid, { 'POST cards/debit/request': { cardAccount: '77', report } })
    await submit('holderName', 'Ana Ferreira')
    expect(orders()).toEqual([
      `{"account":"${salary.number}","branch":"00001","holderName":"Ana Ferreira","component":"C","product":"P"}`,
    ])
    expect(screen.getByText('77')).toBeOnTheScreen()
    expect(screen.queryByText('Temporary card number')).toBeNull()
    expect(screen.getByTestId('share')).toBeOnTheScreen()

    await press('transactionLeft')
    expect(sent.filter(({ route }) => route === CATALOGUE)).toHaveLength(2)
  })

  test.each([
    ['Ana Ferreiras', 'This field has a 12 characters maximum'],
    [' ', 'This field is required'],
  ])('refuses the name %j', async (name, message) => {
    const { orders } = await openForm(prepaid)
    await submit('holderName', name)
    expect(screen.getByText(message)).toBeOnTheScreen()
    expect(orders()).toEqual([])
  })

  test("can't be requested without a branch", async () => {
    await openForm({ ...prepaid, branches: [] })
    expect(screen.getByTestId('delivery')).toHaveTextContent('-')
    expect(screen.getByTestId('submit')).toBeDisabled()
  })
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import * as service from 'expo-notifications'
import type { Permission } from '@/api/Permissions'
import { confirmTransaction } from '@/features/orders/confirmation/actions'
import { askToConfirm, errorResponse, type Replies, timeOut } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { getAmounts, getCards, getRecovery, getWithdrawals, submitWithdrawal } from '@/mocks/replies/cardlessWithdrawal'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { clear, clearCustomerData } from '@/reducers/clear'
import { getParkedConfirmation } from '@/reducers/confirmations'
import { CardlessWithdrawal } from './CardlessWithdrawal'
import { normalizer } from './normalizer'
import { cardlessWithdrawalsReducer, initialState } from './reducer'
import { GET_WITHDRAWALS, RECOVER_CODE } from './types'

const navigator = createSwitchNavigator({ CardlessWithdrawal: { screen: CardlessWithdrawal } })
const [first, second] = getCards.cards
const [active] = getWithdrawals.withdrawals
const ordersOf = ({ number }: { number: string }) => `GET cardless/informations/${number}`
const refusal = errorResponse({ error: { code: 2310, message: 'No', coreMessages: ['Not today'] } })
const everything: Permission[] = [
  'getCardlessWithdrawal',
  'requestCardlessWithdrawal',
  'recoverCardlessWithdrawal',
  'cancelCardlessWithdrawalRequest',
]

beforeEach(() => {
  jest.clearAllMocks()
  jest.setSystemTime(Date.parse(getWithdrawals.systemDate))
})

async function open(replies: Replies = {}, permissions = everything, isGuest = false) {
  const app = await renderScreens(navigator, {
    state: loggedIn(savedProfile({}, { permissions, isGuest })),
    replies: {
      'GET cardless/cards': getCards,
      'GET cardless/informations': getAmounts,
      [ordersOf(first)]: getWithdrawals,
      [ordersOf(second)]: { ...getWithdrawals, withdrawals: [] },
      ...replies,
    },
  })
  await settle()
  return { ...app, to: (route: string) => app.sent.filter(request => request.route === route) }
}

const rows = () => screen.queryAllByTestId(/^withdrawal-/).map(({ props }) => props.testID)

describe('the orders', () => {
  test('stay under their own card, whichever reply comes last', async () => {
    const late = Promise.withResolvers()
    const { sent } = await open({ [ordersOf(first)]: () => late.promise })
    await press('page1')
    late.resolve(getWithdrawals)
    await settle()
    expect(sent.map(({ route }) => route).slice(2)).toEqual([ordersOf(first), ordersOf(second)])
    expect(rows()).toEqual([])
    expect(screen.getByText('There are no withdrawals')).toBeOnTheScreen()
    expect(screen.queryByTestId('showAll')).toBeNull()
  })

  test("that were refused are neither another card's nor none", async () => {
    await open({ [ordersOf(second)]: refusal })
    await press('showAll')
    expect(rows()).toEqual(['withdrawal-id0'])
    await press('page1')
    expect(rows()).toEqual([])
    expect(screen.getByTestId('retryList')).toBeOnTheScreen()
  })

  test("count down by the bank's clock, which every reply sets, also when they are drawn later and the phone's is set", async () => {
    jest.setSystemTime(Date.now() + 3_600_000)
    let reply: object = getWithdrawals
    await open({ [ordersOf(first)]: () => reply })
    // Each settling takes a second off.
    expect(screen.getByRole('timer')).toHaveTextContent('00 : 12 : 28')

    reply = { ...getWithdrawals, systemDate: '2018-10-26T10:20:00.004Z' }
    await act(() => screen.getByTestId('withdrawals').props.refreshControl.props.onRefresh())
    await settle()
    expect(screen.getByRole('timer')).toHaveTextContent('00 : 06 : 59')
    await act(() => jest.advanceTimersByTimeAsync(60_000))
    jest.setSystemTime(Date.now() - 7_200_000)
    await press('withdrawal-id0')
    expect(screen.getAllByRole('timer').at(-1)).toHaveTextContent('00 : 05 : 58')
  })

  test('are asked for again when one runs out, and not for one that had run out', async () => {
    const endingIn = (milliseconds: number) => ({
      ...getWithdrawals,
      systemDate: new Date(Date.parse(active.expirationDate) - milliseconds).toISOString(),
    })
    const replies = [endingIn(2400), endingIn(-5000)]
    const { to } = await open({ [ordersOf(first)]: () => replies.shift() })
    expect(screen.getByRole('timer')).toHaveTextContent('00 : 00 : 01')
    await settle()
    expect(to(ordersOf(first))).toHaveLength(2)
    await settle()
    expect(screen.getByRole('timer')).toHaveTextContent('00 : 00 : 00')
    expect(to(ordersOf(first))).toHaveLength(2)
  })

  test('outlive the end of a session, but not the change of customer', async () => {
    const { store } = await open()
    await act(() => void store.dispatch(clear()))
    expect(store.getState().cardlessWithdrawals.result.withdrawals).not.toEqual([])
    await act(() => void store.dispatch(clearCustomerData()))
    expect(store.getState().cardlessWithdrawals).toEqual(initialState)
  })
})

describe('an order', () => {
  const RECOVER = 'PUT cardless/recover'

  test('shows its code after the confirmation, under no other order, and forgets it on closing', async () => {
    const { store, to } = await open({
      [ordersOf(first)]: { ...getWithdrawals, withdrawals: [active, { ...active, requestId: 'other' }] },
      [RECOVER]: askToConfirm(),
      'POST confirm': getRecovery,
    })
    async function confirm() {
      const parked = getParkedConfirmation(store.getState())
      if (parked) await act(() => store.dispatch(confirmTransaction(parked, { ...parked, values: {} })))
      await settle()
    }

    await press('withdrawal-id0')
    await fireEvent.press(screen.getByTestId('requestCardCode'))
    expect(to(RECOVER)).toEqual([])
    await settle()
    expect(to(RECOVER).map(({ body }) => body)).toEqual([{ cardNumber: first.number, requestId: 'id0' }])
    await confirm()
    expect(screen.getByTestId('withdrawalCode')).toHaveTextContent('482 019 375 6')
    expect(store.getState().errors.global).toEqual({})

    await press('modalClose')
    await press('withdrawal-id0')
    await press('requestCardCode')
    await press('withdrawal-other')
    await confirm()
    expect(screen.getByTestId('requestCardCode')).toBeOnTheScreen()
    expect(screen.queryByTestId('withdrawalCode')).toBeNull()
  })

  test.each([
    ['refused', refusal, 'Not today'],
    ['pending', { pending: { type: 'client' } }, 'the operation is awaiting approval'],
    ['empty', {}, 'The code is not available'],
  ])('tells of a recovery that is %s', async (_, reply, text) => {
    const { store } = await open({ [RECOVER]: reply })
    await press('withdrawal-id0')
    await press('requestCardCode')
    expect(JSON.stringify(store.getState().errors.global)).toContain(text)
    expect(screen.queryByTestId('modalClose')).toBeNull()
  })

  test.each([
    ['withdraws', {}, [['withdrawal-5001001-id0']]],
    ['keeps', refusal, []],
  ])('%s its notification as the cancellation ends', async (_, reply, withdrawn) => {
    const { to } = await open({ 'DELETE cardless/informations': reply })
    await press('withdrawal-id0')
    await press('cancel')
    expect(to('DELETE cardless/informations')).toMatchObject([
      { query: { cardNumber: first.number, requestId: 'id0' }, body: undefined },
    ])
    expect(screen.getByTestId('statusResult')).toHaveTextContent(/Withdrawal cancelation/)
    expect(jest.mocked(service.cancelScheduledNotificationAsync).mock.calls).toEqual(withdrawn)
  })

  test('that has expired offers neither code nor cancellation', async () => {
    await open()
    await press('withdrawal-id5')
    expect(screen.getByTestId('modalClose')).toBeOnTheScreen()
    expect(screen.queryByTestId(/^(cancel|requestCardCode)$/)).toBeNull()
  })
})

test('orders and a code that come without their query take the place of those held', () => {
  const held = { ...initialState, withdrawalsOf: { cardNumber: first.number, load: 2 } }
  const payload = normalizer.withdrawals(getWithdrawals)
  const { result } = cardlessWithdrawalsReducer(held, { type: GET_WITHDRAWALS.FULFILLED, payload })
  expect(result.withdrawals).toEqual(payload.result)
  const code = { oneTimeCode: '1' }
  const { recovery } = cardlessWithdrawalsReducer(held, { type: RECOVER_CODE.FULFILLED, payload: code })
  expect(recovery).toEqual(code)
})

describe('a new withdrawal', () => {
  const amounts = [
    { id: 10, amount: '50', isDefault: false },
    { id: 9, amount: 20, isDefault: true },
    { id: 2, amount: 10, isDefault: false },
  ]

  async function enter(secretCode: string) {
    await fill({ alertInput: secretCode })
    await press('alertAccept')
  }

  async function order(reply: Replies[string], replies: Replies = {}, isGuest = false) {
    const orderReplies = { 'GET cardless/informations': { amounts }, 'POST cardless': reply, ...replies }
    const app = await open(orderReplies, everything, isGuest)
    await press('page1')
    await press('withdraw')
    await press('cardlessWithdrawal')
    await press('cardlessWithdrawal-2')
    await press('continue')
    await enter('007')
    await settle()
    return app
  }

  test.each<[string, Replies, Permission[]]>([
    ['one amount', { 'GET cardless/informations': { amounts: amounts.slice(2) } }, everything],
    [
      'one amount beside those without a figure or an id',
      { 'GET cardless/informations': { amounts: [amounts[0], { id: 3, amount: null }, { id: null, amount: 5 }] } },
      everything,
    ],
    ['refused amounts', { 'GET cardless/informations': refusal }, everything],
    ['no permission', {}, []],
  ])('is not offered with %s', async (_, replies, permissions) => {
    await open(replies, permissions)
    expect(rows()).not.toEqual([])
    expect(screen.queryByTestId('withdraw')).toBeNull()
  })

  test('is not offered on a card without a number', async () => {
    await open({ 'GET cardless/cards': { ...getCards, cards: [{ ...first, number: null }, second] } })
    expect(screen.getAllByTestId(/^card-/)).toHaveLength(1)
    await press('withdraw')
    expect(screen.getByTestId(`card-${second.number}`)).toBeOnTheScreen()
  })

  test('needs three digits, typed hidden', async () => {
    const { to } = await open()
    await press('withdraw')
    await press('continue')
    for (const [typed, message] of [
      ['', 'This field is required'],
      ['1.', 'This field is not a number'],
      ['12', 'This field requires 3 digits'],
    ] as const) {
      await enter(typed)
      expect(screen.getByText(message)).toBeOnTheScreen()
    }
    expect(screen.getByTestId('alertInput')).toHaveProp('secureTextEntry', true)
    expect(screen.getByTestId('showHide')).toBeOnTheScreen()
    expect(to('POST cardless')).toEqual([])
  })

  test('sends the amount as it came, shows the code, and announces the expiry without any code', async () => {
    const { to, store } = await order(submitWithdrawal)
    expect(JSON.stringify(to('POST cardless').map(({ body }) => body))).toBe(
      '[{"phoneToNotify":"","amountId":10,"amount":"50","cardNumber":"5001002","balance":500,"currency":"AKZ","secretCode":"007"}]',
    )
    expect(screen.getByTestId('withdrawalCode')).toHaveTextContent('482')
    expect(JSON.stringify(store.getState())).not.toContain('secretCode')
    // The bank's clock stands still: by its last reply, the phone's is two seconds ahead.
    expect(jest.mocked(service.scheduleNotificationAsync).mock.calls.flat()).toEqual([
      {
        identifier: 'withdrawal-5001002-id0',
        content: {
          title: 'Cardless withdrawal',
          body: 'The time for the withdrawal requested with card **** **** **** 1002 has run out.',
          data: { owner: 'ana' },
        },
        trigger: {
          type: 'date',
          date: new Date(Date.parse(submitWithdrawal.expirationDate) + 2000),
          channelId: 'withdrawals',
        },
      },
    ])
    expect(service.setNotificationChannelAsync).toHaveBeenCalledWith('withdrawals', {
      name: 'Cardless withdrawal',
      importance: service.AndroidImportance.HIGH,
    })
  })

  test('announces nothing on the phone of a customer who is not saved there', async () => {
    await order(submitWithdrawal, {}, true)
    expect(screen.getByTestId('withdrawalCode')).toBeOnTheScreen()
    expect(service.scheduleNotificationAsync).not.toHaveBeenCalled()
  })

  test('goes by the balance that the one before it has left', async () => {
    const cards = [first, { ...second, balance: 500 }]
    const { to } = await order(submitWithdrawal, { 'GET cardless/cards': () => ({ ...getCards, cards }) })
    cards[1] = { ...second, balance: 450 }
    await press('back')
    expect(screen.getByText('450.00')).toBeOnTheScreen()
    await press('continue')
    await enter('007')
    await settle()
    expect(to('POST cardless').map(({ body }) => body)).toMatchObject([{ balance: 500 }, { balance: 450 }])
  })

  test('goes through although notifications are refused', async () => {
    jest.mocked(service.requestPermissionsAsync).mockRejectedValueOnce(new Error('Denied'))
    await order(submitWithdrawal)
    expect(screen.getByTestId('withdrawalCode')).toBeOnTheScreen()
    expect(service.scheduleNotificationAsync).not.toHaveBeenCalled()
  })

  test.each([
    ['a success', submitWithdrawal, 'Withdrawal code', 'back', '20.00'],
    ['a pending order', { pending: { type: 'externalService' } }, 'external processing', 'transactionLeft', '20.00'],
    ['an unknown outcome', timeOut, 'before', 'transactionLeft', '20.00'],
    ['a refusal', refusal, 'Not today', 'transactionLeft', '50.00'],
  ])("leads from %s to the same card's form", async (_, reply, text, way, amount) => {
    await order(reply)
    expect(screen.getByText(text, { exact: false })).toBeOnTheScreen()
    await press(way)
    expect(screen.getByTestId('cardlessWithdrawal')).toHaveTextContent(amount)
    expect(screen.getByTestId(`card-${second.number}`)).toBeOnTheScreen()
  })
})

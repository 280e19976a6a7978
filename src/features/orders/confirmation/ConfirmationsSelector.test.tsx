import { act, fireEvent, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native'
import type { InputInfo } from '@/api/records/configuration'
import type { ConfirmationType } from '@/api/records/confirmation'
import { errorResponse, noConnection, type Replies } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { loggedIn } from '@/mocks/samples'
import { getParkedConfirmation, readPendingConfirmationErrors, transactional } from '@/reducers/confirmations'
import { DConfirmationSelectorContainer } from './ConfirmationSelectorContainer'

const otp = { type: 'numeric', length: 4, expiration: 120, emailExpiration: 300 } as const
const wrongAnswer = errorResponse({ error: { code: 2346, coreMessages: [null] } })
const CONFIRM = 'POST orders/confirm'

afterEach(() => {
  jest.restoreAllMocks()
})

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

async function press(testID: string) {
  await fireEvent.press(screen.getByTestId(testID))
  await pass(0)
}

async function type(box: 'coordinate' | 'inputPin', characters: string) {
  for (const [index, character] of [...characters].entries()) {
    await act(async () => void screen.getByTestId(`${box}${index}`).props.onChangeText(character))
  }
  await pass(0)
}

const confirmation = (transactionId: string, confirmationTypes: ConfirmationType[]) => ({
  transactionId,
  confirmationTypes,
  confirm: { path: 'orders/confirm', method: 'POST' },
  confirmationKey: { positions: [2, 7] },
  coordinatesCard: {
    template: { rows: 8, columns: 7, cellSize: 3 },
    positions: [
      { row: 'A', column: '1', positions: [3, 1] },
      { row: 'D', column: '3', positions: [2] },
    ],
  },
})

type Options = { replies?: Replies; inputInfo?: Partial<InputInfo>; hasSummary?: boolean; hasStatus?: boolean }

/** Sends an order that the bank wants confirmed, and opens the selector as its summary would. */
async function order(
  confirmationTypes: ConfirmationType[],
  { replies, inputInfo = { otp }, hasSummary = true, hasStatus = true }: Options = {},
) {
  let orders = 0
  const { store, sent } = await renderInApp(<DConfirmationSelectorContainer />, {
    state: { ...loggedIn(), bank: { inputInfo } },
    replies: {
      'POST orders': () =>
        errorResponse({ error: { code: 2335 }, confirmation: confirmation(`t${++orders}`, confirmationTypes) }),
      'POST otp': {},
      [CONFIRM]: {},
      ...replies,
    },
  })

  async function open() {
    const nextRoute = hasStatus ? ({ routeName: 'SampleStatus' } as const) : undefined
    await act(async () => store.dispatch(readPendingConfirmationErrors({ nextRoute })))
    await pass(0)
  }
  async function orderAgain() {
    const meta = hasSummary ? ({ summary: { routeName: 'SampleSummary' } } as const) : {}
    await act(
      async () =>
        void store.dispatch(transactional({ type: 'ORDER', request: { url: 'orders', method: 'POST' }, meta })),
    )
    await pass(1)
  }
  const bodies = (route: string) => sent.filter(request => request.route === route).map(({ body }) => body)

  await orderAgain()
  expect(sent).toHaveLength(1)
  await open()
  return { store, open, orderAgain, bodies }
}

test('walks the steps, passes a mere validation, and sends all answers in the order asked', async () => {
  const confirmationTypes: ConfirmationType[] = ['confirmationKey', 'validationOnly', 'coordinatesCard', 'otp']
  const { bodies } = await order(confirmationTypes)
  expect(screen.getByText('1/4')).toBeVisible()
  expect(screen.getByText('7th')).toBeVisible()
  await type('coordinate', 'k9')

  expect(screen.getByText('3/4')).toBeVisible()
  const labels = screen.getAllByTestId(/^coordinate/).map(box => box.props['aria-label'])
  expect(labels).toEqual(['Coordinate card, A1, Character 1', 'A1, Character 3', 'D3, Character 2'])
  expect(bodies('POST otp')).toEqual([])
  await type('coordinate', '135')

  expect(bodies('POST otp')).toEqual([{ transactionId: 't1' }])
  await type('inputPin', '0042')
  const values = { confirmationKey: ['k', '9'], coordinatesCard: ['1', '3', '5'], otp: '0042' }
  expect(bodies(CONFIRM)).toEqual([{ transactionId: 't1', confirmationTypes, values }])
  expect(screen.queryByTestId('modalClose')).toBeNull()
})

test('a mere validation is sent on opening, and again only when the customer says so', async () => {
  const { bodies } = await order(['validationOnly'], { replies: { [CONFIRM]: noConnection } })
  await pass(60)
  expect(bodies(CONFIRM)).toEqual([{ transactionId: 't1', confirmationTypes: ['validationOnly'], values: {} }])
  await press('retry')
  await press('modalClose')
  await pass(60)
  expect(bodies(CONFIRM)).toHaveLength(2)
})

test.each(['retry', 'modalClose'])('after a wrong answer, %s leads to an empty first step', async button => {
  const { bodies, open } = await order(['confirmationKey', 'coordinatesCard'], { replies: { [CONFIRM]: wrongAnswer } })
  await type('coordinate', '12')
  await type('coordinate', '345')
  expect(screen.getByText('Invalid authentication credentials')).toBeVisible()

  await press(button)
  if (button === 'modalClose') await open()
  expect(screen.getByText('1/2')).toBeVisible()
  expect(screen.getByTestId('coordinate0')).toHaveDisplayValue('')
  expect(bodies(CONFIRM)).toHaveLength(1)
})

test.each([
  { type: 'confirmationKey', box: 'coordinate', answer: '12' },
  { type: 'coordinatesCard', box: 'coordinate', answer: '345' },
  { type: 'otp', box: 'inputPin', answer: '1234' },
] as const)(
  'after the last wrong $type there is no other try, and the order is closed',
  async ({ type: asked, ...row }) => {
    const cancelled = errorResponse({ error: { code: 2310, coreMessages: ['The operation was cancelled'] } })
    const { store } = await order([asked], { hasStatus: false, replies: { [CONFIRM]: cancelled } })
    await type(row.box, row.answer)
    expect(screen.getByText('The operation was cancelled')).toBeVisible()
    expect(screen.queryByTestId('retry')).toBeNull()

    await press('modalClose')
    expect(getParkedConfirmation(store.getState())).toBeUndefined()
  },
)

test('a second question under the same transaction id is put anew', async () => {
  const replies = [{ confirmation: confirmation('t1', ['confirmationKey', 'otp']) }, {}]
  const { bodies } = await order(['confirmationKey', 'otp'], {
    hasSummary: false,
    replies: { [CONFIRM]: () => replies.shift() },
  })
  for (const { key, code } of [
    { key: '12', code: '1234' },
    { key: '34', code: '5678' },
  ]) {
    await type('coordinate', key)
    await type('inputPin', code)
  }
  expect(bodies(CONFIRM)).toMatchObject([
    { values: { confirmationKey: ['1', '2'], otp: '1234' } },
    { values: { confirmationKey: ['3', '4'], otp: '5678' } },
  ])
})

test('while an answer is under way, neither filling nor closing does anything', async () => {
  const reply = Promise.withResolvers()
  const { bodies } = await order(['otp'], { replies: { [CONFIRM]: () => reply.promise } })
  await type('inputPin', '1234')
  await press('modalClose')
  // The end of the countdown brings fresh boxes, which know nothing of the answer.
  await pass(120)
  await type('inputPin', '5678')
  expect(bodies(CONFIRM)).toHaveLength(1)

  reply.resolve(wrongAnswer)
  await pass(0)
  await press('modalClose')
  await pass(1)
  expect(screen.queryByTestId('modalClose')).toBeNull()
})

describe('the one-time code', () => {
  const receive = (text: string) =>
    act(async () => DeviceEventEmitter.emit('com.faizalshap.otpVerify:otpReceived', text))
  function awaitSms() {
    jest.replaceProperty(Platform, 'OS', 'android')
    NativeModules.OtpVerify = { getOtp: async () => true, addListener() {}, removeListeners() {} }
  }
  const expectButton = (label: string) => expect(screen.getByTestId('requestOTP')).toHaveTextContent(label)

  test('holds across a closing, but not for another transaction or after its time', async () => {
    const { bodies, open, orderAgain } = await order(['otp'])
    await press('modalClose')
    await pass(20)
    await open()
    expectButton('Request new code (100)')

    await orderAgain()
    await open()
    expectButton('Request new code (120)')

    await press('modalClose')
    await pass(120)
    await open()
    expect(bodies('POST otp')).toEqual([{ transactionId: 't1' }, { transactionId: 't2' }, { transactionId: 't2' }])
  })

  test('can be asked for again only once it has run out, also by e-mail, where it holds for longer', async () => {
    awaitSms()
    const { bodies } = await order(['otp'], { inputInfo: { otp, otpByEmailAvailable: true } })
    await press('requestOTP')
    await pass(120)
    expect(screen.getByText('The code has expired. Request a new one.')).toBeVisible()
    await press('emailOTP')
    await press('requestOTP')
    expectButton('Request new code (300)')
    expect(screen.getByText('A security code was sent to your email')).toBeVisible()
    await receive('Code 1111')
    expect(bodies(CONFIRM)).toEqual([])

    await pass(300)
    await press('emailOTP')
    await press('requestOTP')
    expect(screen.getByText('A security code was sent to your device')).toBeVisible()
    expect(bodies('POST otp')).toEqual([undefined, 'EMAIL', 'SMS'].map(type => ({ transactionId: 't1', type })))
  })

  test('that the bank refuses is not called sent, and can be asked for at once', async () => {
    const replies = [errorResponse({ error: { code: 2300 } }), {}]
    await order(['otp'], { replies: { 'POST otp': () => replies.shift() } })
    expect(screen.getByText(/could not be sent.*Missing or invalid field/s)).toBeVisible()
    expect(screen.queryByText(/was sent/)).toBeNull()

    await press('requestOTP')
    expectButton('Request new code (120)')
    expect(screen.getByText(/was sent/)).toBeVisible()
  })

  test("waits for the bank's rules when they are missing", async () => {
    const { bodies } = await order(['otp'], { inputInfo: {}, replies: { 'GET app/configuration/sensitive': { otp } } })
    expect(bodies('POST otp')).toEqual([])
    await press('retry')
    expect(screen.getAllByTestId(/^inputPin/)).toHaveLength(4)
    expect(bodies('POST otp')).toHaveLength(1)
  })

  test('is not sent when it comes too late, and one that was asked for since is', async () => {
    awaitSms()
    const { bodies } = await order(['otp'])
    await pass(120)
    await receive('Code 1111')
    await press('requestOTP')
    expect(bodies(CONFIRM)).toEqual([])

    await receive('Code 2222')
    await pass(0)
    expect(bodies(CONFIRM)).toMatchObject([{ values: { otp: '2222' } }])
  })

  test.each([
    { name: 'is taken from the next SMS', messages: ['Op 12: your code is 567890'], codes: ['5678'] },
    { name: 'is not taken for a part of an account number', messages: ['To 004126553: code 5678'], codes: ['5678'] },
    { name: 'is looked for in one SMS only', messages: ['Hello 123', 'Code 5678'], codes: [] },
    { name: 'is not read once the selector is closed', messages: ['Code 5678'], closed: true, codes: [] },
  ])('on Android $name', async ({ messages, closed, codes }) => {
    awaitSms()
    const { bodies } = await order(['otp'])
    if (closed) await press('modalClose')
    for (const text of messages) await receive(text)
    await pass(0)
    expect(bodies(CONFIRM)).toMatchObject(codes.map(code => ({ values: { otp: code } })))
  })
})

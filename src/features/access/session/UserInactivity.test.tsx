import { act, screen } from '@testing-library/react-native'
import { Alert, AppState, Text } from 'react-native'
import { messages } from '@/i18n/messages'
import { become } from '@/mocks/become'
import { errorResponse, noConnection, type Replies, timeOut } from '@/mocks/cannedBank'
import type { MockOptions } from '@/mocks/mockStore'
import { renderInApp } from '@/mocks/renderInApp'
import { loggedIn, savedProfile, withProfiles } from '@/mocks/samples'
import { connectivity } from '@/platform/connectivity'
import { clearSessionToken, type Session } from '@/reducers/session'
import { UserInactivity } from './UserInactivity'

const alert = jest.spyOn(Alert, 'alert')
const pressOk = () => act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.())

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  alert.mockClear()
})

const confirmation = {
  transactionId: 't1',
  confirmationTypes: ['otp' as const],
  confirm: { path: 'confirm', method: 'POST' as const, pendingAction: { type: 'TRANSFER', payload: {} } },
  round: 1,
}
const doubt = {
  message: messages.EN['error.title'],
  coreMessages: [messages.EN['error.unknownOutcome']],
  mustBeRead: true,
}

function open(session?: Partial<Session>, more?: MockOptions['state'], replies?: Replies) {
  const state = { ...loggedIn(), ...more }
  return renderInApp(
    <UserInactivity>
      <Text>Balance</Text>
    </UserInactivity>,
    { state: { ...state, session: { ...state.session, ...session } }, replies: { 'POST logout': {}, ...replies } },
  )
}

test.each([
  { name: 'a touch', event: 'onStartShouldSetResponderCapture' },
  { name: "TalkBack's double tap, which touches nothing,", event: 'onClickCapture' },
  { name: 'a typed character or a turned switch', event: 'onChangeCapture' },
  { name: 'the return key', event: 'onSubmitEditingCapture' },
])('$name is noticed and left to the screen', async ({ event }) => {
  const { sent } = await open()
  expect(screen.getByText('Balance').parent?.props[event]()).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  expect(sent.map(({ route }) => route)).toEqual(['GET system/keep-alive'])
  // The canned bank refuses it.
  await pressOk()
})

test.each<{ name: string; reply: Replies[string]; ends?: boolean }>([
  { name: 'a refusal', reply: errorResponse({ error: { code: 2369 } }), ends: true },
  { name: 'no network', reply: noConnection },
  { name: 'a time-out', reply: timeOut },
  { name: 'a server fault', reply: errorResponse({ error: { code: 2369 } }, 500) },
  { name: 'a closed service', reply: errorResponse({ error: { code: 2430 } }, 503) },
  { name: "a hotel's login page", reply: () => '<html>' },
])('of what a heartbeat meets, only a refusal ends the session: $name', async ({ reply, ends = false }) => {
  await open({}, {}, { 'GET system/keep-alive': reply })
  screen.getByText('Balance').parent?.props.onStartShouldSetResponderCapture()
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  expect(screen.queryByText('Balance') === null).toBe(ends)
  if (ends) await pressOk()
})

test('a customer who is renewing an expired password is there, but sends no heartbeat that the bank may refuse', async () => {
  const { sent } = await open({}, withProfiles(savedProfile({ passwordExpired: true })))
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  screen.getByText('Balance').parent?.props.onStartShouldSetResponderCapture()
  await act(() => jest.advanceTimersByTimeAsync(25_000))
  expect(sent).toEqual([])
  expect(screen.getByText('Balance')).toBeOnTheScreen()
})

test('one alert ends the session, however many reasons follow, and hides the screens', async () => {
  const { store, sent } = await open()
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(screen.queryByText('Balance')).toBeNull()

  await act(() => store.dispatch(clearSessionToken()))
  await act(() => jest.advanceTimersByTimeAsync(120_000))
  await pressOk()
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Session expired'])
  expect(sent.map(({ route }) => route)).toEqual(['POST logout'])
})

test.each([
  { ends: 'its confirmation', tells: false },
  { ends: 'an order that may have been carried out, and says so', mayHaveArrived: true, tells: true },
  { ends: 'what nobody has seen of an order, and says so', unseenOutcome: true, tells: true },
  { ends: 'what the customer has come back to in time', unseenOutcome: true, comesBack: true, tells: false },
  { ends: 'what a lost connection still hid', unseenOutcome: true, comesBack: true, isConnected: false, tells: true },
])(
  'the end of a session ends $ends',
  async ({ mayHaveArrived, unseenOutcome, comesBack, isConnected = true, tells }) => {
    jest.spyOn(connectivity, 'isConnected').mockReturnValue(isConnected)
    const errors = { unseenOutcome, confirmation: { ...confirmation, mayHaveArrived } }
    const { store } = await open({}, { errors })
    if (comesBack) await act(() => become('active'))
    await act(() => jest.advanceTimersByTimeAsync(30_000))
    const { confirmation: left, global } = store.getState().errors
    expect(left).toEqual({})
    expect(global).toEqual(tells ? doubt : {})
    await pressOk()
  },
)

test.each([{ token: null }, { timeout: 0 }])('opened with %j, it shows the alert and nothing else', async session => {
  const { store } = await open(session)
  expect(screen.queryByText('Balance')).toBeNull()
  expect(alert).toHaveBeenCalledTimes(1)
  await pressOk()
  expect(store.getState().session.user).toBe('')
})

test('an alert that has outlived the private area logs nobody out', async () => {
  const { store, unmount } = await open({ token: null })
  await unmount()
  await pressOk()
  expect(store.getState().session.user).toBe('ana')
})

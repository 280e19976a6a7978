import { act, screen } from '@testing-library/react-native'
import { Alert, AppState, Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { loggedIn } from '@/mocks/samples'
import { clearSessionToken, type Session } from '@/reducers/session'
import { UserInactivity } from './UserInactivity'

const alert = jest.spyOn(Alert, 'alert')
const pressOk = () => act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.())

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  alert.mockClear()
})

function open(session?: Partial<Session>) {
  const state = loggedIn()
  return renderInApp(
    <UserInactivity>
      <Text>Balance</Text>
    </UserInactivity>,
    { state: { ...state, session: { ...state.session, ...session } }, replies: { 'POST logout': {} } },
  )
}

test('a touch is noticed and left to the screen', async () => {
  const { sent } = await open()
  expect(screen.getByText('Balance').parent?.props.onStartShouldSetResponderCapture()).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  expect(sent.map(({ route }) => route)).toEqual(['GET system/keep-alive'])
  // The canned bank refuses it.
  await pressOk()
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

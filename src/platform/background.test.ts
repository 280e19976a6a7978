import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'
import { Alert, AppState, type AppStateStatus } from 'react-native'
import { alerts } from './alerts'
import { connectivity } from './connectivity'

function become(currentState: AppStateStatus) {
  Object.assign(AppState, { currentState })
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(currentState)
}

beforeEach(() => {
  jest.mocked(AppState.addEventListener).mockClear()
  become('background')
})

test('an alert raised in the background waits for the return, and one lost with its window silences no other', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  for (const title of ['first', 'second']) alerts.show({ title, buttons: [] })
  expect(shown).not.toHaveBeenCalled()
  become('active')
  shown.mock.lastCall?.[3]?.onDismiss?.()
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['first', 'second'])
})

test('"offline" counts only once the application is back and has asked again', async () => {
  connectivity.subscribe(() => {})
  await Promise.resolve()
  jest.mocked(addNetworkStateListener).mock.lastCall?.[0]({ isConnected: false })
  expect(connectivity.isConnected()).toBe(true)
  jest.mocked(getNetworkStateAsync).mockResolvedValueOnce({ isConnected: false })
  become('active')
  await Promise.resolve()
  expect(connectivity.isConnected()).toBe(false)
})

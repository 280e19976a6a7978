import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'
import { ActionSheetIOS, Alert, AppState } from 'react-native'
import { become } from '@/mocks/become'
import { alerts } from './alerts'
import { choiceSheet } from './choiceSheet'
import { connectivity } from './connectivity'
import { signsOfLife } from './signsOfLife'

beforeEach(() => {
  jest.mocked(AppState.addEventListener).mockClear()
  become('background')
})

test('the next alert does not open under the second half of the double tap that answers the first', () => {
  become('active')
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  for (const title of ['first', 'second']) alerts.show({ title, buttons: [{ text: 'OK' }] })
  const answer = () => shown.mock.lastCall?.[2]?.[0]?.onPress?.()
  answer()
  jest.advanceTimersByTime(400)
  expect(shown).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(100)
  expect(shown).toHaveBeenCalledTimes(2)
  answer()
})

test("an answer to one of the system's own dialogs is a sign of life", async () => {
  become('active')
  const onLife = jest.fn()
  const unsubscribe = signsOfLife.subscribe(onLife)
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.())
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation((_, answer) => answer(0))
  alerts.show({ title: 'Question', buttons: [{ text: 'OK' }] })
  await jest.advanceTimersByTimeAsync(500)
  expect(onLife).toHaveBeenCalledTimes(1)
  choiceSheet.ask({ choices: [], cancel: 'Cancel' })
  await jest.advanceTimersByTimeAsync(500)
  expect(onLife).toHaveBeenCalledTimes(2)
  unsubscribe()
})

test('an alert raised in the background waits for the return, and one lost with its window silences no other', () => {
  const shown = jest.spyOn(Alert, 'alert').mockReset()
  for (const title of ['first', 'second']) alerts.show({ title, buttons: [] })
  expect(shown).not.toHaveBeenCalled()
  become('active')
  shown.mock.lastCall?.[3]?.onDismiss?.()
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['first', 'second'])
})

test('a choice that is asked for as the customer leaves waits for the return', async () => {
  const shown = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReset()
  choiceSheet.ask({ choices: [], cancel: 'Cancel' })
  expect(shown).not.toHaveBeenCalled()
  become('active')
  await jest.advanceTimersByTimeAsync(0)
  expect(shown).toHaveBeenCalledTimes(1)
})

test('"offline" counts only if it still holds two seconds after the return', async () => {
  connectivity.subscribe(() => {})
  function setConnected(isConnected: boolean) {
    jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected })
    jest.mocked(addNetworkStateListener).mock.lastCall?.[0]({ isConnected })
  }
  async function isConnectedAfter(milliseconds: number) {
    await jest.advanceTimersByTimeAsync(milliseconds)
    return connectivity.isConnected()
  }

  setConnected(false)
  become('active')
  expect(await isConnectedAfter(1900)).toBe(true)
  setConnected(true)
  expect(await isConnectedAfter(5000)).toBe(true)

  become('background')
  setConnected(false)
  become('active')
  expect(await isConnectedAfter(1900)).toBe(true)
  expect(await isConnectedAfter(100)).toBe(false)
  setConnected(true)

  // It was lost just before the customer left, and the timer wakes up with the application.
  setConnected(false)
  become('background')
  become('active')
  expect(await isConnectedAfter(1900)).toBe(true)
  setConnected(true)
})

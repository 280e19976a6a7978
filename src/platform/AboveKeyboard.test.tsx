import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { AboveKeyboard } from './AboveKeyboard'

const emit = (event: string, screenY: number) =>
  void DeviceEventEmitter.emit(event, { duration: 0, endCoordinates: { screenY } })
const tell = (event: string, screenY: number) => act(() => emit(event, screenY))

const frame = () => {
  const parent = screen.getByText(/lower bar/).parent
  if (!parent) throw new Error('The content stands alone')
  return parent
}

async function open() {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      <AboveKeyboard>
        <SafeAreaInsetsContext.Consumer>
          {left => <Text>lower bar: {left?.bottom}</Text>}
        </SafeAreaInsetsContext.Consumer>
      </AboveKeyboard>
    </SafeAreaInsetsContext>,
  )
  await fireEvent(frame(), 'layout', { nativeEvent: { layout: { height: 800 } } })
}

function expectRoom(keyboard: number, lowerBar: number) {
  expect(StyleSheet.flatten(frame().props.style).paddingBottom).toBe(keyboard)
  expect(screen.getByText(`lower bar: ${lowerBar}`)).toBeOnTheScreen()
}

test('the keyboard gets its room, also one that is up already, and with it that of the lower bar', async () => {
  await open()
  expectRoom(0, 34)
  await tell('keyboardWillShow', 500)
  expectRoom(300, 0)
  await tell('keyboardDidShow', 500)
  // As the focus goes from one field to the next.
  await act(() => {
    emit('keyboardWillHide', 800)
    emit('keyboardWillShow', 500)
  })
  expectRoom(300, 0)

  await screen.unmount()
  await open()
  expectRoom(300, 0)
  await tell('keyboardWillHide', 800)
  expectRoom(0, 34)

  await screen.unmount()
  await open()
  await tell('keyboardDidHide', 800)
  expectRoom(0, 34)
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { createContext, type ReactNode, useState } from 'react'
import { BackHandler, DeviceEventEmitter, type HostInstance, Text, TextInput } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import { screenKeyboard } from '@/platform/screenKeyboard'
import { signsOfLife } from '@/platform/signsOfLife'
import OfflineError from '@/ui/dialogs/OfflineError'
import Input from '@/ui/form/Input'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import { carried } from '@/utils/carriedContexts'
import Loader from './Loader'
import Modal from './Modal'

type Scene = { panel?: boolean; mounted?: boolean; offline?: boolean; requests?: string[] }

const onModalClose = jest.fn()
const onModalHide = jest.fn()
const backHandlers: Parameters<typeof BackHandler.addEventListener>[1][] = []

async function stage(first: Scene) {
  let setScene: (scene: Scene) => void
  function Stage(): ReactNode {
    const [{ panel = false, mounted = true, offline, requests = [] }, set] = useState(first)
    setScene = set
    return (
      <>
        <Text>Screen</Text>
        {mounted && (
          <Modal modalVisible={panel} onModalClose={onModalClose} onModalHide={onModalHide}>
            <Text>Details</Text>
          </Modal>
        )}
        <Loader requests={requests} />
        <OfflineError isInternetReachable={!offline} />
      </>
    )
  }
  await renderInApp(<Stage />)
  return (scene: Scene) => act(() => setScene(scene))
}

const pressBack = () => backHandlers.toReversed().some(handle => handle({ type: 'hardwareBackPress', timeStamp: 0 }))

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    backHandlers.push(handler)
    return { remove: () => void backHandlers.splice(backHandlers.indexOf(handler), 1) }
  })
})

test.each([
  { label: 'Manual', says: 'Bicycle, Manual' },
  { label: 'BICYCLE', says: 'BICYCLE' },
])('the header "$label" of a panel says "$says"', async ({ label, says }) => {
  await renderInApp(
    <Modal modalVisible aria-label="Bicycle">
      <Modal.Header label={label} onModalClose={onModalClose} />
    </Modal>,
  )
  expect(screen.getByRole('heading', { name: says })).toHaveTextContent(label)
})

test('a panel stays until it has slid out, and only then reports that it is hidden', async () => {
  const show = await stage({})
  await settle()
  await show({ panel: true })
  await show({})
  await show({ panel: true })
  await settle()
  await show({})
  expect(screen.getByText('Details', { includeHiddenElements: true })).toBeOnTheScreen()
  expect(onModalHide).not.toHaveBeenCalled()

  await settle()
  expect(screen.queryByText('Details', { includeHiddenElements: true })).toBeNull()
  expect(onModalHide).toHaveBeenCalledTimes(1)
})

test('the back button goes to the frontmost dialog, and one that cannot be dismissed swallows it', async () => {
  const show = await stage({ panel: true })
  await show({ panel: true, offline: true })
  expect(pressBack()).toBe(true)
  expect(onModalClose).not.toHaveBeenCalled()

  await show({ panel: true })
  await settle()
  expect(pressBack()).toBe(true)
  await fireEvent(screen.getByTestId('modalBackdrop'), 'responderRelease')
  expect(onModalClose).toHaveBeenCalledTimes(2)

  await show({})
  await settle()
  expect(pressBack()).toBe(false)
})

test('a panel cannot be closed while the loader covers it', async () => {
  const show = await stage({ panel: true, requests: ['CONFIRM'] })
  expect(pressBack()).toBe(true)
  expect(onModalClose).not.toHaveBeenCalled()

  await show({ panel: true })
  pressBack()
  expect(onModalClose).toHaveBeenCalledTimes(1)
})

test.each([
  { name: 'closes', next: { offline: true } },
  { name: 'is removed', next: { offline: true, mounted: false } },
])('only the second dialog is in reach, and it outlives the first when that $name', async ({ next }) => {
  const show = await stage({ panel: true })
  expect(screen.queryByText('Screen')).toBeNull()
  await show({ panel: true, offline: true })
  expect(screen.getByText('Network error')).toBeOnTheScreen()
  expect(screen.queryByText('Details')).toBeNull()

  await show(next)
  await settle()
  expect(screen.getByText('Network error')).toBeOnTheScreen()

  await show({})
  await settle()
  expect(screen.getByText('Screen')).toBeOnTheScreen()
})

test('a Tab key that leaves the panel for what lies below is led back', async () => {
  const focus = jest.mocked(TextInput.prototype.focus)
  const show = await stage({ panel: true })
  await fireEvent(screen.getByText('Screen', { includeHiddenElements: true }), 'focusCapture')
  expect(focus).toHaveBeenCalledTimes(1)

  await show({})
  await fireEvent(screen.getByText('Screen'), 'focusCapture')
  expect(focus).toHaveBeenCalledTimes(1)
})

test.each([
  { name: 'that is up comes back to its field', focused: 1 },
  { name: 'stays away once the customer has left the screen', leave: screenKeyboard.close, focused: 0 },
  { name: 'that the customer had hidden stays hidden', before: ['keyboardDidHide'], focused: 0 },
  { name: 'that was hidden and is up again comes back', before: ['keyboardDidHide', 'keyboardDidShow'], focused: 1 },
])('after a panel a keyboard $name', async ({ before = [], leave, focused }) => {
  const field = { isConnected: true } as HostInstance
  const current = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field)
  const focus = jest.spyOn(TextInput.State, 'focusTextInput').mockImplementation(() => {})
  const show = await stage({})
  for (const event of before) DeviceEventEmitter.emit(event, {})
  await show({ panel: true })
  current.mockRestore()
  leave?.()
  expect(focus).not.toHaveBeenCalled()
  await show({})
  expect(focus.mock.calls).toEqual(Array(focused).fill([field]))
})

test('no drawing takes back what was typed in a panel whose owner holds the text', async () => {
  const drawn = jest.fn()
  function Owner() {
    const [text, setText] = useState('')
    return (
      <Modal modalVisible>
        <Input
          testID="field"
          textInputProps={{ value: text, onChangeText: setText }}
          renderInline={isFilled => void drawn(isFilled)}
        />
      </Modal>
    )
  }
  await renderInApp(<Owner />)
  drawn.mockClear()
  await fireEvent.changeText(screen.getByTestId('field'), '1')
  expect(drawn).toHaveBeenCalled()
  expect(drawn).not.toHaveBeenCalledWith(false)
  expect(screen.getByTestId('field')).toHaveProp('value', '1')
})

test('the loader stays until the last request is over', async () => {
  const show = await stage({ requests: ['A'] })
  await show({ requests: ['B'] })
  await settle()
  expect(screen.getByTestId('loader')).toBeOnTheScreen()

  await show({})
  await settle()
  expect(screen.queryByTestId('loader')).toBeNull()
})

test('a panel that crashes takes only the screen around it along', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const Broken = () => {
    throw new Error('broken')
  }
  await renderInApp(
    <>
      <Text>Other screen</Text>
      <ErrorBoundary fallback={<Text>Not possible</Text>}>
        <Modal modalVisible>
          <Broken />
        </Modal>
      </ErrorBoundary>
    </>,
  )
  expect(screen.getByText('Not possible')).toBeOnTheScreen()
  expect(screen.getByText('Other screen')).toBeOnTheScreen()
})

test('a modal inside another keeps its providers, and its touches are noticed', async () => {
  const Owner = carried(createContext('lost'))
  const onTouch = jest.fn()
  const unsubscribe = signsOfLife.subscribe(onTouch)
  const Nested = () => {
    const [isOpen, setOpen] = useState(false)
    return (
      <Owner value="kept">
        <Text onPress={() => setOpen(true)}>Open</Text>
        <Modal modalVisible={isOpen}>
          <Owner.Consumer>{owner => <Text>{owner}</Text>}</Owner.Consumer>
        </Modal>
      </Owner>
    )
  }
  await renderInApp(
    <Modal modalVisible>
      <Nested />
    </Modal>,
  )
  await fireEvent.press(screen.getByText('Open'))
  await fireEvent(screen.getByText('kept'), 'startShouldSetResponderCapture')
  expect(onTouch).toHaveBeenCalled()
  unsubscribe()
})

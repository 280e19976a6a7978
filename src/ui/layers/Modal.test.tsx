import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { createContext, type ReactNode, useState } from 'react'
import { BackHandler, Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import OfflineError from '@/ui/dialogs/OfflineError'
import { carried } from '@/utils/carriedContexts'
import Loader from './Loader'
import Modal from './Modal'
import { modalTouches } from './modalTouches'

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

const windows = () => screen.container.queryAll(({ type }) => type === 'Modal')
const pressBack = () => backHandlers.toReversed().some(handle => handle({ type: 'hardwareBackPress', timeStamp: 0 }))

function inOnlyWindow() {
  const [only, ...others] = windows()
  if (!only || others.length > 0) throw new Error(`${windows().length} windows are presented`)
  return within(only)
}

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    backHandlers.push(handler)
    return { remove: () => void backHandlers.splice(backHandlers.indexOf(handler), 1) }
  })
})

test('a panel stays until it has slid out, and only then reports that it is hidden', async () => {
  const show = await stage({})
  await settle()
  await show({ panel: true })
  await show({})
  await show({ panel: true })
  await settle()
  await show({})
  expect(screen.getByText('Details')).toBeOnTheScreen()
  expect(onModalHide).not.toHaveBeenCalled()

  await settle()
  expect(windows()).toEqual([])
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
  for (const window of windows()) await fireEvent(window, 'requestClose')
  expect(onModalClose).not.toHaveBeenCalled()

  await show({ panel: true })
  pressBack()
  expect(onModalClose).toHaveBeenCalledTimes(1)
})

test.each([
  { name: 'closes', next: { offline: true } },
  { name: 'is removed', next: { offline: true, mounted: false } },
])('on iOS a second dialog shares the one window, and outlives the first when that $name', async ({ next }) => {
  const show = await stage({ panel: true })
  await show({ panel: true, offline: true })
  expect(inOnlyWindow().getByText('Network error')).toBeOnTheScreen()
  expect(screen.queryByText('Details')).toBeNull()

  await show(next)
  await settle()
  expect(inOnlyWindow().getByText('Network error')).toBeOnTheScreen()

  await show({})
  await settle()
  expect(windows()).toEqual([])
})

test('the loader follows into an open panel and out of it, and goes after the last request', async () => {
  const show = await stage({ requests: ['A'] })
  await show({ requests: ['A'], panel: true })
  expect(inOnlyWindow().getByTestId('loader')).toBe(screen.getByTestId('loader'))

  await show({ panel: true })
  await show({ requests: ['B'] })
  await settle()
  expect(windows()).toEqual([])
  expect(screen.getByTestId('loader')).toBeOnTheScreen()

  await show({})
  await settle()
  expect(screen.queryByTestId('loader')).toBeNull()
})

test('a modal inside another keeps its providers, and its touches are noticed', async () => {
  const Owner = carried(createContext('lost'))
  const onTouch = jest.fn()
  const unsubscribe = modalTouches.subscribe(onTouch)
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

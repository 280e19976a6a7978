/*
 * Checks what `Scene` adds to a screen: the page that replaces it when it fails, and the style of
 * the status bar. `show` mounts two routes on a stack, with a store that records nothing but log
 * entries, and `Links` gives the screens texts to press for moving about. The tests press these
 * texts in turn and then read the store or the bar.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit'
import { fireEvent, screen } from '@testing-library/react-native'
import { StatusBar, Text } from 'react-native'
import { Provider } from 'react-redux'
import { SEND_LOG } from '@/api/logTypes'
import { renderInApp } from '@/mocks/renderInApp'
import type { RouteConfig } from '@/navigation/createNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { lazy } from '@/utils/lazy'
import Scene, { useOnEmptyState } from './Scene'

function Links() {
  const { navigate, goBack } = useNavigation()
  return (
    <>
      <Text onPress={() => navigate('SampleSecond')}>forward</Text>
      <Text onPress={goBack}>back</Text>
      <Text onPress={useOnEmptyState()}>empty</Text>
    </>
  )
}

async function show(First: RouteConfig, Second: RouteConfig) {
  const store = configureStore({
    // The state is the list of logs itself; every other action leaves it as it was.
    reducer: (logs: UnknownAction[] = [], action) => (action.type === SEND_LOG.DEFAULT ? [...logs, action] : logs),
  })
  await renderInApp(
    <Provider store={store}>
      <IndependentNavigator navigator={createStackNavigator({ SampleFirst: First, SampleSecond: Second })} />
    </Provider>,
  )
  return store
}

const press = (text: string) => fireEvent.press(screen.getByText(text))

// Gives back the real `console.error` and `setBarStyle`, so that neither spy reaches into the next
// test.
afterEach(() => jest.restoreAllMocks())

/**
 * Serves as a component that throws when drawn, and inside `lazy` as a load that is rejected.
 */
const fail = () => {
  throw new Error('out of order')
}

test.each([
  { name: 'a screen that throws', Second: { screen: Scene(fail) } },
  {
    name: 'a screen that fails to load',
    Second: {
      screen: Scene(
        lazy(async () => fail()),
        { background: true },
      ),
    },
  },
])('$name ends in the unavailable page, logged once, with a way back', async ({ Second }) => {
  // React reports caught errors on the console, which would only clutter the output here.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const store = await show({ screen: Scene(Links) }, Second)
  await press('forward')

  // Waits for the text, since the lazy screen fails only after its promise has been rejected.
  expect(await screen.findByText('Service unavailable')).toBeOnTheScreen()
  // `toMatchObject` also compares the length of an array, so a second log entry would fail the
  // test.
  expect(store.getState()).toMatchObject([
    { request: { data: { level: 'error', body: expect.stringContaining('out of order') } } },
  ])

  await fireEvent.press(screen.getByTestId('back'))
  expect(screen.getByText('forward')).toBeOnTheScreen()
})

describe('the status bar', () => {
  const watchBar = () => {
    const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockImplementation(() => {})
    return () => {
      const style = setBarStyle.mock.lastCall?.[0]
      // On iOS the native screens have the last word.
      const asked = screen.container.queryAll(({ props }) => 'statusBarStyle' in props)
      // The native prop says `light` where the call says `light-content`. The screens that carry
      // the prop must agree among themselves and with the last call, and at least one must carry
      // it.
      expect([...new Set(asked.map(({ props }) => `${props.statusBarStyle}-content`))]).toEqual([style])
      return style
    }
  }

  test('follows the screen on show, and stays dark after an empty state', async () => {
    const bar = watchBar()
    await show({ screen: Scene(Links, { background: true }) }, { screen: Scene(Links) })
    const seen = [bar()]
    for (const control of ['forward', 'back', 'empty', 'forward', 'back']) {
      await press(control)
      seen.push(bar())
    }
    // The first screen is light and the second dark. After "empty" on the first, the last "back"
    // returns to it and finds it dark, where the earlier "back" found it light.
    expect(seen.map(style => style?.split('-')[0])).toEqual(['light', 'dark', 'light', 'dark', 'dark', 'dark'])
  })

  test('belongs to the innermost scene', async () => {
    const bar = watchBar()
    // The outer scene names no style and would be dark by itself, so light can only come from the
    // inner one.
    const Inner = createStackNavigator({ SampleInner: { screen: Scene(Links, { barStyle: 'light-content' }) } })
    await show({ screen: Scene(Inner) }, { screen: Scene(Links) })
    expect(bar()).toBe('light-content')
    // The second screen turns the bar dark, so coming back has to ask for the inner style again.
    await press('forward')
    await press('back')
    expect(bar()).toBe('light-content')
  })
})

/*
 * Renders real navigators over a real store and checks what is on screen, what stays mounted and
 * which focus events are heard. `show` joins the reducer, the middleware and `NavigationRoot`, and
 * returns a dispatcher that waits for React to settle. Screens write to the shared `log`, which
 * the tests read and empty through `logged`, so each expectation covers just what happened since
 * the last reading.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Fragment, useEffect, useState } from 'react'
import { IntlProvider } from 'react-intl'
import { AccessibilityInfo, BackHandler, Text } from 'react-native'
import { Provider, useSelector } from 'react-redux'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { lazy } from '@/utils/lazy'
import { closeDrawer, goBack, type NavigationAction, navigate, openDrawer, reset } from './actions'
import { createBottomTabNavigator } from './createBottomTabNavigator'
import { createDrawerNavigator } from './createDrawerNavigator'
import type { Navigator } from './createNavigator'
import { createStackNavigator } from './createStackNavigator'
import { createSwitchNavigator } from './createSwitchNavigator'
import { useAnyParams, useIsFocused, useNavigation, useParams, useRouteEvent } from './hooks'
import { IndependentNavigator } from './IndependentNavigator'
import { NavigationRoot } from './NavigationRoot'
import { navigationMiddleware } from './navigationMiddleware'
import { createNavigationReducer } from './router'
import type { RootBranch } from './types'
import { usePreload } from './usePreload'

// As a phone says, which a library of the drawer asks when it loads.
Object.assign(globalThis, { navigator: { product: 'ReactNative' } })

let log: string[] = []
const logged = () => log.splice(0)
beforeEach(() => {
  log = []
})

/** Shows its name and counts its presses. */
function Probe() {
  // The name comes from the route's preset parameters, so one component can stand for many
  // screens.
  const { name } = useParams<'SampleProbe'>()
  const [presses, setPresses] = useState(0)
  useRouteEvent('willFocus', () => log.push(`willFocus ${name}`))
  useRouteEvent('didFocus', () => log.push(`didFocus ${name}`))
  useRouteEvent('willBlur', () => log.push(`willBlur ${name}`))
  useRouteEvent('didBlur', () => log.push(`didBlur ${name}`))
  // The count is local state: "A 1" turning back into "A 0" proves that the screen was mounted
  // anew.
  return <Text onPress={() => setPresses(presses + 1)}>{`${name} ${presses}`}</Text>
}
/**
 * `probes('A')` gives one route, `SampleA`, whose preset parameter `name` is "A".
 */
const probes = (...names: string[]) =>
  Object.fromEntries(names.map(name => [`Sample${name}`, { screen: Probe, params: { name } }]))

/**
 * Logs each time it is drawn, which lets a test notice a needless redraw.
 */
function Link() {
  const { navigate, goBack, setParams } = useNavigation()
  log.push('drawn')
  return (
    <>
      <Text onPress={() => navigate('SampleB')}>to B</Text>
      <Text onPress={goBack}>back</Text>
      <Text onPress={() => setParams({ title: 'New title' })}>rename</Text>
    </>
  )
}

/**
 * `Fragment` as the error boundary catches nothing, so an error thrown by a screen fails the test.
 */
function Root({ navigator, dispatch }: { navigator: Navigator; dispatch: (action: NavigationAction) => unknown }) {
  const state = useSelector(({ nav }: { nav: RootBranch }) => nav)
  return <NavigationRoot navigator={navigator} state={state} dispatch={dispatch} ErrorBoundary={Fragment} />
}

async function show(navigator: Navigator) {
  const store = configureStore({
    reducer: { nav: createNavigationReducer(navigator) },
    // Added after the defaults, the middleware calls the reducers directly through `next`, and so
    // reads the new state right after them.
    middleware: defaults => defaults().concat(navigationMiddleware),
  })
  await render(
    <Provider store={store}>
      <IntlProvider locale="en" messages={{ ...messages.EN, ...customMessages.EN }}>
        <Root navigator={navigator} dispatch={store.dispatch} />
      </IntlProvider>
    </Provider>,
  )
  // The asynchronous `act` lets effects and late screens finish before a test looks at the result.
  return (action: NavigationAction) => act(async () => void store.dispatch(action))
}

const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Hidden elements don't count here, but do for `isMounted`. A covered screen that is kept is
 * mounted yet not shown.
 */
const isShown = (text: string) => screen.queryByText(text) !== null
const isMounted = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null

test('every route hears each of its events once: at the first showing, when it loads late, and when it is popped', async () => {
  const late = { screen: lazy(async () => ({ default: Probe })), params: { name: 'B' } }
  const dispatch = await show(createStackNavigator({ ...probes('A'), SampleB: late }))
  expect(logged()).toEqual(['willFocus A', 'didFocus A'])

  await dispatch(navigate('SampleB'))
  // B has no watcher until it has loaded, so A hears both of its events first. B is then told of
  // both at once, in the order in which `Probe` registers its hooks.
  expect(logged()).toEqual(['willBlur A', 'didBlur A', 'willFocus B', 'didFocus B'])

  await dispatch(goBack())
  // Now both screens are mounted: the store's focus moves first and raises the "will" pair, then
  // the drawn one raises the "did" pair. In each pair the loss comes before the gain.
  expect(logged()).toEqual(['willBlur B', 'willFocus A', 'didBlur B', 'didFocus A'])
})

function Redirect() {
  const { navigate } = useNavigation()
  // A child's effects run before its parent's, so `Probe` already watches when this navigation
  // starts. A therefore hears `willFocus` before `willBlur`.
  useEffect(() => navigate('SampleB'), [navigate])
  return <Probe />
}

test('a screen that navigates away as it mounts does not get the focus back', async () => {
  await show(createStackNavigator({ SampleA: { screen: Redirect, params: { name: 'A' } }, ...probes('B') }))
  expect(logged().filter(event => event.startsWith('will'))).toEqual(['willFocus A', 'willBlur A', 'willFocus B'])
})

// The press before leaving makes A's count 1. A stack and tabs bring back "A 1", while a switch
// starts again at "A 0".
test.each([
  { kind: 'stack', navigator: createStackNavigator(probes('A', 'B')), keeps: true },
  { kind: 'tabs', navigator: createBottomTabNavigator(probes('A', 'B'), { tabBarComponent: () => null }), keeps: true },
  { kind: 'switch', navigator: createSwitchNavigator(probes('A', 'B')), keeps: false },
])('$kind: the screen left is out of reach, and keeps its state: $keeps', async ({ navigator, keeps }) => {
  const dispatch = await show(navigator)
  // A screen isn't mounted before its first visit, not even the second tab.
  expect(isMounted('B 0')).toBe(false)
  await press('A 0')

  await dispatch(navigate('SampleB'))
  expect([isShown('B 0'), isShown('A 1'), isMounted('A 1')]).toEqual([true, false, keeps])

  await dispatch(navigate('SampleA'))
  expect(isShown(keeps ? 'A 1' : 'A 0')).toBe(true)
})

test('preloading a navigator by name loads its first screen, and no other', async () => {
  const loading = (name: string) => ({
    screen: lazy(async () => {
      // Runs when the screen is loaded, not when the route is declared, so the log lists the
      // loads.
      log.push(name)
      return { default: Probe }
    }),
  })
  function Start() {
    usePreload('SampleFlow')
    return null
  }
  const Flow = createStackNavigator({ SampleA: loading('first'), SampleB: loading('second') })
  // `SampleFlow` lies one level down in a switch that opens at another route, so the name has to
  // be searched for.
  const Area = createSwitchNavigator({ SampleOther: loading('other'), SampleFlow: { screen: Flow } })
  await show(createStackNavigator({ SampleStart: { screen: Start }, SampleArea: { screen: Area } }))
  await act(() => jest.runOnlyPendingTimersAsync())
  // Neither the flow's second screen nor the route beside the flow may be loaded.
  expect(logged()).toEqual(['first'])
})

test('a reset mounts the screen anew', async () => {
  const dispatch = await show(createSwitchNavigator({ SampleFeature: { screen: createStackNavigator(probes('A')) } }))
  await press('A 0')
  // A reset names the route that holds the stack, not one inside it. The new route gets a new key,
  // and with it a new screen.
  await dispatch(reset('SampleFeature', [{ routeName: 'SampleA' }]))
  expect(isShown('A 0')).toBe(true)
})

/**
 * Reads the parameters apart from `Link`, so that a change of title can redraw this text and leave
 * `Link` alone.
 */
const Title = () => <Text>{useAnyParams<{ title: string }>().title}</Text>
const Inner = createStackNavigator({
  SampleA: {
    screen: () => (
      <>
        <Title />
        <Link />
      </>
    ),
  },
  SampleB: { screen: () => null },
})
function Carrier() {
  log.push('drawn')
  return <Inner />
}
// Lets the outer navigator know the routes inside, though the screen is a plain component around
// `Inner`.
Carrier.router = Inner.router

test('new parameters redraw what reads them, and neither they nor a navigation redraw what reads none', async () => {
  const dispatch = await show(createStackNavigator({ App: { screen: Carrier } }))
  // Drops the draws of the first showing, so that the empty log at the end speaks for the later
  // steps alone.
  logged()
  await press('rename')
  expect(isShown('New title')).toBe(true)
  await press('to B')
  expect(isShown('New title')).toBe(false)
  await dispatch(goBack())
  expect(logged()).toEqual([])
})

test('the menu of a drawer is within reach only while it is open, and its screen only while it is closed', async () => {
  const dispatch = await show(createDrawerNavigator(probes('A'), { contentComponent: () => <Text>menu</Text> }))
  expect([isShown('A 0'), isShown('menu')]).toEqual([true, false])
  await dispatch(openDrawer())
  expect(isShown('A 0')).toBe(false)
})

test('a drawer slides in, but is simply there when less motion is wanted', async () => {
  // Takes the handler given to the first `addEventListener` call, so that the test can switch the
  // setting itself.
  const setReducedMotion: unknown = jest.mocked(AccessibilityInfo.addEventListener).mock.calls[0]?.[1]
  if (typeof setReducedMotion !== 'function') throw new Error('Nobody listens to the setting')
  const dispatch = await show(createDrawerNavigator(probes('A'), { contentComponent: () => <Text>menu</Text> }))

  // Climbs from the menu's text to the nearest animated ancestor and reads its sideways shift: 0
  // is fully open, below 0 is still off to the side.
  function offset() {
    let view = screen.getByText('menu', { includeHiddenElements: true }).parent
    while (view && !view.props.jestAnimatedStyle) view = view.parent
    return view?.props.jestAnimatedStyle.value.transform[0].translateX
  }

  await dispatch(openDrawer())
  expect(offset()).toBeLessThan(0)
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(offset()).toBe(0)

  await act(() => setReducedMotion(true))
  await dispatch(closeDrawer())
  // No time has been advanced since the action, so the menu must have jumped to its place.
  expect(offset()).toBeLessThan(-500)
  await dispatch(openDrawer())
  expect(offset()).toBe(0)
  // Puts the setting back, so that it can't reach the tests that follow.
  await act(() => setReducedMotion(false))
})

test('a drawer that is closed before its opening has been reported stays closed', async () => {
  const dispatch = await show(createDrawerNavigator(probes('A'), { contentComponent: () => <Text>menu</Text> }))
  // Both actions go out before the clock is moved, and the two seconds after them give a late
  // report of the opening its chance to do harm.
  await dispatch(openDrawer())
  await dispatch(closeDrawer())
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(isShown('A 0')).toBe(true)
})

describe('an independent navigator', () => {
  // The outer stack becomes `SampleA`, `SampleHost`, with the independent navigator drawn by the
  // host. `SampleB` is known to the outer stack but not yet visited.
  const showAround = async (inner: Navigator) => {
    const Host = { screen: () => <IndependentNavigator navigator={inner} /> }
    const dispatch = await show(createStackNavigator({ ...probes('A', 'B'), SampleHost: Host }))
    await dispatch(navigate('SampleHost'))
    return dispatch
  }

  // The inner stack has one route: it knows no `SampleB` and has nothing to pop. The outer one can
  // do both, by pushing B or by popping the host to show A.
  test.each([
    { control: 'to B', shown: 'B 0' },
    { control: 'back', shown: 'A 0' },
  ])('leaves "$control" to the outer navigation when it cannot act on it', async ({ control, shown }) => {
    await showAround(createStackNavigator({ SampleOnly: { screen: Link } }))
    await press(control)
    expect(isShown(shown)).toBe(true)
  })

  test('loses and regains the focus with the screen around it', async () => {
    const dispatch = await showAround(createStackNavigator(probes('Inner')))
    await dispatch(navigate('SampleB'))
    await dispatch(goBack())
    const events = logged().filter(event => /^did.* Inner/.test(event))
    expect(events).toEqual(['didFocus Inner', 'didBlur Inner', 'didFocus Inner'])
  })

  test('counts what stands around its routes as on show', async () => {
    const Stack = createStackNavigator(probes('Inner'))
    // Stands beside the stack, not in one of its routes, so its focus is that of the tree itself.
    const Around = () => <Text>{useIsFocused() ? 'on show' : 'away'}</Text>
    const drawn = () => (
      <>
        <Around />
        <Stack />
      </>
    )
    // The drawn component needs the stack's `router` and `preload` to pass for a navigator.
    const dispatch = await showAround(Object.assign(drawn, { router: Stack.router, preload: Stack.preload }))
    expect(isShown('on show')).toBe(true)
    await dispatch(navigate('SampleB'))
    expect(isMounted('away')).toBe(true)
  })

  test('takes the back button only while it can go back', async () => {
    const remove = jest.fn()
    const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove })
    await showAround(
      createStackNavigator({ SampleFirst: { screen: Link }, SampleB: { screen: () => <Text>inner B</Text> } }),
    )
    // At its first route the inner stack has nothing to pop, so it must not listen yet.
    expect(listen).not.toHaveBeenCalled()

    await press('to B')
    expect(isShown('inner B')).toBe(true)
    // Calls the newest handler by hand, as a press of the phone's back button would.
    await act(async () => void listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }))
    expect(isShown('to B')).toBe(true)
    expect(remove).toHaveBeenCalled()
    listen.mockRestore()
  })
})

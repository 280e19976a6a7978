/*
 * Runs the reducer alone, without React, on a made-up tree with a public and a private area. The
 * tree repeats some names on purpose, since the choice between routes of the same name is much of
 * what is tested. `after` folds a list of steps over a state, and `shown` gives the names on the
 * active path, which most expectations compare. Tests that expect no change ask for the very same
 * object, because its identity tells the rest of the code that nothing happened.
 */
import {
  closeDrawer,
  goBack,
  goBackFrom,
  NAVIGATE,
  type NavigationAction,
  openDrawer,
  popToTop,
  RESET,
  selectTab,
  setParams,
  toggleDrawer,
} from './actions'
import { getActiveRoutes, getCurrentRoute, isDrawerOpen } from './getCurrentRoute'
import { createNavigationReducer } from './router'
import type { NavigationState, Params, Route, Router } from './types'

// The router takes any names: these are not the application's.
const navigate = (routeName: string, params?: Params): NavigationAction => ({ type: NAVIGATE, routeName, params })
const reset = (routeName: string, routes?: { routeName: string }[]): NavigationAction => ({
  type: RESET,
  routeName,
  routes,
})

/**
 * A bare text is a plain screen; the tuple adds the router that the route holds, its preset
 * parameters, or both.
 */
type Child = string | [name: string, router?: Router, params?: Params]

const routerOf =
  (kind: Router['kind']) =>
  (...children: Child[]): Router => {
    const routes = new Map(
      children.map(child => {
        const [name, router, params] = typeof child === 'string' ? [child] : child
        return [name, { router, params }]
      }),
    )
    // The first child is the initial route, as a `Map` keeps the order of insertion.
    return { kind, initialRouteName: [...routes.keys()][0] ?? '', routes }
  }
const [stack, oneOf, tabs, drawer] = [routerOf('stack'), routerOf('switch'), routerOf('tabs'), routerOf('drawer')]

/**
 * `Maps` is both a stack and its first screen, and `ExchangeRate` is also a route of the private
 * area.
 */
const publicArea = stack(
  'Home',
  'AuthPin',
  ['Setup', stack('ProfileSetup', 'QuickBalanceSetup', 'SetupPin')],
  ['Maps', stack('Maps', 'Branch')],
  ['ExchangeRate', undefined, { isPublic: true, base: 'EUR' }],
)
/**
 * `PaymentStepOne` is in two of these stacks, and `Schedule` in `Near` is also the name of a main
 * tab. The tests use both to check which one wins.
 */
const operations = oneOf(
  ['Settings', stack('Settings', ['Profile', stack('ProfileMenu', 'Email', 'Status')])],
  'ExchangeRate',
  ['Transfers', stack('StepZero', ['Internal', stack(['StepOne', undefined, { step: 1 }], 'Summary')])],
  ['Service', stack('ServiceZero', 'PaymentStepOne', ['Near', stack('Schedule')])],
  ['Grouped', stack('GroupedTabs', 'PaymentStepOne', ['Search', tabs('Entities')])],
)
const accounts = stack('Movements', ['Details', tabs('Balance', 'Info')])
const privateArea = drawer(['MainMenu', tabs('Dashboard', ['Accounts', accounts], 'Schedule', ['More', operations])])
const reducer = createNavigationReducer({
  router: stack(['App', oneOf(['Public', publicArea], ['Private', privateArea])]),
})

/**
 * An action that the reducer doesn't know returns the initial state.
 */
const start = reducer(undefined, { type: 'init' })
/** A text stands for a navigation to that name. */
type Step = NavigationAction | string
/**
 * Each step acts on the result of the one before; the states passed in are left as they were, so a
 * test can go on from one twice.
 */
const after = (steps: Step[], state = start) =>
  steps.reduce((current, step) => reducer(current, typeof step === 'string' ? navigate(step) : step), state)

const shown = (state: NavigationState) => getActiveRoutes(state).map(route => route.routeName)
/**
 * Looks along the active path only, from the outside in, so with a repeated name the outer route
 * is found.
 */
const active = (state: NavigationState, name: string) => getActiveRoutes(state).find(route => route.routeName === name)
const keyOf = (state: NavigationState, name: string) => active(state, name)?.key ?? ''
const back = goBack()

// `ends` is the tail of the active path, and the slash put before it makes the first name match
// whole. After `Entities`, for example, the path ends in Grouped/Search/Entities. `PaymentStepOne`
// isn't under `Search`, so its nearest parent `Grouped` is asked next and wins, though `Service`
// comes earlier in the switch.
test.each<[name: string, steps: Step[], ends: string]>([
  ['the start', [], 'App/Public/Home'],
  ['a route that was never drawn is found deep in another branch', ['Summary'], 'More/Transfers/Internal/Summary'],
  ['a name of both areas, before login', ['ExchangeRate'], 'Public/ExchangeRate'],
  ['a name of both areas, after login', ['Private', 'ExchangeRate'], 'More/ExchangeRate'],
  ['a name of a stack and of its first route, from inside', ['Branch', 'Maps'], 'Public/Maps/Maps'],
  ['a shared step stays in the active stack', ['Grouped', 'PaymentStepOne'], 'Grouped/PaymentStepOne'],
  ['a shared step is found in the nearest parent', ['Entities', 'PaymentStepOne'], 'Grouped/PaymentStepOne'],
  ['what lies under the innermost navigator beats a parent', ['Service', 'Schedule'], 'Near/Schedule'],
  ["a parent's own route beats an inactive branch", ['Transfers', 'Schedule'], 'MainMenu/Schedule'],
  ['the area left starts again', ['AuthPin', 'Private', 'Public'], 'Public/Home'],
  ['the feature left starts again', ['Summary', 'Settings', 'Transfers'], 'Transfers/StepZero'],
  ['a tab keeps its place', ['Info', 'Dashboard', 'Accounts'], 'Details/Info'],
  ['back pops the innermost stack', ['QuickBalanceSetup', 'SetupPin', back], 'Setup/QuickBalanceSetup'],
  ['back leaves a pushed stack where it was entered', ['AuthPin', 'QuickBalanceSetup', back], 'Public/AuthPin'],
  ["a feature's first screen lies under a route opened directly", ['Summary', back], 'Transfers/StepZero'],
  ["back from a feature's first screen", ['Private', 'Transfers', back], 'MainMenu/Dashboard'],
  ['back from a second top tab', ['Info', back], 'Details/Balance'],
  ['pop to top takes the innermost stack', ['Profile', 'Email', 'Status', popToTop()], 'Profile/ProfileMenu'],
  ['a reset without routes opens a stack as at first', ['Profile', 'Email', reset('Settings')], 'Settings/Settings'],
  ['pop to top takes a named stack', ['Profile', 'Email', popToTop('Settings')], 'Settings/Settings'],
])('%s', (_, steps, ends) => expect(`/${shown(after(steps)).join('/')}`).toMatch(new RegExp(`/${ends}$`)))

// Identity matters here, not equality: a copy with the same content would count as a change. The
// name `constructor` finds nothing because routes are looked up in a `Map`, which doesn't answer
// with inherited properties.
test.each<[name: string, before: Step[], action: { type: string }]>([
  ['another action', [], { type: 'GET_CARDS' }],
  ['an unknown name', [], navigate('Auth')],
  ['a name that every object has', [], navigate('constructor')],
  ['the route shown, with the parameters it has', ['Summary'], navigate('Summary', {})],
  ['the area shown', ['Summary'], navigate('Private')],
  ['back at Home', [], back],
  ['back at Dashboard', ['AuthPin', 'Private'], back],
  ['closing a closed drawer', ['Private'], closeDrawer()],
  ['opening a drawer of the other area', [], openDrawer()],
  ['parameters for a route that is gone', [], setParams('Gone-1', { a: 1 })],
  ['a reset to an unknown route', ['Summary'], reset('Transfers', [{ routeName: 'Home' }])],
  ['a reset to nothing', ['Summary'], reset('Transfers', [])],
])('%s leaves the very same state', (_, before, action) => {
  const state = after(before)
  expect(reducer(state, action)).toBe(state)
})

test('the same action on the same state gives the same result, and keeps what it does not concern', () => {
  const state = after(['Info', 'Transfers'])
  // The second of the main tabs, `Accounts`, which the step to `Summary` doesn't touch.
  const tab = (state: NavigationState) => active(state, 'MainMenu')?.routes?.[1]
  // Equal keys in both runs show that the numbering depends on the state alone, not on a counter
  // outside it.
  expect(after(['Summary'], state)).toEqual(after(['Summary'], state))
  expect(tab(after(['Summary'], state))).toBe(tab(state))
})

test('a route that is returned to is the same visit, with the new parameters over the old and the presets', () => {
  const first = after([navigate('ExchangeRate', { base: 'USD', day: 1 })])
  const again = after(['AuthPin', navigate('ExchangeRate', { day: 2 })], first)
  // The stack holds `Home`, `ExchangeRate`, `AuthPin`. Going to `ExchangeRate` pops `AuthPin`
  // instead of pushing a second copy, which leaves two routes.
  expect(active(again, 'Public')?.routes).toHaveLength(2)
  expect(getCurrentRoute(again)).toEqual({ ...getCurrentRoute(first), params: { isPublic: true, base: 'USD', day: 2 } })
})

test.each<[name: string, steps: Step[]]>([
  ['going back and forth', [back, 'Internal']],
  ['leaving the switch and coming back', ['Public', 'Internal']],
  ['a reset', [reset('Transfers', [{ routeName: 'Internal' }])]],
])('%s makes a new visit', (_, steps) => {
  const first = after(['Internal'])
  const second = getCurrentRoute(after(steps, first))
  expect(second.routeName).toBe('StepOne')
  // A used number isn't given out again, so the new visit has another key even though the name is
  // the same.
  expect(second.key).not.toBe(getCurrentRoute(first).key)
})

// `Internal` is a stack, so its first route gets `onDone` beside its own `step`, while `Summary`,
// pushed later, gets nothing. `Details` holds tabs, so `Info` has the parameters too, although
// `Balance` was the tab shown.
test('a route that holds a navigator hands its parameters on, untouched', () => {
  const onDone = () => {}
  const paramsAfter = (...steps: Step[]) => getCurrentRoute(after(steps)).params
  expect(paramsAfter(navigate('Internal', { onDone }))).toEqual({ step: 1, onDone })
  expect(paramsAfter(navigate('Internal', { onDone }), 'Summary')).toBeUndefined()
  expect(paramsAfter(navigate('Transfers', { onDone }))).toEqual({ onDone })
  expect(paramsAfter(navigate('Details', { onDone }), 'Info')).toEqual({ onDone })
})

test('a reset fills the named stack, also when it is not shown', () => {
  const routes = [{ routeName: 'Movements', params: { type: 'term' } }, { routeName: 'Details' }]
  const state = after(['Private', reset('Accounts', routes)])
  // The reset prepares `Accounts` but doesn't bring it to the front.
  expect(getCurrentRoute(state).routeName).toBe('Dashboard')
  expect(active(after(['Accounts'], state), 'Accounts')).toMatchObject({ index: 1, routes })
})

test('back from a given route skips what it holds, and acts only once', () => {
  const state = after(['Info'])
  // A plain back would go from `Info` to `Balance`. Starting from `Details` skips its tabs and
  // pops `Details` itself; the second time its key is gone and nothing moves.
  const leave = goBackFrom(keyOf(state, 'Details'))
  expect(getCurrentRoute(after([leave, leave], state)).routeName).toBe('Movements')
})

test('a tab is selected by its key, whatever else bears its name', () => {
  const state = after(['Service', 'Schedule'])
  const tab = active(state, 'MainMenu')?.routes?.find((route: Route) => route.routeName === 'Schedule')
  // A navigation by name would stay at the `Schedule` inside `Near`, which is already on show. The
  // key leads to the main tab.
  expect(shown(after([selectTab(tab?.key ?? '')], state)).slice(-2)).toEqual(['MainMenu', 'Schedule'])
})

test.each<[name: string, step: Step, route: string]>([
  ['back', back, 'Summary'],
  ['a toggle', toggleDrawer(), 'Summary'],
  ['a navigation', 'Dashboard', 'Dashboard'],
])('%s closes the open drawer', (_, step, route) => {
  // Each step is to close the drawer, but only the navigation may also change the route: back is
  // used up by the closing.
  const open = after(['Summary', toggleDrawer()])
  const closed = after([step], open)
  expect([isDrawerOpen(open), isDrawerOpen(closed), getCurrentRoute(closed).routeName]).toEqual([true, false, route])
})

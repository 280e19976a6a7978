/*
 * Turns a navigation action into the next state of a whole tree of navigators. `act` either
 * follows a path from `findPath` down the tree or offers a change to the navigators, inner ones
 * first. Two results must be kept apart: `undefined` means that a navigator can't act and another
 * may, while the same object means that the matter is settled with nothing to change. States are
 * copied, not altered, and what stays the same keeps its identity.
 */
import {
  BACK,
  CLOSE_DRAWER,
  isNavigationAction,
  NAVIGATE,
  type NavigationAction,
  OPEN_DRAWER,
  POP_TO_TOP,
  RESET,
  SELECT_TAB,
  SET_PARAMS,
  TOGGLE_DRAWER,
} from './actions'
import { findPath } from './findPath'
import { getActiveRoute, getActiveRoutes, holdsNavigator, isDrawerOpen } from './getCurrentRoute'
import type { Branch, NavigationState, Params, RootBranch, Route, Router } from './types'

export function createNavigationReducer({ router }: { router: Router }) {
  const keys = { last: 0 }
  // `lastKey` must come after `createState`, which advances the counter while it numbers the first
  // routes.
  const initialState: RootBranch = { key: 'Root', routeName: 'Root', ...createState(router, keys), lastKey: keys.last }

  return (state = initialState, action: { type: string }): RootBranch =>
    (isNavigationAction(action) && getNextState(router, state, action)) || state
}

/** The state after the action, or `undefined` when no navigator of this tree can act on it. */
export function getNextState(router: Router, state: RootBranch, action: NavigationAction): RootBranch | undefined {
  // The counter continues from the state, which keeps the reducer pure: with `lastKey` 7, the next
  // route made is numbered 8.
  const keys = { last: state.lastKey }
  const next = act(router, state, action, keys)
  return next === state ? state : next && { ...next, lastKey: keys.last }
}

type Keys = { last: number }

function act(root: Router, state: Branch, action: NavigationAction, keys: Keys): Branch | undefined {
  switch (action.type) {
    case NAVIGATE: {
      const path = findPath(root, state, action.routeName)
      return path && follow(root, state, path, action.params, keys)
    }
    case BACK:
      // An open drawer uses up the back action, even one that carries a key.
      return isDrawerOpen(state) ? act(root, state, { type: CLOSE_DRAWER }, keys) : back(root, state, action.key)
    case POP_TO_TOP: {
      // With a name, the stack held by that route is sought in the whole tree. Without one, the
      // innermost active stack that has something to pop is taken.
      const { routeName } = action
      return (routeName ? changeAnywhere : changeActive)(root, state, ({ kind }, branch) =>
        kind === 'stack' && (routeName ? branch.routeName === routeName : branch.index > 0)
          ? popTo(branch, 0)
          : undefined,
      )
    }
    case RESET:
      return changeAnywhere(root, state, (router, branch) => {
        if (router.kind !== 'stack' || branch.routeName !== action.routeName) return undefined
        // The holding route keeps its own key and parameters; only its index and its routes are
        // new.
        if (!action.routes) return { ...branch, ...createState(router, keys) }
        // Returning the branch, not `undefined`, ends the search here. One unknown name refuses
        // the whole reset, before any route is made.
        if (action.routes.length === 0 || !action.routes.every(route => router.routes.has(route.routeName)))
          return branch
        const routes = action.routes.map(({ routeName, params }) =>
          handParams(router, createRoute(router, routeName, keys), params),
        )
        // The last route given is the one shown, and those before it lie under it for going back.
        return { ...branch, index: routes.length - 1, routes }
      })
    case SET_PARAMS:
      return changeParent(root, state, action.key, (branch, route) =>
        replace(branch, route, mergeParams(route, action.params)),
      )
    case SELECT_TAB:
      return changeParent(root, state, action.key, (branch, route) => select(branch, branch.routes.indexOf(route)))
    case OPEN_DRAWER:
    case CLOSE_DRAWER:
    case TOGGLE_DRAWER:
      return changeActive(root, state, ({ kind }, branch) =>
        kind === 'drawer'
          ? setDrawer(branch, action.type === TOGGLE_DRAWER ? !branch.isDrawerOpen : action.type === OPEN_DRAWER)
          : undefined,
      )
  }
}

// New routes

function createState(router: Router, keys: Keys, opensAt: string[] = []): NavigationState {
  if (router.kind === 'stack') {
    // From `['QuickBalanceSetup']` a setup stack opens with that route alone, not with its usual
    // first screen beneath.
    const [routeName = router.initialRouteName, ...below] = opensAt
    return { index: 0, routes: [createRoute(router, routeName, keys, below)] }
  }
  // The other kinds create all their routes at once, in the router's order, so entering one later
  // is a mere change of index.
  const names = [...router.routes.keys()]
  return {
    index: names.indexOf(router.initialRouteName),
    routes: names.map(routeName => createRoute(router, routeName, keys)),
    ...(router.kind === 'drawer' && { isDrawerOpen: false }),
  }
}

/** A stack held by the new route starts at `opensAt` with nothing under it, so that back leaves it from there. */
function createRoute(parent: Router, routeName: string, keys: Keys, opensAt?: string[]): Route {
  const { params, router } = parent.routes.get(routeName) ?? {}
  // The number is taken before the inner routes are made, so a holder has a lower one than what it
  // holds.
  const route = { key: `${routeName}-${++keys.last}`, routeName, ...(router && createState(router, keys, opensAt)) }
  return handParams(parent, route, params)
}

// Parameters

function mergeParams<R extends Route>(route: R, params: Params = {}): R {
  // Compares value by value, so `{}` or a repeat of the same values returns the same route and
  // causes no redraw.
  const isNew = Object.entries(params).some(([name, value]) => !Object.is(route.params?.[name], value))
  return isNew ? { ...route, params: { ...route.params, ...params } } : route
}

/** A stack passes them on to its first route, a switch to the one it shows, and tabs to every tab. */
function handParams(parent: Router, route: Route, params?: Params): Route {
  const router = parent.routes.get(route.routeName)?.router
  if (!params || !router || !holdsNavigator(route)) return mergeParams(route, params)
  // A drawer is treated like a switch here: the route it shows is the one heir.
  const heirs = route.routes.filter(
    (_, index) => router.kind === 'tabs' || index === (router.kind === 'stack' ? 0 : route.index),
  )
  // Each heir is replaced by identity. That works because replacing one leaves the other heirs the
  // same objects.
  return heirs.reduce<Branch>(
    (branch, heir) => replace(branch, heir, handParams(router, heir, params)),
    mergeParams(route, params),
  )
}

// Forward

function follow(router: Router, branch: Branch, path: string[], params: Params | undefined, keys: Keys): Branch {
  const [routeName = router.initialRouteName, ...below] = path
  // Entering comes first, because it makes the wanted route the active one, which is then followed
  // further.
  const entered = enter(router, branch, routeName, below, keys)
  const route = getActiveRoute(entered)
  const inner = router.routes.get(routeName)?.router
  // Parameters wait for the end of the path; the navigators passed on the way don't get them.
  const next =
    below.length > 0 && inner && holdsNavigator(route)
      ? follow(inner, route, below, params, keys)
      : handParams(router, route, params)
  return replace(entered, route, next)
}

function enter(router: Router, branch: Branch, routeName: string, below: string[], keys: Keys): Branch {
  const index = branch.routes.findIndex(route => route.routeName === routeName)
  switch (router.kind) {
    case 'stack':
      // A route already in the stack is returned to, and those above it are dropped.
      if (index >= 0) return popTo(branch, index)
      return {
        ...branch,
        index: branch.routes.length,
        routes: [...branch.routes, createRoute(router, routeName, keys, below)],
      }
    case 'switch': {
      if (index === branch.index) return branch
      // The route being left is replaced by a fresh one, so a switch forgets where its area stood.
      // Tabs only change the index and so keep each place.
      const left = getActiveRoute(branch)
      return select(replace(branch, left, createRoute(router, left.routeName, keys)), index)
    }
    case 'tabs':
      return select(branch, index)
    case 'drawer':
      return select(setDrawer(branch, false), index)
  }
}

// Back

function back(root: Router, state: Branch, fromKey?: string): Branch | undefined {
  const active = getActiveRoutes(state)
  const from = active.findIndex(route => route.key === fromKey)
  // A second press on a back control finds its route gone, and must not pop the next one.
  if (fromKey && from < 0) return state
  // The given route and all active ones inside it. Their navigators are passed over, so that the
  // one holding the route acts.
  const inside = fromKey ? active.slice(from) : []

  return changeActive(root, state, (router, branch) => {
    if (inside.includes(branch) || router.kind === 'switch') return undefined
    if (router.kind === 'stack') return branch.index > 0 ? popTo(branch, branch.index - 1) : undefined
    // Tabs and drawers keep no history: back leads to the initial route, and from there the matter
    // passes outwards.
    const initial = branch.routes.findIndex(route => route.routeName === router.initialRouteName)
    return branch.index === initial ? undefined : select(branch, initial)
  })
}

// Changes of one navigator. Each keeps what it doesn't change, so that only the screens concerned are redrawn.

const select = (branch: Branch, index: number): Branch => (index === branch.index ? branch : { ...branch, index })

const popTo = (branch: Branch, index: number): Branch =>
  index === branch.index ? branch : { ...branch, index, routes: branch.routes.slice(0, index + 1) }

const setDrawer = (branch: Branch, isOpen: boolean): Branch =>
  isOpen === branch.isDrawerOpen ? branch : { ...branch, isDrawerOpen: isOpen }

/**
 * Finds the old route by identity, so it must come from this very branch and not from an earlier
 * copy.
 */
const replace = (branch: Branch, old: Route, next: Route): Branch =>
  old === next ? branch : { ...branch, routes: branch.routes.map(route => (route === old ? next : route)) }

// Finding the navigator to change

/** Gives the navigator's next state, or `undefined` to leave the matter to another navigator. */
type Change = (router: Router, branch: Branch) => Branch | undefined

/** Offers the change to the navigators under `routesOf`, inner ones first, until one takes it. */
const changeAmong = (routesOf: (branch: Branch) => Route[]) =>
  function offer(router: Router, branch: Branch, change: Change): Branch | undefined {
    for (const route of routesOf(branch)) {
      const inner = router.routes.get(route.routeName)?.router
      const changed = inner && holdsNavigator(route) && offer(inner, route, change)
      // A result equal to the old route still ends the search; `replace` then returns the branch
      // itself, so the sameness reaches the root.
      if (changed) return replace(branch, route, changed)
    }
    return change(router, branch)
  }

const changeActive = changeAmong(branch => [getActiveRoute(branch)])

/**
 * The active route is asked first, and the `Set` drops its second mention. With a repeated name,
 * the navigator on show therefore wins.
 */
const changeAnywhere = changeAmong(branch => [...new Set([getActiveRoute(branch), ...branch.routes])])

/** Changes the navigator that holds the route with this key. A route that is gone changes nothing. */
const changeParent = (root: Router, state: Branch, key: string, change: (branch: Branch, route: Route) => Branch) =>
  changeAnywhere(root, state, (_, branch) => {
    const route = branch.routes.find(route => route.key === key)
    return route && change(branch, route)
  }) ?? state

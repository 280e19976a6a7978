import type { NavigationState, Route } from './types'

export const holdsNavigator = <State extends NavigationState | Route>(state: State): state is State & NavigationState =>
  state.routes !== undefined

/** The route that this one navigator shows. */
export function getActiveRoute({ index, routes }: NavigationState): Route {
  const route = routes[index]
  if (!route) throw new RangeError(`The navigation state has no route at index ${index}`)
  return route
}

/** The routes from this navigator's active one down to the innermost. */
export function getActiveRoutes(state: NavigationState): Route[] {
  const route = getActiveRoute(state)
  return holdsNavigator(route) ? [route, ...getActiveRoutes(route)] : [route]
}

/** The innermost active route; a route that holds no navigator is its own. */
export function getCurrentRoute(state: NavigationState | Route): Route {
  return holdsNavigator(state) ? getCurrentRoute(getActiveRoute(state)) : state
}

export const isDrawerOpen = (state: NavigationState) =>
  [state, ...getActiveRoutes(state)].some(route => route.isDrawerOpen)

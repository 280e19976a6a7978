import type { Destination, Navigate, RouteDescriptor, RouteName } from './routes'
import type { Params } from './types'

export const NAVIGATE = 'Navigation/NAVIGATE'
export const BACK = 'Navigation/BACK'
export const POP_TO_TOP = 'Navigation/POP_TO_TOP'
export const RESET = 'Navigation/RESET'
export const SET_PARAMS = 'Navigation/SET_PARAMS'
export const SELECT_TAB = 'Navigation/SELECT_TAB'
export const OPEN_DRAWER = 'Navigation/OPEN_DRAWER'
export const CLOSE_DRAWER = 'Navigation/CLOSE_DRAWER'
export const TOGGLE_DRAWER = 'Navigation/TOGGLE_DRAWER'

type Target = { routeName: string; params?: Params }

export type NavigateAction = { type: typeof NAVIGATE } & Target

export type NavigationAction =
  | NavigateAction
  | { type: typeof BACK; key?: string }
  | { type: typeof POP_TO_TOP; routeName?: string }
  | { type: typeof RESET; routeName: string; routes?: Target[] }
  | { type: typeof SET_PARAMS; key: string; params: Params }
  | { type: typeof SELECT_TAB; key: string }
  | { type: typeof OPEN_DRAWER | typeof CLOSE_DRAWER | typeof TOGGLE_DRAWER }

export const isNavigationAction = (action: { type: string }): action is NavigationAction =>
  action.type.startsWith('Navigation/')

export const isNavigateAction = (action: { type: string }): action is NavigateAction => action.type === NAVIGATE

export const navigate: Navigate<NavigateAction> = (routeName, ...[params]) => navigateTo({ routeName, params })

/** Follows a `RouteDescriptor` that was handed over. Where the name is known, `navigate` checks the parameters. */
export const navigateTo = ({ routeName, params }: Destination): NavigateAction =>
  params ? { type: NAVIGATE, routeName, params } : { type: NAVIGATE, routeName }

/** One step back, as the phone's back button does. */
export const goBack = (): NavigationAction => ({ type: BACK })

/** Back out of the route with this key, whatever it holds. Does nothing once that route is no longer shown. */
export const goBackFrom = (key: string): NavigationAction => ({ type: BACK, key })

/** Back to the first route of the stack held by `routeName`, or else of the innermost stack that has more than one. */
export const popToTop = (routeName?: RouteName): NavigationAction => ({ type: POP_TO_TOP, routeName })

/** Fills the stack held by `routeName` with new visits of `routes`, the last one on top. Without them it opens anew. */
export const reset = (routeName: RouteName, routes?: RouteDescriptor[]): NavigationAction => ({
  type: RESET,
  routeName,
  routes,
})

export const setParams = (key: string, params: Params): NavigationAction => ({ type: SET_PARAMS, key, params })

export const selectTab = (key: string): NavigationAction => ({ type: SELECT_TAB, key })

export const openDrawer = (): NavigationAction => ({ type: OPEN_DRAWER })
export const closeDrawer = (): NavigationAction => ({ type: CLOSE_DRAWER })
export const toggleDrawer = (): NavigationAction => ({ type: TOGGLE_DRAWER })

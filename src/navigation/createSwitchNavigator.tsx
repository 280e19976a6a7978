import { createNavigator, type Entry, type NavigatorOptions, type RouteConfig } from './createNavigator'
import { RouteView } from './views/RouteView'

export const drawActive = (entries: Entry[]) =>
  entries.map(({ route, config, isActive }) => isActive && <RouteView key={route.key} route={route} config={config} />)

export const createSwitchNavigator = (routes: Record<string, RouteConfig>, options: NavigatorOptions = {}) =>
  createNavigator('switch', routes, options, drawActive)

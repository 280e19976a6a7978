/*
 * Builds a switch, which draws the active route alone: the others become `false`, so their screens
 * unmount and lose their local state.
 */
import { createNavigator, type Entry, type NavigatorOptions, type RouteTable } from './createNavigator'
import { RouteView } from './views/RouteView'

export const drawActive = (entries: Entry[]) =>
  entries.map(({ route, config, isActive }) => isActive && <RouteView key={route.key} route={route} config={config} />)

export const createSwitchNavigator = <Name extends string>(
  routes: RouteTable<Name>,
  options: NavigatorOptions<Name> = {},
) => createNavigator('switch', routes, options, drawActive)

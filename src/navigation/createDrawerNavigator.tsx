import { lazy } from '@/utils/lazy'
import { createNavigator, type NavigatorOptions, type RouteTable, type Screen } from './createNavigator'
import { drawActive } from './createSwitchNavigator'

// On a phone it brings the gesture and animation libraries, which the first screen must not wait for.
const DrawerView = lazy(() => import('./views/DrawerView'))

type Options<Name extends string> = NavigatorOptions<Name> & {
  /** The menu in the drawer; it may be lazy. */
  contentComponent: Screen
}

export function createDrawerNavigator<Name extends string>(routes: RouteTable<Name>, options: Options<Name>) {
  const menu = <options.contentComponent />

  return createNavigator(
    'drawer',
    routes,
    options,
    (entries, { isDrawerOpen = false }) => (
      <DrawerView isOpen={isDrawerOpen} menu={menu}>
        {drawActive(entries)}
      </DrawerView>
    ),
    [DrawerView, options.contentComponent],
  )
}

import { Easing } from 'react-native'
import { POP_TO_TOP } from '@/navigation/actions'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import type { RouteName } from '@/navigation/routes'
import type { TabPress } from '@/navigation/tabs'
import type { NavigationState, Route } from '@/navigation/types'
import type { Transition } from '@/navigation/views/Entering'

/** Whether the tab bar shows: everywhere but on the listed routes. */
export const tabBarHideFor = (routeNames: readonly RouteName[], state: NavigationState | Route) =>
  !routeNames.some(name => name === getCurrentRoute(state).routeName)

export const hideTabItems = <Config>(routes: Record<string, Config>, hidden: readonly RouteName[]) =>
  Object.fromEntries(Object.entries(routes).filter(([routeName]) => !hidden.some(name => name === routeName)))

/** An `onTabPress` that also takes the tab's stack back to its first screen. */
export function resetStack({ route, navigation, select }: TabPress) {
  select()
  if (route.index) navigation.dispatch({ type: POP_TO_TOP, routeName: route.routeName })
}

/** Screens drop in from the top; only between `from` and `to` they slide in from the side. */
export const topToBottomTransition = ({ from, to }: { from?: RouteName; to?: RouteName } = {}): Transition => ({
  duration: 750,
  easing: Easing.out(Easing.poly(4)),
  style({ progress, height, stack }) {
    const startingAt = (offset: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] })
    const slides = to && stack[0]?.routeName === from && stack.at(-1)?.routeName === to
    return slides
      ? { transform: [{ translateX: startingAt(height) }] }
      : { opacity: progress, transform: [{ translateY: startingAt(-height) }] }
  },
})

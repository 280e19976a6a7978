import type { ComponentType, ReactNode } from 'react'
import type { Animated } from 'react-native'
import { selectTab } from './actions'
import type { Navigation } from './contexts'
import type { Entry, NavigatorOptions, RouteConfig } from './createNavigator'
import type { Route } from './types'

export type TabLook = { focused: boolean; route: Route; upperCase: boolean }

export type TabPress = { route: Route; navigation: Navigation; select: () => void }

export type TabConfig = RouteConfig & {
  tabBarIcon?: (look: TabLook) => ReactNode
  tabBarLabel?: (look: TabLook) => ReactNode
  /** Whether the bar shows while this tab is active: always, unless given. */
  tabBarVisible?: (route: Route) => boolean
  /** Takes the place of selecting the tab, for a long press too. */
  onTabPress?: (press: TabPress) => void
}

export type TabBarProps = {
  tabs: (Entry<TabConfig> & { onPress: () => void })[]
  /** Of swipeable tabs: the index of the page in view, with fractions while it moves. */
  progress?: Animated.AnimatedInterpolation<number>
}

export type TabOptions = NavigatorOptions & { tabBarComponent: ComponentType<TabBarProps> }

export const isTabBarVisible = (entries: Entry<TabConfig>[]) =>
  entries.every(({ route, config, isActive }) => !isActive || (config.tabBarVisible?.(route) ?? true))

export const pressable = (entries: Entry<TabConfig>[], navigation: Navigation): TabBarProps['tabs'] =>
  entries.map(entry => {
    const { route, config } = entry
    const select = () => navigation.dispatch(selectTab(route.key))
    return { ...entry, onPress: () => (config.onTabPress ?? select)({ route, navigation, select }) }
  })

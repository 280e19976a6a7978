import type { ComponentType } from 'react'
import { Platform } from 'react-native'
import { createBottomTabNavigator } from '@/navigation/createBottomTabNavigator'
import type { NavigatorOptions, RouteTable } from '@/navigation/createNavigator'
import { createTopTabNavigator } from '@/navigation/createTopTabNavigator'
import type { TabBarProps, TabConfig } from '@/navigation/tabs'
import Primary, { type TabBarOptions } from './tabBar/Primary'
import { tabItem } from './tabBar/tabItem'

export type TabsOptions<Name extends string = string> = NavigatorOptions<Name> & {
  /** At the bottom on iOS and at the top elsewhere, unless given. */
  tabBarPosition?: 'top' | 'bottom'
  tabBarOptions?: TabBarOptions
  /** The kit's `Primary`, unless given. */
  tabBarComponent?: ComponentType<TabBarProps & TabBarOptions & { tabBarPosition: 'top' | 'bottom' }>
  /** Of tabs at the top; both are on unless given. */
  swipeEnabled?: boolean
  animationEnabled?: boolean
}

/** A tab navigator with the kit's defaults. */
export function DTabs<Name extends string>(routes: RouteTable<Name, TabConfig>, options: TabsOptions<Name> = {}) {
  const {
    tabBarPosition = Platform.OS === 'ios' ? 'bottom' : 'top',
    tabBarOptions,
    tabBarComponent: Bar = Primary,
    ...rest
  } = options
  const create = tabBarPosition === 'bottom' ? createBottomTabNavigator : createTopTabNavigator
  return create(routes, {
    ...rest,
    tabBarComponent: (props: TabBarProps) => <Bar {...props} {...tabBarOptions} tabBarPosition={tabBarPosition} />,
  })
}

export default Object.assign(DTabs, { Primary, Item: tabItem })

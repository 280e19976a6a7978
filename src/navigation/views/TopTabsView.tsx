import { TabView } from 'react-native-tab-view'
import { selectTab } from '../actions'
import type { Entry } from '../createNavigator'
import { useNavigation } from '../hooks'
import { isTabBarVisible, pressable, type TabConfig, type TabOptions } from '../tabs'
import { clipped } from './clipped'
import { Inert } from './Inert'
import { RouteView } from './RouteView'

export type TopTabOptions = TabOptions & { swipeEnabled?: boolean; animationEnabled?: boolean }

type Props = TopTabOptions & { entries: Entry<TabConfig>[]; index: number }

export default function TopTabsView({
  entries,
  index,
  tabBarComponent: TabBar,
  swipeEnabled,
  animationEnabled,
}: Props) {
  const navigation = useNavigation()
  const pages = entries.map(entry => ({ ...entry, key: entry.route.key }))

  return (
    <TabView
      lazy
      navigationState={{ index, routes: pages }}
      onIndexChange={next => pages[next] && navigation.dispatch(selectTab(pages[next].key))}
      swipeEnabled={swipeEnabled}
      animationEnabled={animationEnabled}
      style={clipped}
      renderTabBar={({ position }) =>
        isTabBarVisible(entries) && <TabBar tabs={pressable(entries, navigation)} progress={position} />
      }
      renderScene={({ route: { route, config, isActive } }) => (
        <Inert unless={isActive}>
          <RouteView route={route} config={config} />
        </Inert>
      )}
    />
  )
}

import { useState } from 'react'
import { createNavigator, type Entry } from './createNavigator'
import { useNavigation } from './hooks'
import { isTabBarVisible, pressable, type TabConfig, type TabOptions } from './tabs'
import { TabPages } from './views/Pages'
import { RouteView } from './views/RouteView'

export const createBottomTabNavigator = (routes: Record<string, TabConfig>, options: TabOptions) =>
  createNavigator('tabs', routes, options, entries => <BottomTabs entries={entries} {...options} />)

function BottomTabs({ entries, tabBarComponent: TabBar }: TabOptions & { entries: Entry<TabConfig>[] }) {
  const navigation = useNavigation()
  const [visited, setVisited] = useState<string[]>([])
  const drawn = entries.filter(({ route, isActive }) => isActive || visited.includes(route.key))
  if (drawn.length > visited.length) setVisited(drawn.map(({ route }) => route.key))

  return (
    <>
      <TabPages entries={drawn} draw={({ route, config }) => <RouteView route={route} config={config} />} />
      {isTabBarVisible(entries) && <TabBar tabs={pressable(entries, navigation)} />}
    </>
  )
}

/*
 * Builds a tab navigator that draws a page from its tab's first visit on and keeps it afterwards.
 * `TabPages` gets only the visited entries, while the bar gets them all.
 */
import { useMemo, useState } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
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
  // Set during rendering, so React renders again before going on to the pages. With one tab
  // visited and a second selected, `drawn` has 2 entries against 1; the next pass compares 2 with
  // 2 and stops.
  if (drawn.length > visited.length) setVisited(drawn.map(({ route }) => route.key))

  // The bar makes the room for the system's own, so the pages above it need none.
  const hasBar = isTabBarVisible(entries)
  const insets = useSafeAreaInsets()
  // Memoized so that a change of tab alone doesn't hand the pages a new insets object.
  const pageInsets = useMemo(() => (hasBar ? { ...insets, bottom: 0 } : insets), [hasBar, insets])

  return (
    <>
      <SafeAreaInsetsContext value={pageInsets}>
        <TabPages entries={drawn} draw={({ route, config }) => <RouteView route={route} config={config} />} />
      </SafeAreaInsetsContext>
      {hasBar && <TabBar tabs={pressable(entries, navigation)} />}
    </>
  )
}

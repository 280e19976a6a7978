import { lazy } from '@/utils/lazy'
import { createNavigator } from './createNavigator'
import type { TabConfig } from './tabs'
import type { TopTabOptions } from './views/TopTabsView'

// It brings the pager, which the first screen must not wait for.
const TopTabsView = lazy(() => import('./views/TopTabsView'))

export const createTopTabNavigator = (routes: Record<string, TabConfig>, options: TopTabOptions) =>
  createNavigator(
    'tabs',
    routes,
    options,
    (entries, { index }) => <TopTabsView entries={entries} index={index} {...options} />,
    [TopTabsView],
  )

/*
 * Builds the stack of the map and its search, and declares the parameters of both routes. The
 * screens are imported lazily, and the search scene is exported so that another stack can use it.
 */
import type { MapMarker } from '@/api/records/branches'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { SearchingRoute } from './params'

declare global {
  interface Routes {
    /** Both this stack and its first screen. */
    Maps: { filteredMarker?: MapMarker }
    MapsSearchContainer: { routeName?: SearchingRoute }
  }
}

export const mapSearchScreen = Scene(lazy(() => import('./MapSearch')))

export const Maps = createStackNavigator({
  Maps: { screen: Scene(lazy(() => import('./MapScreen'))) },
  MapsSearchContainer: { screen: mapSearchScreen },
})

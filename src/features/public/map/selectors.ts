import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { Place } from './types'

/** In the order of the reply. A place without a name goes by what it is. */
export const getPlaces = createSelector(
  [(state: RootState) => state.map.markers, (state: RootState) => state.map.types.entities],
  ({ items, entities }, types): Place[] =>
    items
      .flatMap(id => entities[id] ?? [])
      .map(marker => {
        const type = types[marker.markerType]
        return { ...marker, name: marker.name || type?.name, icon: type?.icon }
      }),
)

export const getPlacesById = createSelector([getPlaces], places => [...places].sort((a, b) => a.id - b.id))

export const getSelectedPlace = (state: RootState) =>
  getPlaces(state).find(({ id }) => id === state.map.selectedLocation)

/** The places at which an account can be held: those that have a name of their own. */
export const getCounters = createSelector(
  [getPlaces, (state: RootState) => state.map.markers.entities],
  (places, markers) => places.filter(({ id }) => markers[id]?.name),
)

/** The places of a city by id, or, where it has none, all of them. */
export function inCity(places: Place[], city: string) {
  const found = places.filter(({ address }) => address?.city === city)
  return found.length > 0 ? found.sort((a, b) => a.id - b.id) : places
}

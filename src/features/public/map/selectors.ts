import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { Place } from './types'

/** In the order of the reply. */
export const getPlaces = createSelector(
  [(state: RootState) => state.map.markers, (state: RootState) => state.map.types.entities],
  ({ items, entities }, types): Place[] =>
    items.flatMap(id => entities[id] ?? []).map(marker => ({ ...marker, icon: types[marker.markerType]?.icon })),
)

export const getPlacesById = createSelector([getPlaces], places => [...places].sort((a, b) => a.id - b.id))

export const getSelectedPlace = (state: RootState) =>
  getPlaces(state).find(({ id }) => id === state.map.selectedLocation)

/** The places at which an account can be held: those that have a name. */
export const getCounters = createSelector([getPlaces], places => places.filter(({ name }) => name))

/** The places of a city by id, or, where it has none, all of them. */
export function inCity(places: Place[], city: string) {
  const found = places.filter(({ address }) => address?.city === city)
  return found.length > 0 ? found.sort((a, b) => a.id - b.id) : places
}

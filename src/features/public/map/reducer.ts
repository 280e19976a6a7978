/*
 * Holds the places, their types, the cities and the id of the selected place. A fulfilled request
 * replaces all of it, while a selection changes only the id.
 */
import { createReducer, type PayloadAction } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { GET_MAP_MARKERS, type MapState, type Markers, SELECT_MAP_LOCATION } from './types'

const initialState: MapState = {
  markers: { items: [], entities: {} },
  types: { items: [], entities: {} },
  cities: [],
  selectedLocation: null,
}

export const mapReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_MAP_MARKERS.FULFILLED, (_, { payload }: Fulfilled<Markers>) => {
      const { items, entities } = payload.markers
      // `items` keeps the reply's order, so the first primary contact in it wins.
      const primary = items.map(id => entities[id]).find(marker => marker?.isPrimaryContact)
      // An earlier selection is not carried over. Without a primary contact nothing is selected.
      return { ...payload, selectedLocation: primary?.id ?? null }
    })
    .addCase(SELECT_MAP_LOCATION.DEFAULT, (state, { payload }: PayloadAction<number, 'SELECT_MAP_LOCATION'>) => {
      state.selectedLocation = payload
    })
})

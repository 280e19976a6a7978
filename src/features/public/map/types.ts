import { asyncActionType } from '@/api/asyncActionType'
import type { MapMarker, MarkerType } from '@/api/records/branches'

export const GET_MAP_MARKERS = asyncActionType('GET_MAP_MARKERS')
export const SELECT_MAP_LOCATION = { DEFAULT: 'SELECT_MAP_LOCATION' } as const

/** `items` are the ids in the order of the reply. */
export type Table<Row extends { id: unknown }> = { items: Row['id'][]; entities: Record<string, Row> }

export type Markers = { markers: Table<MapMarker>; types: Table<MarkerType>; cities: string[] }

export type MapState = Markers & { selectedLocation: MapMarker['id'] | null }

/** A marker with the pictogram of its type. */
export type Place = MapMarker & Pick<MarkerType, 'icon'>

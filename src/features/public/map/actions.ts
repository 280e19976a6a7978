/*
 * Creates the actions that fill and change the map's state: one requests the markers and turns the
 * reply into tables, the other selects a place by id.
 */
import { AppApiFp } from '@/api/groups/app'
import type { MapMarker, MarkersReply } from '@/api/records/branches'
import type { Language } from '@/api/records/configuration'
import type { RequestAction } from '@/api/requestAction'
import { required } from '@/utils/normalize'
import { normalizer } from './normalizer'
import { GET_MAP_MARKERS, SELECT_MAP_LOCATION } from './types'

export const getMapMarkers = ({ channel, language }: { channel?: string; language: Language }): RequestAction => ({
  type: GET_MAP_MARKERS.DEFAULT,
  request: AppApiFp().getGeolocation(language, channel),
  onSuccess({ markers }: Partial<MarkersReply>) {
    // These defaults replace undefined, but not null.
    const { types = [], cities = [], ...reply }: Partial<MarkersReply['markers']> = markers ?? {}
    const places = required(reply.list)
    // The first so flagged is no place of the bank's. Any later one is.
    const defaultPosition = places.find(marker => marker.isDefaultMapPosition)
    // Compared by reference, so just that entry goes. If 1 and 4 are flagged in the list 1, 142,
    // 4, then 142 and 4 remain; with none flagged, nothing is dropped.
    const list = places.filter(marker => marker !== defaultPosition)
    return normalizer.markers({ markers: { list, types, cities } })
  },
})

export const selectMapLocation = (id: MapMarker['id']) => ({ type: SELECT_MAP_LOCATION.DEFAULT, payload: id })

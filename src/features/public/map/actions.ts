import { AppApiFp } from '@/api/groups/app'
import type { MapMarker, MarkersReply } from '@/api/records/branches'
import type { Language } from '@/api/records/configuration'
import type { RequestAction } from '@/api/requestAction'
import { normalize } from '@/utils/normalize'
import { GET_MAP_MARKERS, type Markers, SELECT_MAP_LOCATION } from './types'

function tableOf<Row extends { id: unknown }>(rows: readonly Row[]) {
  const { result, entities } = normalize(rows, 'id')
  return { items: result, entities }
}

export const getMapMarkers = ({ channel, language }: { channel: string; language: Language }): RequestAction => ({
  type: GET_MAP_MARKERS.DEFAULT,
  request: AppApiFp().getGeolocation(language, channel),
  onSuccess({ markers: { list, types, cities } }: MarkersReply): Markers {
    // The first so flagged is no place of the bank's. Any later one is.
    const defaultPosition = list.find(marker => marker.isDefaultMapPosition)
    return {
      markers: tableOf(list.filter(marker => marker !== defaultPosition)),
      types: tableOf(types ?? []),
      cities: cities ?? [],
    }
  },
})

export const selectMapLocation = (id: MapMarker['id']) => ({ type: SELECT_MAP_LOCATION.DEFAULT, payload: id })

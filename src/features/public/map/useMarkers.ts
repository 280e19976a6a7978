import { useEffect, useEffectEvent } from 'react'
import type { MapMarker } from '@/api/records/branches'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getMapMarkers } from './actions'
import type { SearchingRoute } from './Maps'

/** For a screen with a map: loads the markers, and hears of each pick in the search that it has opened. */
export function useMarkers(onPick: (marker: MapMarker) => void) {
  const dispatch = useAppDispatch()
  const channel = useAppSelector(state => getApiParams(state)?.channel ?? '')
  const language = useAppSelector(state => state.locales.locale)
  // Not again on the way back from the search: a reply would undo the pick.
  const load = useLoadOnce(() => dispatch(getMapMarkers({ channel, language })))

  const { filteredMarker } = useParams<SearchingRoute>()
  const { setParams } = useNavigation<'Maps'>()
  const take = useEffectEvent((marker: MapMarker) => {
    onPick(marker)
    // So that the same pick counts again.
    setParams({ filteredMarker: undefined })
  })
  useEffect(() => {
    if (filteredMarker) take(filteredMarker)
  }, [filteredMarker])

  return load
}

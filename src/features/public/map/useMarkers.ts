import { useEffect, useEffectEvent, useRef } from 'react'
import type { MapMarker } from '@/api/records/branches'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { getApiParams } from '@/reducers/system'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import { getMapMarkers } from './actions'
import type { SearchingRoute } from './params'
import { getPlaces } from './selectors'

/**
 * For a screen with a map: loads the markers, and hears of each pick in the search that it has opened. Those of an earlier
 * visit will do, also when the bank doesn't answer.
 */
export function useMarkers(onPick: (marker: MapMarker) => void): Load {
  const dispatch = useAppDispatch()
  const channel = useAppSelector(state => getApiParams(state)?.channel)
  const language = useAppSelector(getLanguage)
  const hasPlaces = useAppSelector(state => getPlaces(state).length > 0)
  const wasAsked = useRef(false)
  const load = useLoad(() => {
    // Not again on the way back from the search: a reply would undo the pick.
    if (wasAsked.current && hasPlaces) return
    wasAsked.current = true
    return dispatch(getMapMarkers({ channel, language }))
  })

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

  return { ...load, hasLoaded: hasPlaces }
}

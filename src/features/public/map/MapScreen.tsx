/*
 * Joins the map, its header and the panel of places into one screen. The places and the selection
 * come from the store, while the open list and the compass are state that lives with this screen.
 * A pick from the panel and one handed back by the search both run through `selectLocation`, which
 * updates the store, closes the list and switches the compass off.
 */
import { useRef, useState } from 'react'
import type { MapMarker } from '@/api/records/branches'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { Inert } from '@/navigation/views/Inert'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import type { MapHandle } from '@/ui/map/Map'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { selectMapLocation } from './actions'
import { DMapHeader } from './MapHeader'
import { DMapList } from './MapList'
import { PlacesMap } from './PlacesMap'
import { getPlacesById, getSelectedPlace } from './selectors'
import { useCompass } from './useCompass'
import { useMarkers } from './useMarkers'

export default function DMaps() {
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const places = useAppSelector(getPlacesById)
  const selected = useAppSelector(getSelectedPlace)
  const { compassActive, setCompassActive, currentUserLocation } = useCompass()
  const [isListOpen, setListOpen] = useState(false)
  const map = useRef<MapHandle>(null)
  usePreload('MapsSearchContainer')

  const toggleList = () => setListOpen(!isListOpen)

  const selectLocation = useSteadyCallback(({ id }: MapMarker) => {
    // Selecting the same id again changes nothing in the store, so the map has to be told to
    // return. There may be no map at that moment, hence the `?.`.
    if (id === selected?.id) map.current?.returnToCurrentLocation()
    dispatch(selectMapLocation(id))
    setListOpen(false)
    // The map would stay with the customer, and show nothing of the place that they picked in the search.
    setCompassActive(false)
  })

  // Handles a press on the details. With the list closed and a map on display, the map goes back
  // to its centre; otherwise the list opens or closes. A place without a usable position has no
  // map, so there the press opens the list.
  function zoomToLocation() {
    if (map.current && !isListOpen) map.current.returnToCurrentLocation()
    else toggleList()
  }

  const load = useMarkers(selectLocation)

  // The panel hides while the compass is on, since the map is then centred on the customer and not
  // on the selected place.
  return (
    <Preloader load={load} empty={places.length === 0 && <EmptyState titleId="app.branches" messageId="map.empty" />}>
      <Inert unless={!isListOpen}>
        <DMapHeader
          navigationAction={goBack}
          searchAction={() => navigate('MapsSearchContainer')}
          compassAction={() => setCompassActive(!compassActive)}
          disableCompass={!compassActive}
        />
        {load.hasLoaded && (
          <PlacesMap ref={map} places={places} selected={selected} userLocation={currentUserLocation} />
        )}
      </Inert>
      {load.hasLoaded && selected && (
        <DMapList
          currentLocation={selected}
          locations={places}
          isListOpen={isListOpen}
          hideList={compassActive}
          onDetailsPress={zoomToLocation}
          onItemPress={selectLocation}
          onArrowPress={toggleList}
        />
      )}
    </Preloader>
  )
}
DMaps.displayName = 'Maps'

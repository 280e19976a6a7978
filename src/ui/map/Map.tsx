/*
 * Draws a map around a given centre, with a marker on that centre if asked for and whatever the
 * caller renders for its places. Centre and zoom give one region, which is both what the map view
 * shows and where the handle brings it back to.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { useIntl } from 'react-intl'
import type { MapViewHandle } from '@/platform/mapTypes'
import { MapView } from '@/platform/mapView'
import { defaultMarkerImage } from './defaultMarkerImage'
import Marker from './Marker'
import { type Location, regionOf } from './region'

export type MapHandle = {
  /** Brings the map back after the customer has moved it. */
  returnToCurrentLocation(): void
}

type Props<Place> = {
  /** The centre. */
  currentLocation: Location
  zoom?: number | null
  locations?: readonly Place[]
  /** Gives the `Map.Marker` its `key`. */
  renderMarker?: (place: Place, index: number) => ReactNode
  /** Marks the centre as the customer's own position. */
  compassActive?: boolean
  ref?: Ref<MapHandle>
}

const middle = { x: 0.5, y: 0.5 }

/** Fills its parent. */
function DMap<Place>({ currentLocation, zoom, locations = [], renderMarker, compassActive, ref }: Props<Place>) {
  const intl = useIntl()
  const view = useRef<MapViewHandle>(null)
  // Without a zoom, level 1 applies: 360 / 2 = 180 degrees of latitude.
  const region = regionOf(currentLocation, zoom)
  // With no list of dependencies the handle is renewed at each render, so it returns to the latest
  // centre and zoom.
  useImperativeHandle(ref, () => ({ returnToCurrentLocation: () => view.current?.animateToRegion(region, 200) }))

  return (
    <MapView ref={view} region={region} label={intl.formatMessage({ id: 'map.label' })}>
      {compassActive && (
        <Marker testID="ownPosition" location={currentLocation} image={defaultMarkerImage} anchor={middle} />
      )}
      {renderMarker && locations.map(renderMarker)}
    </MapView>
  )
}

export default Object.assign(DMap, { Marker })

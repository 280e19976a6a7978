import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import NativeMap, { Marker } from 'react-native-maps'
import type { MapPinProps, MapViewProps, Region } from './mapTypes'

// iOS throws at a region that is higher than the world.
const withinWorld = (region: Region) => ({ ...region, latitudeDelta: Math.min(region.latitudeDelta, 180) })

/** The phone's own map, filling its parent. */
export function MapView({ region, label, ref, children }: MapViewProps) {
  const map = useRef<NativeMap>(null)
  useImperativeHandle(ref, () => ({
    animateToRegion: (target, duration) => map.current?.animateToRegion(withinWorld(target), duration),
  }))

  return (
    <NativeMap ref={map} testID="map" aria-label={label} region={withinWorld(region)} style={StyleSheet.absoluteFill}>
      {children}
    </NativeMap>
  )
}

export const MapPin = (props: MapPinProps) => <Marker {...props} />

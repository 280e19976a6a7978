import { useImperativeHandle, useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet } from 'react-native'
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

export function MapPin({ anchor = { x: 0.5, y: 1 }, ...props }: MapPinProps) {
  // Apple's maps know no anchor, and put the middle of a drawing on the coordinate.
  const [size, setSize] = useState({ width: 0, height: 0 })
  const centerOffset = { x: size.width * (0.5 - anchor.x), y: size.height * (0.5 - anchor.y) }
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout)
  return <Marker {...props} anchor={anchor} centerOffset={centerOffset} onLayout={measure} />
}

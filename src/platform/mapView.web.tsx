import { control, map as createMap, divIcon, type Map as LeafletMap, marker, tileLayer } from 'leaflet'
import { type CSSProperties, createContext, use, useCallback, useEffect, useImperativeHandle, useState } from 'react'
import { createPortal } from 'react-dom'
import { getScreenSize } from './applicationSize'
import type { MapPinProps, MapViewProps } from './mapTypes'

const tiles = process.env.EXPO_PUBLIC_MAP_TILES
const attribution = process.env.EXPO_PUBLIC_MAP_ATTRIBUTION

const TILE_SIDE = 256
const MAX_ZOOM = 22

/** The level at which the screen's height spans so many degrees. */
const levelOf = (latitudeDelta: number) =>
  Math.min(MAX_ZOOM, Math.floor(Math.log2((360 / latitudeDelta) * (getScreenSize().height / TILE_SIDE))))

const MapContext = createContext<LeafletMap | undefined>(undefined)

/** A map that fills its parent. A build that names no tiles shows the markers on a plain ground, and asks nobody. */
export function MapView({ region: { latitude, longitude, latitudeDelta }, label, ref, children }: MapViewProps) {
  const [map, setMap] = useState<LeafletMap>()

  const open = useCallback((element: HTMLDivElement) => {
    // An animated zoom ends by a timer, which throws when the map has been removed meanwhile.
    const options = { zoomAnimation: false, zoomControl: false, attributionControl: false, trackResize: false }
    const opened = createMap(element, { ...options, maxZoom: MAX_ZOOM })
    if (tiles) {
      // At the top, for panels and buttons lie over the lower edge.
      control.attribution({ position: 'topright', prefix: false }).addTo(opened)
      tileLayer(tiles, { attribution, maxNativeZoom: 19, maxZoom: MAX_ZOOM }).addTo(opened)
    }
    // A covered screen has no size, and comes back with the one it had.
    const sizes = new ResizeObserver(() => element.clientHeight > 0 && opened.invalidateSize())
    sizes.observe(element)
    setMap(opened)
    return () => {
      sizes.disconnect()
      opened.remove()
    }
  }, [])

  useEffect(() => {
    map?.setView([latitude, longitude], levelOf(latitudeDelta), { animate: false })
  }, [map, latitude, longitude, latitudeDelta])

  useImperativeHandle(ref, () => ({
    animateToRegion(target, duration) {
      map?.setView([target.latitude, target.longitude], levelOf(target.latitudeDelta), { duration: duration / 1000 })
    },
  }))

  return (
    <>
      <style>{rules}</style>
      <div ref={open} role="application" aria-label={label} data-testid="map" style={ground} />
      <MapContext value={map}>{children}</MapContext>
    </>
  )
}

export function MapPin({ coordinate, pinColor, anchor = { x: 0.5, y: 1 }, testID, children }: MapPinProps) {
  const { latitude, longitude } = coordinate
  const map = use(MapContext)
  const [element] = useState(() => document.createElement('div'))

  useEffect(() => {
    if (!map) return
    const icon = divIcon({ html: element, className: '', iconSize: [0, 0] })
    const pin = marker([latitude, longitude], { icon, interactive: false, keyboard: false }).addTo(map)
    return () => void pin.remove()
  }, [map, element, latitude, longitude])

  const translate = `${-100 * anchor.x}% ${-100 * anchor.y}%`
  return createPortal(
    <div data-testid={testID} style={{ position: 'absolute', display: 'flex', translate }}>
      {children ?? (
        <svg aria-hidden="true" width="24" height="34" viewBox="0 0 24 34">
          <path fill={pinColor} d="M12 34C8 26 0 20 0 12a12 12 0 0 1 24 0c0 8-8 14-12 22z" />
          <circle fill="white" cx="12" cy="12" r="4.5" />
        </svg>
      )}
    </div>,
    element,
  )
}

const ground: CSSProperties = {
  position: 'absolute',
  inset: 0,
  zIndex: 0,
  overflow: 'hidden',
  touchAction: 'none',
  userSelect: 'none',
  cursor: 'grab',
  background: '#e9edf2',
}

// What these maps need of the library's style sheet. Imported, the whole of it would hold up every start of the page.
const rules = `
  .leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; top: 0; left: 0 }
  .leaflet-tile, .leaflet-marker-icon { pointer-events: none }
  .leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden }
  .leaflet-zoom-animated { transform-origin: 0 0 }
  .leaflet-tile-pane { z-index: 0 }
  .leaflet-control-attribution { position: absolute; top: 0; right: 0; padding: 1px 5px; white-space: nowrap; font: 11px sans-serif; background: #fffc }
  .leaflet-top.leaflet-right { position: absolute; top: 0; right: 0 }
`

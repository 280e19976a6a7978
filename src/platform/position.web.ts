import type { Position } from './position'

export const position: Position = {
  follow({ onPosition, onError }, limits) {
    // A browser's watch begins with where the device is.
    const watch = navigator.geolocation.watchPosition(
      ({ coords }) => onPosition(coords),
      ({ code, PERMISSION_DENIED }) => onError({ isRefused: code === PERMISSION_DENIED }),
      { ...limits, enableHighAccuracy: true },
    )
    return () => navigator.geolocation.clearWatch(watch)
  },
}

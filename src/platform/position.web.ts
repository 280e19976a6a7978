import type { Position } from './position'

export const position: Position = {
  follow({ onPosition, onError }, limits) {
    // A browser's watch begins with where the device is.
    const watch = navigator.geolocation.watchPosition(
      ({ coords }) => onPosition(coords),
      ({ message }) => onError(message),
      { ...limits, enableHighAccuracy: true },
    )
    return () => navigator.geolocation.clearWatch(watch)
  },
}

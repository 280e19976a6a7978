import type { Region } from '@/platform/mapTypes'
import { screen } from '@/theme/scaling'

/** In decimal degrees. */
export type Location = { lat: number; lng: number }

const within = (degrees: unknown, limit: number) => typeof degrees === 'number' && Math.abs(degrees) <= limit

/** The bank's lists hold points without coordinates, and points that lie on no map. */
export const isOnEarth = (location?: Partial<Location> | null): location is Location =>
  within(location?.lat, 90) && within(location?.lng, 180)

/** Each level of zoom, from 0 to 20, shows half of the one before. */
export function regionOf({ lat, lng }: Location, zoom?: number | null): Region {
  const latitudeDelta = 360 / 2 ** Math.min(Math.max(zoom ?? 1, 0), 20)
  const longitudeDelta = (latitudeDelta * screen.width) / screen.height
  return { latitude: lat, longitude: lng, latitudeDelta, longitudeDelta }
}

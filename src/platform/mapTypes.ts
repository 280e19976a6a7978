import type { ReactNode, Ref } from 'react'

export type Coordinate = { latitude: number; longitude: number }

/** The centre and the spans on show, in degrees. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number }

export type MapViewHandle = { animateToRegion(region: Region, duration: number): void }

export type MapViewProps = {
  /** Followed whenever it changes; in between, the customer moves the map. */
  region: Region
  /** What a screen reader calls it. */
  label: string
  ref: Ref<MapViewHandle>
  children: ReactNode
}

export type MapPinProps = {
  coordinate: Coordinate
  pinColor: string
  /** The point of the drawing that stands on the coordinate, in parts of its size. The middle of its foot, unless given. */
  anchor?: { x: number; y: number }
  testID?: string
  /** Drawn in place of the pin. */
  children?: ReactNode
}

/** Where cheque books and cards can be collected. */
export type DeliveryBranch = {
  code: string
  name: string
  address: string
  zipCode: string
  district: string
  zone: string
  phone: string
  manager: string
}

/** A branch or an ATM, or, with `isDefaultMapPosition`, only the place at which the map opens. */
export type MapMarker = {
  id: number
  name?: string
  description?: string
  manager?: string
  location?: { lat: number; lng: number }
  zoom?: number
  /** The `id` of a `MarkerType`. */
  markerType: string
  address?: { country?: string; city?: string; street?: string }
  contacts?: {
    primaryNumber?: string
    secondaryNumber?: string
    serviceNumber?: string
    businessHours?: string
    primaryEmail?: string
    secondaryEmail?: string
    fax?: string
  }
  isDefaultMapPosition: boolean
  isPrimaryContact: boolean
}

export type MarkerType = { id: string; name: string; icon?: string }

export type MarkersReply = { markers: { list: MapMarker[]; types: MarkerType[]; cities: string[] } }

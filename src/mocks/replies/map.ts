/*
 * Gives the markers of a branch map with their types and cities, and a second, differently shaped
 * set of branches built from the `locations` replies. Ordinary markers come from `marker`, which
 * derives the texts and the position from the id and the city. The odd ones override parts of that
 * result, to cover absent, extreme or meaningless values. City names come from the keys of
 * `places`, so a new city is added there.
 */
import type { MapMarker, MarkersReply } from '@/api/records/branches'
import { png } from './files'
import { list } from './locations'

const places = {
  Lisboa: { lat: 38.72, lng: -9.14 },
  Porto: { lat: 41.15, lng: -8.61 },
  Faro: { lat: 37.02, lng: -7.93 },
}

/**
 * The id must be unique within a city, since it shifts the position: 101 in Lisboa gives 38.72 +
 * 0.0101 = 38.7301 and -9.14 + 0.0101 = -9.1299. It also ends the street and the phone number,
 * '210000101'.
 */
const marker = (id: number, markerType: string, name: string, city: keyof typeof places): MapMarker => ({
  id,
  name,
  markerType,
  description: `${name}, ${city}`,
  manager: 'Paulo Reis',
  // No two markers stand on the same spot.
  location: { lat: places[city].lat + id / 10_000, lng: places[city].lng + id / 10_000 },
  zoom: 15,
  isDefaultMapPosition: false,
  isPrimaryContact: false,
  address: { country: 'Portugal', city, street: `Avenida do Mar, ${id}` },
  contacts: {
    primaryNumber: `210000${id}`,
    secondaryNumber: '',
    serviceNumber: '',
    businessHours: '08h30-15h00',
    primaryEmail: `balcao${id}@bank.example`,
    fax: '',
  },
})

/**
 * Puts one text in every descriptive field. The coordinates still come from Lisboa, although
 * `address.city` holds the text.
 */
const filler = (id: number, text: string): MapMarker => ({
  ...marker(id, '101', text, 'Lisboa'),
  description: text,
  manager: text,
  address: { country: text, city: text, street: text },
  contacts: {
    primaryNumber: text,
    secondaryNumber: text,
    serviceNumber: text,
    businessHours: text,
    primaryEmail: text,
    fax: text,
  },
})

/**
 * Taking `zoom` out by destructuring leaves a marker without that key at all, which differs from a
 * marker with a zoom of 0.
 */
const { zoom: _, ...withoutZoom } = marker(108, '2', 'Agência da Marina', 'Faro')

/**
 * Every `markerType` used in the list has an entry in `types`, and the entry for '1' has no icon.
 * The last marker is the only one with `isDefaultMapPosition` set; it has no name, and its address
 * and contacts are empty. The latitude 5,646,544 lies far outside the valid range of -90 to 90.
 */
export const getMarkers: MarkersReply['markers'] = {
  list: [
    marker(101, '2', 'Agência Central', 'Lisboa'),
    marker(102, '2', 'Agência do Castelo', 'Lisboa'),
    marker(103, '2', 'Agência do Parque', 'Lisboa'),
    marker(104, '2', 'Agência da Ribeira', 'Porto'),
    marker(105, '2', 'Agência da Foz', 'Porto'),
    marker(106, '2', 'Agência da Estação', 'Porto'),
    marker(107, '2', 'Agência da Baía', 'Faro'),
    withoutZoom,
    { ...marker(141, '62', 'Sede', 'Lisboa'), isPrimaryContact: true },
    marker(142, '62', 'Sede Norte', 'Porto'),
    { ...filler(151, 'teste'), zoom: 1 },
    { ...filler(152, 'abc'), zoom: 222 },
    { ...filler(153, 'xyz'), location: { lat: 5_646_544, lng: 4_564_654 } },
    { ...marker(161, '121', 'ATM do Aeroporto', 'Lisboa'), manager: '' },
    { ...marker(162, '121', 'ATM do Mercado', 'Faro'), manager: '' },
    {
      id: 1,
      markerType: '1',
      location: places.Lisboa,
      zoom: 3,
      isDefaultMapPosition: true,
      isPrimaryContact: false,
      address: {},
      contacts: {},
    },
  ],
  types: [
    { id: '2', name: 'Agência', icon: png.blue },
    { id: '62', name: 'Sede', icon: png.green },
    { id: '101', name: 'Centro de Empresas', icon: png.blue },
    { id: '121', name: 'ATMS', icon: png.grey },
    { id: '1', name: 'defaultType' },
  ],
  cities: Object.keys(places),
}

/** Branches in a form that no operation gives. */
export const locations = [
  {
    ...list[0],
    id: '1',
    markerType: '1',
    location: places.Lisboa,
    isDefaultMapPosition: false,
    isPrimaryContact: false,
  },
  { ...list[1], id: '2', markerType: '2', location: places.Porto },
  { ...list[2], id: '3', markerType: '3', location: places.Faro },
]

/**
 * Keyed by id, so `markers['2']` is the branch in Porto. Two branches with the same id would leave
 * only the later one.
 */
export const markers = Object.fromEntries(locations.map(({ id, location }) => [id, { id, location, image: png.blue }]))

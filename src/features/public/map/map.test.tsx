/*
 * Tests the map from its store up to its screens: what becomes of a reply, the arithmetic of zoom
 * and pins, and the screens as they are pressed through against canned replies. `openMap` renders
 * the `Maps` stack with one reply for the markers' route. Spies on links, alerts and the position
 * play the phone, and are restored after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as Location from 'expo-location'
import { Image, Linking } from 'react-native'
import type { MapMarker } from '@/api/records/branches'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens } from '@/mocks/renderScreens'
import { getMarkers } from '@/mocks/replies/map'
import { alerts } from '@/platform/alerts'
import { MapPin } from '@/platform/mapView'
import { position } from '@/platform/position'
import { regionOf } from '@/ui/map/region'
import { getMapMarkers, selectMapLocation } from './actions'
import { Maps } from './Maps'
import { getPlaces, getPlacesById, inCity } from './selectors'

jest.mock('expo-location')

/**
 * The key of the canned reply, which must match the request that `getMapMarkers` makes.
 */
const ROUTE = 'GET app/configuration/markers'

/**
 * The latitude is a tenth of the id, so marker 142 lies at 14.2 and small ids stay on earth. Given
 * fields win over these defaults.
 */
const marker = (id: number, fields?: Partial<MapMarker>): MapMarker => ({
  id,
  name: `Branch ${id}`,
  markerType: '2',
  location: { lat: id / 10, lng: 0 },
  isDefaultMapPosition: false,
  isPrimaryContact: false,
  ...fields,
})
const idsOf = (markers: MapMarker[]) => markers.map(({ id }) => id)

// Answers at once with a size, so that no test waits for a picture to load.
beforeEach(() => jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 0, height: 0 })))
afterEach(() => jest.restoreAllMocks())

// Marker 1 is the first default position, so it goes although it is a primary contact as well.
// Marker 4 has the same flag but comes later, and stays. That makes 142 the first primary contact,
// ahead of 61.
test('a reply loses its first default position, keeps its order, and selects its first primary contact anew', async () => {
  const inPorto = { address: { city: 'Porto' } }
  const list = [
    marker(1, { isDefaultMapPosition: true, isPrimaryContact: true }),
    marker(142, { ...inPorto, isPrimaryContact: true }),
    marker(4, { isDefaultMapPosition: true }),
    marker(61, { ...inPorto, isPrimaryContact: true }),
  ]
  // The nulls among the rows and cities, and the null in place of the types, must not reach the
  // state.
  const { store } = mockStore({
    replies: { [ROUTE]: { markers: { list: [null, ...list], types: null, cities: [null, 'Porto'] } } },
  })
  // Selected before the reply, to show that the reply replaces an earlier choice.
  store.dispatch(selectMapLocation(4))
  await store.dispatch(getMapMarkers({ channel: 'INT', language: 'PT' }))

  const places = getPlaces(store.getState())
  expect(store.getState().map).toMatchObject({
    selectedLocation: 142,
    markers: { items: [142, 4, 61] },
    cities: ['Porto'],
  })
  expect(idsOf(getPlacesById(store.getState()))).toEqual([4, 61, 142])
  expect(idsOf(inCity(places, 'Porto'))).toEqual([61, 142])
  // No place is in Faro, so all come back, and in the order of the reply instead of by id.
  expect(idsOf(inCity(places, 'Faro'))).toEqual([142, 4, 61])
})

// The span is 360 / 2 ** zoom, so zoom 3 gives 360 / 8 = 45. Beyond the limits it stays at that of
// zoom 0 or 20: -4 gives 360, and 222 gives 360 / 2 ** 20. No zoom at all counts as zoom 1, which
// gives 180.
test.each([
  [undefined, 180],
  [3, 45],
  [-4, 360],
  [222, 360 / 2 ** 20],
])('zoom %s shows %s degrees of latitude', (zoom, latitudeDelta) => {
  expect(regionOf({ lat: 0, lng: 0 }, zoom)).toMatchObject({ latitudeDelta })
})

// The picture is 40 high. Without an anchor its centre moves up by half of that, -20, so that its
// foot touches the coordinate. An anchor in the middle needs no shift.
test.each([
  { name: 'a pictogram stands on its place', anchor: undefined, y: -20 },
  { name: 'the own position lies around it', anchor: { x: 0.5, y: 0.5 }, y: 0 },
])("on an iPhone's map too $name", async ({ anchor, y }) => {
  await render(<MapPin testID="pin" pinColor="blue" coordinate={{ latitude: 0, longitude: 0 }} anchor={anchor} />)
  // The offset depends on the picture's size, which is known only after a layout, so the test
  // fires that event itself.
  await fireEvent(screen.getByTestId('pin'), 'layout', { nativeEvent: { layout: { width: 30, height: 40 } } })
  expect(screen.getByTestId('pin').props.centerOffset).toEqual({ x: 0, y })
})

/**
 * Hands back the very `replies` object that the screens use, so a test can change the answer to
 * the next request.
 */
async function openMap(reply: Replies[string] = { markers: getMarkers }) {
  const replies = { [ROUTE]: reply }
  return { replies, ...(await renderScreens(Maps, { replies })) }
}
const centre = () => screen.getByTestId('map').props.region.latitude

test('a point that lies on no map has no pin, but can be chosen, called and left again', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  // This latitude is far beyond 90 degrees, so the place can't be drawn, though it has a number to
  // call.
  const lost = marker(2, { location: { lat: 5_646_544, lng: 0 }, contacts: { secondaryNumber: '+351 21' } })
  const list = [marker(1, { isPrimaryContact: true }), lost, marker(3, { location: undefined })]
  await openMap({ markers: { list } })
  await press('locations')
  // The open list puts the map out of reach, so its pins are found only with hidden elements
  // included.
  const pins = screen.getAllByTestId(/^marker-/, { includeHiddenElements: true })
  expect(pins.map(pin => pin.props.testID)).toEqual(['marker-1'])
  // Marker 1 is selected at first and has no contacts.
  expect(screen.getByTestId('callNumber')).toBeDisabled()

  // The pick closes the list, so the next press on `locations` opens it again.
  await press('location-2')
  expect(screen.getByTestId('selectedLocation')).toHaveTextContent(/Branch 2/)
  expect(screen.queryByTestId('map')).toBeNull()
  await press('locations')
  await press('callNumber')
  expect(openURL).toHaveBeenCalledWith('tel:+351 21')
  expect(screen.getByTestId('location-3')).toBeVisible()
})

test.each([
  { name: 'a refusal', reply: errorResponse({ error: { code: 2310 } }) },
  { name: 'a reply without a list', reply: { markers: { list: null } } },
])('after $name there is a new try, and later the places of an earlier visit', async ({ reply }) => {
  const { replies, store } = await openMap(reply)
  const retry = await screen.findByText('Try again')
  // Swapped before the press, so that the second request succeeds.
  replies[ROUTE] = { markers: getMarkers }
  await fireEvent.press(retry)
  expect(await screen.findByTestId('selectedLocation')).toHaveTextContent(/Sede/)

  await screen.unmount()
  // The old state goes into a new mount, like a second visit. The request fails again, yet the
  // places are still there.
  const { map } = store.getState()
  replies[ROUTE] = reply
  await renderScreens(Maps, { replies, state: { map } })
  expect(screen.getByTestId('selectedLocation')).toHaveTextContent(/Sede/)
  // A reply after the pick would undo it.
  replies[ROUTE] = { markers: getMarkers }
  // A second request would make the reducer select the first primary contact, Sede, over this
  // pick.
  await press('search', 'location-101')
  expect(screen.getByTestId('selectedLocation')).toHaveTextContent(/Agência Central/)
})

// `useCompass` joins its message and the reason with a colon. A refusal must show the part after
// it, and a missing position must end before it.
test.each([
  { name: 'refuses the position', granted: false, text: /: the app has no access to it/ },
  { name: 'finds no position', granted: true, text: /your location$/ },
])(
  "where the phone $name, the customer reads that in our words, and not in the library's",
  async ({ granted, text }) => {
    const alert = jest.spyOn(alerts, 'show').mockImplementation(() => {})
    const failure = new Error('Call to function has been rejected')
    const location = jest.mocked(Location)
    location.requestForegroundPermissionsAsync.mockResolvedValue({ granted } as Location.LocationPermissionResponse)
    location.getLastKnownPositionAsync.mockRejectedValue(failure)
    location.watchPositionAsync.mockRejectedValue(failure)
    await openMap()
    await press('location')
    expect(alert.mock.calls).toEqual([[expect.objectContaining({ message: expect.stringMatching(text) })]])
    // The failure also switches the compass off again.
    expect(screen.getByTestId('location')).not.toBeChecked()
  },
)

test('what still comes after the compass was switched off, or the screen left, is ignored', async () => {
  const stop = jest.fn()
  const follow = jest.spyOn(position, 'follow').mockReturnValue(stop)
  const alert = jest.spyOn(alerts, 'show').mockImplementation(() => {})
  // The listeners of the latest `follow`. They stay within reach after `stop`, so the test can
  // send them events that come too late.
  const listeners = () => follow.mock.lastCall?.[0]
  const moveTo = (latitude: number) => act(() => listeners()?.onPosition({ latitude, longitude: 0 }))
  await openMap()
  await press('location')
  await moveTo(5)
  expect(centre()).toBe(5)

  await press('location')
  await moveTo(6)
  await act(() => listeners()?.onError({ isRefused: false }))
  // Back at the selected place, and not at the late latitude of 6.
  expect(centre()).toBeCloseTo(38.73)

  await press('location')
  await screen.unmount()
  listeners()?.onError({ isRefused: false })
  // One stop comes from switching off, the other from leaving the screen with the compass on.
  expect(stop).toHaveBeenCalledTimes(2)
  expect(alert).not.toHaveBeenCalled()
})

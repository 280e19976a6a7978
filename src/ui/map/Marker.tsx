import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { debugLog } from '@/platform/debugLog'
import type { MapPinProps } from '@/platform/mapTypes'
import { MapPin } from '@/platform/mapView'
import { inject, type Themed } from '@/theme/inject'
import { isOnEarth, type Location } from './region'

type Props = Pick<MapPinProps, 'anchor' | 'testID'> & {
  /** Without one that lies on the map, nothing is drawn. */
  location?: Location | null
  /** The address of a pictogram, which is drawn in place of the pin at half its size in pixels. */
  image?: string | null
}

export function DMarker({ location, image, anchor, testID, theme }: Themed<Props>) {
  if (!isOnEarth(location)) return null
  const coordinate = { latitude: location.lat, longitude: location.lng }
  return (
    <MapPin coordinate={coordinate} pinColor={theme.color('primary')} anchor={anchor} testID={testID}>
      {image ? <Pictogram uri={image} /> : undefined}
    </MapPin>
  )
}
DMarker.displayName = 'Marker'

function Pictogram({ uri }: { uri: string }) {
  const [size, setSize] = useState({ width: 0, height: 0 })
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setSize({ width: width / 2, height: height / 2 }),
      error => debugLog('A pictogram could not be measured', error),
    )
  }, [uri])
  return <Image source={{ uri }} resizeMode="contain" style={size} />
}

export default inject(DMarker)

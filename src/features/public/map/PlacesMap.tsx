/*
 * Draws the places as markers on a map that is centred on the customer or, without their position,
 * on the selected place. If that centre isn't on earth, no map is mounted and a line of text takes
 * its place, which also leaves `ref` without a handle.
 */
import type { Ref } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import KitMap, { type MapHandle } from '@/ui/map/Map'
import { isOnEarth, type Location } from '@/ui/map/region'
import type { Place } from './types'

type Props = {
  places: readonly Place[]
  selected?: Place
  /** The centre, in place of the selected one. */
  userLocation?: Location
  ref?: Ref<MapHandle>
}

/**
 * Stands outside the component so that the map gets the same function on each render.
 */
const renderMarker = ({ id, location, icon }: Place) => (
  <KitMap.Marker key={id} testID={`marker-${id}`} location={location} image={icon} />
)

/** The bank's places around the selected one, or a line that says why there is no map. */
export function PlacesMap({ places, selected, userLocation, ref }: Props) {
  const intl = useIntl()
  // A selected place without a location leaves this undefined, and the text then speaks of the
  // missing position. With nothing selected it speaks of the missing selection.
  const centre = userLocation ?? selected?.location

  return (
    <View style={styles.area}>
      {isOnEarth(centre) ? (
        <KitMap
          ref={ref}
          currentLocation={centre}
          zoom={selected?.zoom}
          compassActive={Boolean(userLocation)}
          locations={places}
          renderMarker={renderMarker}
        />
      ) : (
        <Text type="footnote" color="dark-light-solid" align="center" numberOfLines={0} style={styles.hint}>
          {intl.formatMessage({ id: selected ? 'map.noPosition' : 'map.noSelection' })}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  hint: { marginHorizontal: spacings.xl, marginBottom: spacings.xxxl },
})

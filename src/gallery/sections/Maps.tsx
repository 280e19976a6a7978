import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { clipped } from '@/navigation/views/clipped'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Button from '@/ui/buttons/Button'
import KitMap from '@/ui/map/Map'
import Overlay from '@/ui/map/Overlay'
import Sheet from '@/ui/map/Sheet'
import Specimen from '../Specimen'

const centre = { lat: 38.72, lng: -9.14 }
const places = [
  { lat: 38.724, lng: -9.147 },
  { lat: 38.717, lng: -9.133 },
]
const [open, closed] = [80, 260]

export default function Maps() {
  const [offset] = useState(() => new Animated.Value(closed))
  const [isOpen, setOpen] = useState(false)
  const toggle = () => setOpen(!isOpen)

  return (
    <Specimen label="Map with the own position, overlay and sheet" flush>
      <View style={[styles.frame, clipped]}>
        <KitMap
          compassActive
          currentLocation={centre}
          zoom={13}
          locations={places}
          renderMarker={place => <KitMap.Marker key={place.lat} location={place} />}
        />
        <Overlay
          invertOpacity
          animatedValue={offset}
          inputRange={[open, closed]}
          active={isOpen}
          onOverlayPress={toggle}
        />
        <Sheet animatedValue={offset} snapPoints={[closed, open]} snapIndex={isOpen ? 1 : 0}>
          <Card style={styles.panel}>
            <Button type="transparent" testID="toggleSheet" onPress={toggle}>
              {isOpen ? 'Close' : 'Open'}
            </Button>
          </Card>
        </Sheet>
      </View>
    </Specimen>
  )
}

const styles = StyleSheet.create({ frame: { height: 320 }, panel: { flex: 1, marginHorizontal: spacings.xs } })

import { Image, StyleSheet, View } from 'react-native'
import type { InformationImage } from '@/api/records/informations'
import { useApplicationSize } from '@/platform/applicationSize'
import { useTheme } from '@/theme/Provider'
import IconButton, { type IconButtonProps } from '@/ui/buttons/IconButton'
import Carousel from '@/ui/lists/Carousel'

type Props = {
  images: InformationImage[]
  closeButton: Pick<IconButtonProps, 'ref' | 'testID' | 'aria-label' | 'onPress' | 'style'>
}

/** The bank's pictures, filling their place and following each other by themselves. */
export default function Slideshow({ images, closeButton }: Props) {
  const theme = useTheme()
  const { width, height } = useApplicationSize()
  // A picture made for an upright phone would lose its words if it had to cover a low, wide place.
  const resizeMode = width > height ? 'contain' : 'cover'

  return (
    <View style={[styles.fill, { backgroundColor: theme.color('primary') }]}>
      <IconButton
        {...closeButton}
        name="cross"
        color="white"
        // Dark behind the cross, which must show on whatever the bank has drawn.
        buttonStyle={{ backgroundColor: theme.color('dark', 'main', 'primary') }}
        style={[styles.close, closeButton.style]}
      />
      <Carousel
        testID="slideshow"
        data={images}
        renderItem={({ item }) => <Image source={{ uri: item.data }} resizeMode={resizeMode} style={styles.fill} />}
        useFlexContainer
        showPagination
        paginationFloat
        autoplay
        loop
      />
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, close: { position: 'absolute', zIndex: 1 } })

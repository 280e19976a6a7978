import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { InformationImage } from '@/api/records/informations'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Modal from '@/ui/layers/Modal'
import Slideshow from './Slideshow'

type Props = { ads: InformationImage[]; isModalVisible: boolean; onModalClose: () => void }

export default function AdsModal({ ads, isModalVisible, onModalClose }: Props) {
  const intl = useIntl()
  return (
    <Modal
      float
      backdropOpacity={0.8}
      modalVisible={isModalVisible}
      onModalClose={onModalClose}
      aria-label={intl.formatMessage({ id: 'home.ads' })}
    >
      <AdsCarousel ads={ads} onClose={onModalClose} />
    </Modal>
  )
}

type CarouselProps = { ads: InformationImage[]; onClose: () => void }

export function DAdsCarousel({ ads, onClose, style }: Themed<CarouselProps, typeof styles>) {
  return (
    // Takes a browser's focus, which would ring the close button before any key is pressed.
    <View tabIndex={-1} style={[style.page, style.parent]}>
      <Slideshow images={ads} closeButton={{ testID: 'closeAds', onPress: onClose, style: style.corner }} />
    </View>
  )
}
DAdsCarousel.displayName = 'Ads.Carousel'

const styles = () =>
  StyleSheet.create({
    page: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
    corner: { top: spacings.xxs, right: spacings.xxs },
  })

const AdsCarousel = inject(DAdsCarousel, styles)

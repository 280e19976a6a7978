import { useIntl } from 'react-intl'
import type { InformationImage } from '@/api/records/informations'
import { spacings } from '@/theme/spacings'
import Modal from '@/ui/Modal'
import Slideshow from './Slideshow'

type Props = { ads: InformationImage[]; isModalVisible: boolean; onModalClose: () => void }

const corner = { top: spacings.xxs, right: spacings.xxs }

export default function AdsModal({ ads, isModalVisible, onModalClose }: Props) {
  const intl = useIntl()
  return (
    <Modal
      float
      modalVisible={isModalVisible}
      onModalClose={onModalClose}
      aria-label={intl.formatMessage({ id: 'home.ads' })}
    >
      <Slideshow images={ads} closeButton={{ testID: 'closeAds', onPress: onModalClose, style: corner }} />
    </Modal>
  )
}

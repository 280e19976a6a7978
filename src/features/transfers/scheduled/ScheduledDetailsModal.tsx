import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Modal from '@/ui/layers/Modal'
import type { ScheduledTransfer } from './params'
import DTransfersScheduledDetails from './ScheduledDetails'

type Props = {
  transfer: ScheduledTransfer
  isModalVisible: boolean
  onModalClose: () => void
  onDelete?: (transfer: ScheduledTransfer) => void
}

export default function DTransfersScheduledDetailsModal({ transfer, isModalVisible, onModalClose, onDelete }: Props) {
  const intl = useIntl()
  const name = transfer.details.description || intl.formatMessage({ id: 'transfers.scheduled.title' })

  function cancel() {
    onModalClose()
    onDelete?.(transfer)
  }

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={name}>
      <Modal.Header onModalClose={onModalClose} />
      <ScrollView bounces={false} tabIndex={0} contentContainerStyle={styles.body}>
        <DTransfersScheduledDetails transfer={transfer} />
      </ScrollView>
      {onDelete && (
        <Button testID="cancelScheduledTransfer" type="outline" onPress={cancel} style={styles.button}>
          {intl.formatMessage({ id: 'transfers.scheduled.delete' })}
        </Button>
      )}
    </Modal>
  )
}

const styles = StyleSheet.create({ body: { paddingHorizontal: spacings.md }, button: { margin: spacings.md } })

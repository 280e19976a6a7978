/*
 * Shows one saved operation in a modal panel, with the buttons to delete it and to use it again
 * below its details. The caller owns the entry and the visibility, and learns of each press
 * through the callbacks.
 */
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Modal from '@/ui/layers/Modal'
import OperationDetails from '@/ui/lists/OperationDetails'
import type { SavedEntry } from './SavedEntry'

type Props = {
  subject: 'transfers' | 'payments'
  entry: SavedEntry
  isModalVisible: boolean
  onModalClose: () => void
  /**
   * Left out when the entry may not be deleted; the reuse button then fills the row alone. The
   * panel doesn't close itself on deletion, so the callback has to see to that.
   */
  onDelete?: () => void
}

export function FrequentOperationDetails({ subject, entry, isModalVisible, onModalClose, onDelete }: Props) {
  const intl = useIntl()
  const { description, creationDate, details, amount, currency } = entry

  // Closes the panel before the entry's own action leads to another screen, so that it isn't left
  // open behind.
  function reuse() {
    onModalClose()
    entry.onReuse()
  }

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={description}>
      <Modal.Header date={creationDate} onModalClose={onModalClose} />
      <ScrollView bounces={false} tabIndex={0} contentContainerStyle={styles.body}>
        <OperationDetails {...{ description, details, amount, currency }} />
      </ScrollView>
      <View style={styles.buttons}>
        {onDelete && (
          <Button testID="delete" type="outline" onPress={onDelete} style={styles.fill}>
            {intl.formatMessage({ id: `frequentOperations.${subject}.delete` })}
          </Button>
        )}
        <Button testID="reuse" type="outline" onPress={reuse} style={styles.fill}>
          {intl.formatMessage({ id: `frequentOperations.${subject}.reuse` })}
        </Button>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: spacings.md },
  fill: { flex: 1 },
  buttons: { flexDirection: 'row', gap: spacings.sm, padding: spacings.md },
})

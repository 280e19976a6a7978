import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import FormGroup from '@/ui/form/FormGroup'
import Modal from '@/ui/layers/Modal'
import { formatAmount } from '@/utils/formatters'
import type { SavedEntry } from './SavedList'

type Props = {
  subject: 'transfers' | 'payments'
  entry: SavedEntry
  isModalVisible: boolean
  onModalClose: () => void
  onDelete?: () => void
}

export function FrequentOperationDetails({ subject, entry, isModalVisible, onModalClose, onDelete }: Props) {
  const intl = useIntl()
  const { description, creationDate, details, amount, currency } = entry

  function reuse() {
    onModalClose()
    entry.onReuse()
  }

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={description}>
      <Modal.Header date={creationDate} onModalClose={onModalClose} />
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Text role="heading" type="callout" numberOfLines={0} style={styles.description}>
          {description}
        </Text>
        {details
          .filter(({ value }) => value)
          .map(({ label, value }) => (
            <FormGroup key={label} label={label}>
              <Text type="callout" numberOfLines={0}>
                {value}
              </Text>
            </FormGroup>
          ))}
        <View style={styles.line}>
          <FormGroup label={intl.formatMessage({ id: 'cards.details.movements.amount' })} style={styles.fill}>
            <Text type="headline" color={Number(amount) > 0 ? 'success' : 'dark'}>
              {formatAmount(amount, intl)}
            </Text>
          </FormGroup>
          <FormGroup
            label={intl.formatMessage({ id: 'cards.details.currency' })}
            alignLabel="right"
            style={styles.fill}
          >
            <CurrencyBadge label={currency ?? '-'} textProps={{ type: 'caption' }} style={styles.currency} />
          </FormGroup>
        </View>
      </ScrollView>
      <View style={[styles.line, styles.buttons]}>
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
  description: { marginBottom: spacings.md },
  line: { flexDirection: 'row', gap: spacings.sm },
  fill: { flex: 1 },
  currency: { alignSelf: 'flex-end' },
  buttons: { padding: spacings.md },
})

import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import type { CardMovement } from '@/api/records/cards'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns, RecapRow } from '@/ui/form/Recap'
import Modal from '@/ui/layers/Modal'
import ModalHeader from '@/ui/layers/ModalHeader'
import { formatAmount } from '@/utils/formatters'

type Props = { details: CardMovement; isModalVisible: boolean; onModalClose: () => void }

export default function CardsMovementModal({ details, isModalVisible, onModalClose }: Props) {
  const intl = useIntl()
  const { date, location, description, amount, currency, transactionDescriptive } = details

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={transactionDescriptive}>
      <ModalHeader date={date} onModalClose={onModalClose} />
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        {location ? (
          <Text type="callout" numberOfLines={0}>
            {location}
          </Text>
        ) : null}
        <RecapRow label={intl.formatMessage({ id: 'cards.details.movements.description' })} value={description} />
        <RecapColumns>
          <FormGroup label={intl.formatMessage({ id: 'cards.details.movements.amount' })}>
            <Text type="headline" color={amount > 0 ? 'success' : 'dark'} numberOfLines={0}>
              {formatAmount(amount, intl)}
            </Text>
          </FormGroup>
          <FormGroup label={intl.formatMessage({ id: 'cards.details.currency' })} alignLabel="right">
            <CurrencyBadge label={currency} style={styles.badge} />
          </FormGroup>
        </RecapColumns>
      </ScrollView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  body: { rowGap: spacings.md, paddingHorizontal: spacings.md },
  badge: { alignSelf: 'flex-end' },
})

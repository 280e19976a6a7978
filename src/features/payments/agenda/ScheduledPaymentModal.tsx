import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import type { PaymentMaturity } from '@/api/records/scheduledPayments'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import FormattedDate from '@/ui/dates/FormattedDate'
import { RecapColumns } from '@/ui/form/Recap'
import Modal from '@/ui/layers/Modal'
import ListGroup from '@/ui/lists/ListGroup'
import { formatAmount } from '@/utils/formatters'
import { dayOf, titleOf } from './selectors'

type Props = { payment: PaymentMaturity; isModalVisible: boolean; onModalClose: () => void }

export default function DScheduledPaymentModal({ payment, isModalVisible, onModalClose }: Props) {
  const intl = useIntl()
  const { accountOrBillingNumber, amount, currency, collection, expirationDate } = payment
  const labelled = (id: MessageId) => ({ label: intl.formatMessage({ id }), color: 'dark-light-solid' }) as const

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={titleOf(payment)}>
      <Modal.Header date={dayOf(payment)} onModalClose={onModalClose} />
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Title type="callout" numberOfLines={0}>
          {titleOf(payment)}
        </Title>
        <ListGroup.Item {...labelled('paymentSchedule.operation')}>
          <Text type="callout">{accountOrBillingNumber}</Text>
        </ListGroup.Item>
        <RecapColumns>
          <ListGroup.Item {...labelled('paymentSchedule.amount')}>
            <Text type="headline">{formatAmount(amount, intl)}</Text>
          </ListGroup.Item>
          <ListGroup.Item {...labelled('paymentSchedule.currency')} alignRight>
            <CurrencyBadge label={currency} />
          </ListGroup.Item>
        </RecapColumns>
        <Divider />
        {collection !== undefined && (
          <ListGroup.Item {...labelled('paymentSchedule.collection')}>
            <Text type="callout">{formatAmount(collection, intl)}</Text>
          </ListGroup.Item>
        )}
        {expirationDate ? (
          <ListGroup.Item {...labelled('paymentSchedule.expiration')}>
            <FormattedDate date={expirationDate} type="callout" color="dark" />
          </ListGroup.Item>
        ) : null}
      </ScrollView>
    </Modal>
  )
}
DScheduledPaymentModal.displayName = 'PaymentSchedule.Modal'

const styles = StyleSheet.create({
  body: { rowGap: spacings.md, paddingHorizontal: spacings.md, paddingBottom: spacings.md },
})

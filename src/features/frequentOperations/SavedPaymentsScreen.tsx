/*
 * Shows the saved payments of all kinds under the gradient header, as it passes no `paymentType`.
 */
import { useIntl } from 'react-intl'
import FrequentOperationsHeader from './FrequentOperationsHeader'
import DFrequentPaymentOperations from './FrequentPaymentOperations'

export default function SavedPaymentsScreen() {
  const title = useIntl().formatMessage({ id: 'frequentOperations.payments.title' })
  return <DFrequentPaymentOperations header={<FrequentOperationsHeader gradient title={title} />} />
}

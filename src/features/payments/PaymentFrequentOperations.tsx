import { useIntl } from 'react-intl'
import FrequentOperationsHeader from '@/features/frequentOperations/FrequentOperationsHeader'
import FrequentPaymentOperations from '@/features/frequentOperations/FrequentPaymentOperations'
import { useParams } from '@/navigation/hooks'

/** The saved payments of the kind whose first step asked for them: only to be used again. */
export default function DPaymentFrequentOperations() {
  const intl = useIntl()
  const { paymentType } = useParams<'PaymentsFrequent'>()
  const header = <FrequentOperationsHeader title={intl.formatMessage({ id: 'payments.frequent' })} />
  return <FrequentPaymentOperations paymentType={paymentType} header={header} disableDelete />
}

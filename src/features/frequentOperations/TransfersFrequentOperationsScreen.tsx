import { useIntl } from 'react-intl'
import FrequentOperationsHeader from './FrequentOperationsHeader'
import DFrequentTransferOperations from './FrequentTransferOperations'

/** The saved transfers as the transfer's first step offers them: only to be used again. */
export default function DTransfersFrequentOperations() {
  const intl = useIntl()
  return (
    <DFrequentTransferOperations
      header={<FrequentOperationsHeader title={intl.formatMessage({ id: 'transfers.frequentOperations.title' })} />}
      message={intl.formatMessage({ id: 'transfers.frequentOperations.message' })}
      disableDelete
    />
  )
}

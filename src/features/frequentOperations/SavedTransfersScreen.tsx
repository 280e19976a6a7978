/*
 * Shows the saved transfers under the gradient header, where those with the permission can also
 * delete.
 */
import { useIntl } from 'react-intl'
import FrequentOperationsHeader from './FrequentOperationsHeader'
import DFrequentTransferOperations from './FrequentTransferOperations'

export default function SavedTransfersScreen() {
  const title = useIntl().formatMessage({ id: 'frequentOperations.transfers.title' })
  return <DFrequentTransferOperations header={<FrequentOperationsHeader gradient title={title} />} />
}

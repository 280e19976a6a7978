import { useParams } from '@/navigation/hooks'
import ChecksStatus from '../ChecksStatus'
import { isLot } from '../checkNumbers'

export default function DChecksStatusCancelContainer() {
  const { checkNumber } = useParams<'ChecksStatusCancel'>()
  return <ChecksStatus messageId={`checks.cancel.${isLot(checkNumber) ? 'lot' : 'single'}.result`} />
}

/*
 * Heads a transfer's form with its place among three steps and a way back to the page before.
 */
import { useIntl } from 'react-intl'
import { useNavigation } from '@/navigation/hooks'
import { useBankName } from '@/reducers/useBankName'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import type { TransferType } from '@/utils/businessConstants'

export default function DTransfersProgressHeaderContainer({ type, step }: { type: TransferType; step: 1 | 2 | 3 }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  const bank = useBankName()
  // The id is built from `type`: 'national' reads `transfers.modal.national.title`, so a new type
  // needs a message of its own.
  const title = intl.formatMessage({ id: `transfers.modal.${type}.title` }, { bank })
  return <ProgressHeader title={title} step={step} maxSteps={3} onPressBack={goBack} />
}

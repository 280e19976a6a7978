import { useConfirm } from '@/features/orders/transaction/summary/useConfirm'
import { useParams } from '@/navigation/hooks'
import TransfersProgressHeader from '../TransfersProgressHeader'
import InternationalSummary from './InternationalSummary'

export default function InternationalSummaryScreen() {
  const onConfirm = useConfirm()
  const { debitAccount, creditAccount, body, expenses } = useParams<'TransfersInternationalSummary'>()
  return (
    <>
      <TransfersProgressHeader type="international" step={3} />
      <InternationalSummary {...{ debitAccount, creditAccount, body, expenses }} onSubmit={onConfirm} />
    </>
  )
}

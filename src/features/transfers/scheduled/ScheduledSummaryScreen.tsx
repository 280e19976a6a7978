import Summary from '@/features/orders/transaction/summary/Summary'
import { useConfirm } from '@/features/orders/transaction/summary/useConfirm'
import { useParams } from '@/navigation/hooks'
import Banner from '@/ui/base/Banner'
import BackHeader from '@/ui/screen/BackHeader'
import DTransfersScheduledDetails from './ScheduledDetails'

export default function DTransfersScheduledSummary() {
  const transfer = useParams<'TransfersScheduledSummary'>()
  const onConfirm = useConfirm()

  return (
    <>
      <BackHeader titleId="transfers.scheduled.delete.title" />
      <Summary
        DetailsComponent={
          <Banner transparent>
            <DTransfersScheduledDetails transfer={transfer} />
          </Banner>
        }
        onSubmit={onConfirm}
      />
    </>
  )
}

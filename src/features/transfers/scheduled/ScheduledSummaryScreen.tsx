/*
 * Shows the scheduled transfer carried by the route's params before it is cancelled. Its details
 * are handed as an element to the shared order summary, under a back header with the title for
 * deletion.
 */
import Summary from '@/features/orders/transaction/summary/Summary'
import { useParams } from '@/navigation/hooks'
import Banner from '@/ui/base/Banner'
import BackHeader from '@/ui/screen/BackHeader'
import DTransfersScheduledDetails from './ScheduledDetails'

export default function DTransfersScheduledSummary() {
  const transfer = useParams<'TransfersScheduledSummary'>()

  return (
    <>
      <BackHeader titleId="transfers.scheduled.delete.title" />
      <Summary
        DetailsComponent={
          <Banner transparent>
            <DTransfersScheduledDetails transfer={transfer} />
          </Banner>
        }
      />
    </>
  )
}

import { useParams } from '@/navigation/hooks'
import TextGroup from '@/ui/form/TextGroup'
import ChecksSummary from '../ChecksSummary'
import { isLot, renderLotRange } from '../checkNumbers'
import { DChecksCancelHeader } from '../OrderHeader'

export default function DChecksSummaryCancelContainer() {
  const { account, expenses, checkType, checkNumber, motive } = useParams<'ChecksSummaryCancel'>()

  return (
    <>
      <DChecksCancelHeader isLot={isLot(checkNumber)} />
      <ChecksSummary account={account} expenses={expenses}>
        <TextGroup labelId="checks.request.type" value={checkType} last />
        <TextGroup
          labelId={isLot(checkNumber) ? 'checks.cancel.number.lot' : 'checks.cancel.number'}
          value={renderLotRange(checkNumber)}
          last
        />
        <TextGroup labelId="checks.cancel.summary.motive" value={motive} last />
      </ChecksSummary>
    </>
  )
}

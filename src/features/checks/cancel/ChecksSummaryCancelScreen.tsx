import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { RecapRow } from '@/ui/form/Recap'
import ChecksSummary from '../ChecksSummary'
import { isLot, renderLotRange } from '../checkNumbers'
import { DChecksCancelHeader } from '../OrderHeader'

export default function DChecksSummaryCancelContainer() {
  const intl = useIntl()
  const { account, expenses, checkType, checkNumber, motive } = useParams<'ChecksSummaryCancel'>()

  return (
    <>
      <DChecksCancelHeader isLot={isLot(checkNumber)} />
      <ChecksSummary account={account} expenses={expenses}>
        <RecapRow label={intl.formatMessage({ id: 'checks.request.type' })} value={checkType || '-'} />
        <RecapRow
          label={intl.formatMessage({ id: isLot(checkNumber) ? 'checks.cancel.number.lot' : 'checks.cancel.number' })}
          value={renderLotRange(checkNumber)}
        />
        <RecapRow label={intl.formatMessage({ id: 'checks.cancel.summary.motive' })} value={motive} />
      </ChecksSummary>
    </>
  )
}

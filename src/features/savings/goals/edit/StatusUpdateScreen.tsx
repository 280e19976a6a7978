import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { updateSavingsStatus } from '../actions'
import SavingsSummary from '../SavingsSummary'

/** Suspends a goal's automatic transfers, or lets them go on. */
export default function DSavingsStatusUpdateSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { saving, status } = useParams<'SavingsStatusUpdateSummary'>()
  const { id, recurringFrequency: transferFrequency, recurringValue: transferAmount = 0, objectiveDate = '' } = saving

  return (
    <SavingsSummary
      title={intl.formatMessage({ id: status === 'suspended' ? 'savings.suspend' : 'savings.reactivate' })}
      steps={1}
      savingsName={saving.name}
      currency={saving.currency}
      amount={saving.total}
      currentAmount={saving.currentAmount}
      plan={transferFrequency && { transferFrequency, transferAmount, objectiveDate }}
      nextScheduledDate={saving.nextTransferDate}
      onSubmit={() => dispatch(updateSavingsStatus({ id, status }))}
    />
  )
}

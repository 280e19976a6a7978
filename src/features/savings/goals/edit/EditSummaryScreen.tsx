import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { updateSaving } from '../actions'
import { countSteps } from '../create/steps'
import SavingsSummary from '../SavingsSummary'
import { kindOf } from '../selectors'

export default function DSavingsEditSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { saving, name, savingsType, amount, plan } = useParams<'SavingsEditSummary'>()
  const keepsPlan = plan?.sendData === false
  const discardTransfers = kindOf(saving) === 'automatic' && !keepsPlan

  return (
    <SavingsSummary
      title={intl.formatMessage({ id: 'savings.edit' })}
      steps={countSteps(savingsType)}
      savingsName={name}
      currency={saving.currency}
      amount={amount}
      currentAmount={saving.currentAmount}
      plan={plan}
      nextScheduledDate={saving.nextTransferDate}
      onSubmit={() =>
        dispatch(updateSaving({ id: saving.id, name, amount, discardTransfers, plan: keepsPlan ? undefined : plan }))
      }
    />
  )
}

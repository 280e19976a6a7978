import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { updateSaving } from '../actions'
import { countSteps } from '../create/steps'
import { existingPlan } from '../plan/planChanges'
import { usePlanAsOfToday } from '../plan/usePlanAsOfToday'
import SavingsSummary from '../SavingsSummary'
import { kindOf } from '../selectors'

export default function DSavingsEditSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { saving, name, savingsType, amount, plan: planned } = useParams<'SavingsEditSummary'>()
  const target = { amount, saved: saving.currentAmount }
  const plan = usePlanAsOfToday(planned, target, existingPlan(saving, amount))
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
        dispatch(updateSaving({ id: saving.id, name, amount, discardTransfers, ...(!keepsPlan && plan) }))
      }
    />
  )
}

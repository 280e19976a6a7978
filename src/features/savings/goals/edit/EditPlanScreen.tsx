import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { countSteps } from '../create/steps'
import PlanStep from '../plan/PlanStep'
import { existingPlan } from '../plan/planChanges'

export default function EditPlanScreen() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const edit = useParams<'SavingsEditStepTwo'>()
  const { saving, name, amount } = edit

  return (
    <PlanStep
      title={intl.formatMessage({ id: 'savings.edit' })}
      maxSteps={countSteps('automatic')}
      savingsName={name}
      currency={saving.currency}
      amount={amount}
      currentAmount={saving.currentAmount}
      editData={existingPlan(saving, amount)}
      onSubmit={plan => navigate('SavingsEditSummary', { ...edit, plan })}
    />
  )
}

import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import GoalStep from '../create/GoalStep'
import { countSteps } from '../create/steps'

export default function EditGoalScreen() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const edit = useParams<'SavingsEditStepOne'>()
  const { currency, total, currentAmount } = edit.saving
  const next = edit.savingsType === 'automatic' ? 'SavingsEditStepTwo' : 'SavingsEditSummary'

  return (
    <GoalStep
      title={intl.formatMessage({ id: 'savings.edit' })}
      step={2}
      maxSteps={countSteps(edit.savingsType)}
      name={edit.name}
      {...{ currency, total, currentAmount }}
      onSubmit={amount => navigate(next, { ...edit, amount })}
    />
  )
}

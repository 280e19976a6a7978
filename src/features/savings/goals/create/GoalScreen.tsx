import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import GoalStep from './GoalStep'
import { stepsBefore } from './steps'

export default function DSavingsStepOneContainer() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { initialAmount, ...goal } = useParams<'SavingsStepOne'>()
  const afterAmounts = goal.savingsType === 'automatic' ? 'SavingsAutomaticStepThree' : 'SavingsSummary'

  return (
    <GoalStep
      title={intl.formatMessage({ id: 'savings.new.header' })}
      step={stepsBefore(goal.setupCompleted) + 2}
      maxSteps={goal.maxSteps}
      name={goal.savingsName}
      currency={goal.currency}
      onSubmit={amount => navigate(initialAmount ? 'SavingsStepTwo' : afterAmounts, { ...goal, amount })}
    />
  )
}

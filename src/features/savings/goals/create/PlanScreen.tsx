import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import PlanStep from '../plan/PlanStep'
import { useToSummary } from './useToSummary'

export default function DSavingsAutomaticStepThreeContainer() {
  const intl = useIntl()
  const toSummary = useToSummary()
  const goal = useParams<'SavingsAutomaticStepThree'>()

  return (
    <PlanStep
      {...goal}
      title={intl.formatMessage({ id: 'savings.new.header' })}
      onSubmit={plan => toSummary({ ...goal, plan })}
    />
  )
}

import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { createSaving } from '../actions'
import PlanStep from '../plan/PlanStep'

export default function DSavingsAutomaticStepThreeContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const goal = useParams<'SavingsAutomaticStepThree'>()

  return (
    <PlanStep
      {...goal}
      title={intl.formatMessage({ id: 'savings.new.header' })}
      onSubmit={plan =>
        goal.initialAmount ? dispatch(createSaving({ ...goal, plan })) : navigate('SavingsSummary', { ...goal, plan })
      }
    />
  )
}

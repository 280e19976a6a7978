import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { createSaving } from '../actions'
import SavingsSummary from '../SavingsSummary'

export default function DSavingsSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const goal = useParams<'SavingsSummary'>()
  const { savingsName, currency, amount, initialAmount, plan } = goal

  return (
    <SavingsSummary
      title={intl.formatMessage({ id: 'savings.new.header' })}
      steps={goal.maxSteps}
      {...{ savingsName, currency, amount, initialAmount, plan }}
      onSubmit={initialAmount ? undefined : () => dispatch(createSaving(goal))}
    />
  )
}

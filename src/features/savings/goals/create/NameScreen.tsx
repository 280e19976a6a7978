import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import NameStep, { type NameValues } from './NameStep'
import { countSteps, stepsBefore } from './steps'

export default function DSavingsStepZeroContainer() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const entry = useParams<'SavingsStepZero'>()
  const { setupCompleted } = entry
  usePreload('SavingsStepOne', 'SavingsStepTwo', 'SavingsAutomaticStepThree', 'SavingsSummary', 'SavingsStatus')
  const maxSteps = ({ savingsType, initialAmount }: NameValues) =>
    countSteps(savingsType, initialAmount, setupCompleted)

  return (
    <NameStep
      title={intl.formatMessage({ id: 'savings.new.header' })}
      step={stepsBefore(setupCompleted) + 1}
      maxSteps={maxSteps}
      setupCompleted={setupCompleted}
      onSubmit={values => navigate('SavingsStepOne', { ...entry, ...values, maxSteps: maxSteps(values) })}
    />
  )
}

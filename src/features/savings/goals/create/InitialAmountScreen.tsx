import { useIntl } from 'react-intl'
import { number, object } from 'yup'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import { validationMessages } from '@/utils/validationMessages'
import GoalRecap from '../GoalRecap'
import { stepsBefore } from './steps'
import { useToSummary } from './useToSummary'

export default function DSavingsStepTwoContainer() {
  const intl = useIntl()
  const toSummary = useToSummary()
  const { navigate } = useNavigation()
  const goal = useParams<'SavingsStepTwo'>()
  const isAutomatic = goal.savingsType === 'automatic'
  const min = useAppSelector(({ savings }) => (goal.setupCompleted ? 0 : (savings.informations.minAmount ?? 0)))

  const messages = validationMessages(intl)
  const enough = number()
    .typeError(messages.number())
    .min(min, messages.minEqualAmount({ values: { min } }))
    .required(messages.required())
  // A plan needs something left to save.
  const rule = isAutomatic ? enough.lessThan(goal.amount, messages.maxAmount({ values: { max: goal.amount } })) : enough

  function submit(initialAmount: number) {
    const params = { ...goal, initialAmount }
    return isAutomatic ? navigate('SavingsAutomaticStepThree', params) : toSummary(params)
  }

  return (
    <Step<{ initialAmount: number | string }>
      title={intl.formatMessage({ id: 'savings.new.header' })}
      step={stepsBefore(goal.setupCompleted) + 3}
      maxSteps={goal.maxSteps}
      initialValues={{ initialAmount: Math.ceil(min) }}
      validationSchema={object({ initialAmount: rule })}
      onSubmit={({ initialAmount }) => submit(Number(initialAmount))}
    >
      <GoalRecap {...goal} />
      <InputAmountField
        name="initialAmount"
        minimumFractionDigits={0}
        caption={intl.formatMessage({ id: 'savings.initialAmount.message' })}
        currency={goal.currency}
        submitOnDone
      />
    </Step>
  )
}

import { useIntl } from 'react-intl'
import { object } from 'yup'
import { amountRule } from '@/ui/form/amountRule'
import InputAmountField from '@/ui/form/InputAmountField'
import StepForm from '@/ui/form/StepForm'
import MeterRecap, { type Meter } from './MeterRecap'

type Props = { details: Meter; onSubmit: (values: { amount: number | string }) => unknown }

export default function DPaymentNetVendStepOne({ details, onSubmit }: Props) {
  const intl = useIntl()
  return (
    <StepForm
      initialValues={{ amount: 0 }}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={values => onSubmit(values)}
    >
      <MeterRecap meter={details} />
      <InputAmountField name="amount" submitOnDone />
    </StepForm>
  )
}

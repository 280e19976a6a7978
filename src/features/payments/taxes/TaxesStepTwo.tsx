import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import InputField from '@/ui/form/InputField'
import Optional from '@/ui/form/Optional'
import Step from '@/ui/form/Step'
import { emailRule } from '@/ui/form/textRules'
import TaxesFormHeader from './TaxesFormHeader'
import { taxTransfer } from './taxOrders'

const DESCRIPTION_LENGTH = 40

/** A tax transfer's description and e-mail. With their section closed, those of the first step go out. */
export default function DPaymentTaxesStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const payment = useParams<'TaxesPaymentsStepTwo'>()
  const { description = '', originEmail = '' } = payment

  return (
    <Step
      title={intl.formatMessage({ id: 'payments.taxes' })}
      step={2}
      maxSteps={3}
      initialValues={{ optional: description !== '', description, originEmail }}
      validationSchema={object({ originEmail: emailRule(intl) })}
      onSubmit={({ optional, ...typed }) =>
        dispatch(taxTransfer(optional ? { ...payment, ...typed } : payment, optional))
      }
    >
      <TaxesFormHeader {...payment} />
      <Optional name="optional" label={intl.formatMessage({ id: 'transfers.optional' })}>
        <InputField
          name="description"
          label={intl.formatMessage({ id: 'payments.taxes.description' })}
          note={intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length: DESCRIPTION_LENGTH })}
          maxLength={DESCRIPTION_LENGTH}
        />
        <InputField
          name="originEmail"
          label={intl.formatMessage({ id: 'transfers.originEmail' })}
          keyboardType="email-address"
        />
      </Optional>
    </Step>
  )
}
DPaymentTaxesStepTwo.displayName = 'Payment.Taxes.StepTwo'

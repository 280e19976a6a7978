import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import ScheduleField from '@/ui/dates/ScheduleField'
import { asOfToday, defaultSchedule } from '@/ui/dates/schedule'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import TaxesFormHeader from './TaxesFormHeader'
import { directTaxPayment } from './taxOrders'

/** The amount, and of a transfer its day. A direct payment goes out from here. */
export default function DPaymentTaxesStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const payment = useParams<'TaxesPaymentsStepOne'>()
  const { isTransfer, account } = payment

  return (
    <Step
      title={intl.formatMessage({ id: 'payments.taxes' })}
      step={1}
      maxSteps={isTransfer ? 3 : 2}
      initialValues={{ amount: payment.amount ?? 0, schedule: defaultSchedule() }}
      basedOn={account.currency}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={({ amount, schedule }) => {
        const dated = { ...payment, amount, transferDate: asOfToday(schedule).startDate }
        return isTransfer ? navigate('TaxesPaymentsStepTwo', dated) : dispatch(directTaxPayment(dated))
      }}
    >
      {/* A saved amount stands in the field, where it can be changed. */}
      <TaxesFormHeader {...payment} amount={undefined} />
      {isTransfer && (
        <Fields>
          <ScheduleField name="schedule" headerTitle={intl.formatMessage({ id: 'payments.form.schedule' })} />
        </Fields>
      )}
      <InputAmountField
        name="amount"
        submitOnDone
        caption={intl.formatMessage({ id: 'payments.form.input' })}
        currency={account.currency}
      />
    </Step>
  )
}
DPaymentTaxesStepOne.displayName = 'Payment.Taxes.StepOne'

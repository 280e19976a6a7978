/*
 * Asks for the date and amount of a Namibia transfer, the first of its two form steps. Both fields
 * may start from values passed in, and the result goes to onSubmit, with nothing sent or stored
 * here.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import CalendarField from '@/ui/dates/CalendarField'
import { todayAtEarliest } from '@/ui/dates/days'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import StepForm from '@/ui/form/StepForm'
import NamibiaFormHeader, { type NamibiaTransfer } from './NamibiaFormHeader'

/**
 * The amount is handed over as the form holds it, so the receiver must be ready for text as well
 * as a number.
 */
type Props = Pick<NamibiaTransfer, 'debitAccount' | 'destinationAccount' | 'amount' | 'transferDate'> & {
  onSubmit: (values: { amount: string | number; transferDate: string }) => unknown
}

export default function DTransfersExternalNamibiaStepOne(props: Props) {
  const { debitAccount, destinationAccount, amount = 0, transferDate = '', onSubmit } = props
  const intl = useIntl()

  // The date is adjusted on submission, since the day may change while the form is open, and it
  // follows the spread so that it replaces the chosen one. The schema has a rule for the amount
  // alone, so a date left empty gets as far as todayAtEarliest too.
  return (
    <StepForm
      initialValues={{ amount, transferDate }}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={values => onSubmit({ ...values, transferDate: todayAtEarliest(values.transferDate) })}
    >
      <NamibiaFormHeader {...{ debitAccount, destinationAccount }} />
      <Fields>
        <CalendarField
          name="transferDate"
          title={intl.formatMessage({ id: 'transfers.transferSchedule' }).toUpperCase()}
          confirmLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        />
      </Fields>
      <InputAmountField
        name="amount"
        caption={intl.formatMessage({ id: 'transfers.input' })}
        currency={debitAccount.currency}
        submitOnDone
      />
    </StepForm>
  )
}
DTransfersExternalNamibiaStepOne.displayName = 'Transfers.External.StepOne.Namibia'

/*
 * Asks for the amount of a transfer and, unless it goes abroad, for its schedule. A national one
 * may offer a switch for urgency as well. The fields find their values by name in the surrounding
 * form, which checks the amount and hands all the values to `onSubmit`. An international transfer
 * therefore still submits the default schedule and the urgency it began with, though it shows
 * neither field.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { TransferPeriod } from '@/api/records/transfers'
import ScheduleField from '@/ui/dates/ScheduleField'
import { defaultSchedule, type Schedule } from '@/ui/dates/schedule'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import StepForm from '@/ui/form/StepForm'
import SwitchField from '@/ui/form/SwitchField'
import type { StepOneParams } from './params'
import TransfersFormHeader from './TransfersFormHeader'

/**
 * The keys must equal the `name` of each field and the keys of `initialValues`. The amount stays
 * text.
 */
export type StepOneValues = { amount: string; isUrgent: boolean; schedule: Schedule }

/**
 * Picked from the route's params, so the screen can spread its own params into the form.
 */
type Props = Pick<StepOneParams, 'type' | 'debitAccount' | 'creditAccount' | 'amount' | 'isUrgent'> & {
  /**
   * Undefined until they have loaded, and the form has to work without them.
   */
  periods?: readonly TransferPeriod[]
  /** Only a national transfer can be urgent. */
  isUrgentVisible?: boolean
  /**
   * Drops the currency beside the amount, not the field itself.
   */
  hideInputCurrency?: boolean
  /**
   * `unknown` admits a plain handler as well as an asynchronous one.
   */
  onSubmit: (values: StepOneValues) => unknown
}

/** How much, and when. */
export default function DTransfersStepOne(props: Props) {
  // The defaults stand in when the route brings no amount or urgency, so the form begins at '0'
  // and not urgent.
  const { type, debitAccount, creditAccount, periods, amount = '0', isUrgent = false, onSubmit } = props
  // The default of true shows no switch by itself, because the type must be national too.
  const { isUrgentVisible = true, hideInputCurrency } = props
  const intl = useIntl()

  return (
    <StepForm
      initialValues={{ amount, isUrgent, schedule: defaultSchedule() }}
      basedOn={debitAccount.number}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={onSubmit}
    >
      <TransfersFormHeader debitAccount={debitAccount} creditAccount={creditAccount} />
      {type !== 'international' && (
        <Fields>
          <ScheduleField
            name="schedule"
            headerTitle={intl.formatMessage({ id: 'transfers.transferSchedule' })}
            periods={periods}
          />
          {type === 'national' && isUrgentVisible && (
            <SwitchField name="isUrgent" label={intl.formatMessage({ id: 'transfers.urgent' }).toUpperCase()} />
          )}
        </Fields>
      )}
      <InputAmountField
        name="amount"
        caption={intl.formatMessage({ id: 'transfers.input' })}
        currency={hideInputCurrency ? undefined : debitAccount.currency}
        submitOnDone
      />
    </StepForm>
  )
}
DTransfersStepOne.displayName = 'Transfers.Internal.StepOne'

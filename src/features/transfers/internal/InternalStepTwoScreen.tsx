/*
 * Runs the second step of an internal transfer, where the optional texts are entered and the
 * transfer is sent. Accounts, amount and schedule come from the route's params. On submission they
 * are joined with the texts into the request body, and sendTransfer gets that body along with the
 * summary route to show.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { InternalTransferBody } from '@/api/records/transfers'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { asOfToday } from '@/ui/dates/schedule'
import Optional from '@/ui/form/Optional'
import StepForm from '@/ui/form/StepForm'
import { emailRule } from '@/ui/form/textRules'
import { OptionalFields, optionalNames, textsOf } from '../fields'
import { sendTransfer } from '../sendTransfer'
import TransfersFormHeader from '../TransfersFormHeader'
import TransfersProgressHeader from '../TransfersProgressHeader'

/** A transfer to an own account has no fields for them: what they held would leave unseen. */
const noEmails = { originEmail: '', destinationEmail: '' }

export default function DTransfersInternalStepTwoContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const params = useParams<'TransfersInternalStepTwo'>()
  const { debitAccount, creditAccount, destinationAccount, amount, isOwnAccount, optional, beneficiary } = params
  // For an own account this leaves originDescription and destinationDescription.
  const textNames = optionalNames('internal').filter(name => !isOwnAccount || !(name in noEmails))

  // Texts that came with the params win over the beneficiary's email. An empty string counts as
  // present, so an email that was cleared is not filled in again.
  const initialValues = {
    optional: params.hasOptional,
    ...textsOf(textNames, optional, { destinationEmail: beneficiary?.email }),
  }

  function send(values: typeof initialValues) {
    // Worked out anew on sending, since the day may have changed while the form stood open.
    const schedule = asOfToday(params.schedule)
    const { startDate, endDate, periodId } = schedule
    // With the switch off, no texts are sent at all. With it on, both emails start out blank and
    // the form's texts overwrite them, so a transfer to an own account still sends the two as
    // empty strings. An end date is what makes the transfer recurring: without one, isRecurring is
    // false and the period fields are left out.
    const body: InternalTransferBody = {
      ...(values.optional && { optional: true, ...noEmails, ...textsOf(textNames, values) }),
      amount: Number(amount),
      currency: debitAccount.currency,
      destinationAccount,
      transferDate: startDate,
      isRecurring: Boolean(endDate),
      ...(endDate && { startDate, endDate, recurringFrequency: periodId }),
    }
    // The summary gets the same schedule that went into the body, and the names of just those
    // texts that were sent.
    const shown = { ...params, schedule, body, textNames: values.optional ? textNames : [] }
    return dispatch(sendTransfer(params, body, { routeName: 'TransfersInternalSummary', params: shown }))
  }

  return (
    <>
      <TransfersProgressHeader type="internal" step={2} />
      <StepForm
        initialValues={initialValues}
        validationSchema={object(
          isOwnAccount ? {} : { originEmail: emailRule(intl), destinationEmail: emailRule(intl) },
        )}
        onSubmit={send}
      >
        <TransfersFormHeader {...{ debitAccount, creditAccount, amount }} schedule={asOfToday(params.schedule)} />
        <Optional name="optional" label={intl.formatMessage({ id: 'transfers.optional' })}>
          <OptionalFields type="internal" names={textNames} />
        </Optional>
      </StepForm>
    </>
  )
}

import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { InternalTransferBody } from '@/api/records/transfers'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { asOfToday } from '@/ui/dates/schedule'
import Optional from '@/ui/form/Optional'
import StepForm from '@/ui/form/StepForm'
import { emailRule } from '@/ui/form/textRules'
import { DescriptionField, TransferField } from '../fields'
import { sendTransfer } from '../sendTransfer'
import TransfersFormHeader from '../TransfersFormHeader'
import TransfersProgressHeader from '../TransfersProgressHeader'

const noEmails = { originEmail: '', destinationEmail: '' }

export default function DTransfersInternalStepTwoContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const params = useParams<'TransfersInternalStepTwo'>()
  const { debitAccount, creditAccount, destinationAccount, amount, isOwnAccount, optional, beneficiary } = params

  // A transfer to an own account has no fields for these: what they held would leave unseen.
  const { originEmail = '', destinationEmail = beneficiary?.email ?? '' } = isOwnAccount ? noEmails : optional

  const initialValues = {
    optional: params.hasOptional,
    originEmail,
    destinationEmail,
    originDescription: optional.originDescription ?? '',
    destinationDescription: optional.destinationDescription ?? '',
  }

  function send(values: typeof initialValues) {
    const schedule = asOfToday(params.schedule)
    const { startDate, endDate, periodId } = schedule
    const body: InternalTransferBody = {
      ...(values.optional && values),
      amount: Number(amount),
      currency: debitAccount.currency,
      destinationAccount,
      transferDate: startDate,
      isRecurring: Boolean(endDate),
      ...(endDate && { startDate, endDate, recurringFrequency: periodId }),
    }
    const summary = { routeName: 'TransfersInternalSummary', params: { ...params, schedule, body } } as const
    return dispatch(sendTransfer(params, body, summary))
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
          <DescriptionField name="originDescription" />
          <DescriptionField name="destinationDescription" />
          {!isOwnAccount && <TransferField name="originEmail" />}
          {!isOwnAccount && <TransferField name="destinationEmail" />}
        </Optional>
      </StepForm>
    </>
  )
}

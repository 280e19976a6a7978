import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { NationalTransferBody } from '@/api/records/transfers'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { asOfToday } from '@/ui/dates/schedule'
import Fields from '@/ui/form/Fields'
import Optional from '@/ui/form/Optional'
import StepForm from '@/ui/form/StepForm'
import { emailRule, requiredRule } from '@/ui/form/textRules'
import { OptionalFields, optionalNames, TransferField, textsOf } from '../fields'
import { sendTransfer } from '../sendTransfer'
import TransfersFormHeader from '../TransfersFormHeader'
import TransfersProgressHeader from '../TransfersProgressHeader'
import { Purpose, purposeOf } from './Purpose'

export default function DTransfersExternalStepTwoContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const params = useParams<'TransfersExternalStepTwo'>()
  const { debitAccount, creditAccount, destinationAccount, amount, optional, beneficiary, nationalFields } = params
  const isUrgent = params.isUrgent || params.userSetUrgent
  const needsPurpose = !isUrgent && Boolean(nationalFields.fields?.some(({ id }) => id === 'showCategory'))
  const categories = (needsPurpose && nationalFields.categories) || []

  const textNames = optionalNames('national').filter(name => isUrgent || name !== 'paymentDetails')

  const initialValues = {
    optional: params.hasOptional,
    ...textsOf(optionalNames('national'), optional, { destinationEmail: beneficiary?.email }),
    beneficiaryName: params.beneficiaryName ?? beneficiary?.name ?? '',
    beneficiaryAddress: params.beneficiaryAddress ?? '',
    ...params.purpose,
  }

  const schema = object({
    originEmail: emailRule(intl),
    destinationEmail: emailRule(intl),
    beneficiaryName: requiredRule(intl),
    beneficiaryAddress: requiredRule(intl),
  })

  function send(values: typeof initialValues) {
    const { optional, beneficiaryName, beneficiaryAddress } = values
    const { category, motive } = purposeOf(categories, values)
    const schedule = asOfToday(params.schedule)
    const body: NationalTransferBody = {
      // What a hidden field still holds would leave unseen.
      ...(optional && { optional, ...textsOf(textNames, values), ...(!isUrgent && { paymentDetails: '' }) }),
      isUrgent,
      beneficiaryName,
      beneficiaryAddress,
      ...(needsPurpose && { category: category?.id, motive: motive?.id }),
      currency: debitAccount.currency,
      destinationAccount,
      amount: Number(amount),
      transferDate: schedule.startDate,
      ...(schedule.endDate && { dueDate: schedule.endDate, transferFrequency: schedule.periodId }),
    }
    const purpose = { category: category?.description, motive: motive?.description }
    const shown = { ...params, schedule, body, textNames: optional ? textNames : [], ...purpose }
    return dispatch(sendTransfer(params, body, { routeName: 'TransfersExternalSummary', params: shown }))
  }

  return (
    <>
      <TransfersProgressHeader type="national" step={2} />
      <StepForm
        initialValues={initialValues}
        validationSchema={schema}
        submitTestID="continue"
        disableSubmit={values => needsPurpose && !purposeOf(categories, values).motive}
        onSubmit={send}
      >
        <TransfersFormHeader
          {...{ debitAccount, creditAccount, amount }}
          schedule={asOfToday(params.schedule)}
          urgent={params.userSetUrgent}
        />
        <Optional name="optional" label={intl.formatMessage({ id: 'transfers.optional' })}>
          <OptionalFields type="national" names={textNames} />
        </Optional>
        <Fields>
          <TransferField name="beneficiaryName" />
          <TransferField name="beneficiaryAddress" />
        </Fields>
        {needsPurpose && <Purpose categories={categories} />}
      </StepForm>
    </>
  )
}

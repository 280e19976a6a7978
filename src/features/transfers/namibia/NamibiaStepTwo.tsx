/*
 * Collects the rest of a Namibia transfer: bank, counter, account type, name, description and an
 * optional email. The texts live in the form and reach onSubmit together, while the account type
 * is kept in local state and reported at once through its own callback. A saved beneficiary fills
 * in what it knows, and those fields are locked.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Optional from '@/ui/form/Optional'
import StepForm from '@/ui/form/StepForm'
import { emailRule, requiredRule } from '@/ui/form/textRules'
import { TransferField } from '../fields'
import NamibiaFormHeader, { type NamibiaTransfer } from './NamibiaFormHeader'

/**
 * The account type is not among these, so onSubmit does not deliver it.
 */
type Values = {
  hasOptional: boolean
  bankName: string
  bankCounter: string
  beneficiaryName: string
  destinationEmail: string
  description: string
}

type AccountTypeOption = { type: string; label: string }

type Props = Pick<NamibiaTransfer, 'debitAccount' | 'destinationAccount' | 'accountType'> &
  Partial<Values> & {
    beneficiary?: SavedBeneficiary
    accountTypes: readonly AccountTypeOption[]
    selectedAccountTypeIndex?: number
    /**
     * Called on a change, not for the option selected at the start. The parent therefore has to
     * begin with that same option itself.
     */
    onAccountTypeChange: (option: AccountTypeOption) => void
    onSubmit: (values: Values) => unknown
  }

export default function DTransfersExternalNamibiaStepTwo(props: Props) {
  const { debitAccount, destinationAccount, accountType, beneficiary } = props
  const intl = useIntl()
  // The prop counts on the first render alone; later changes to it do not move the selection.
  const [selectedIndex, select] = useState(props.selectedAccountTypeIndex ?? 0)
  const required = requiredRule(intl)

  // Values passed in come first, then the beneficiary's, then an empty string. An empty string
  // passed in is kept: an email that was cleared does not return from the beneficiary.
  const initialValues: Values = {
    hasOptional: props.hasOptional ?? false,
    bankName: props.bankName ?? beneficiary?.bank ?? '',
    bankCounter: props.bankCounter ?? beneficiary?.branch ?? '',
    beneficiaryName: props.beneficiaryName ?? beneficiary?.name ?? '',
    destinationEmail: props.destinationEmail ?? beneficiary?.email ?? '',
    description: props.description ?? '',
  }

  const schema = object({
    bankName: required,
    bankCounter: required,
    beneficiaryName: required,
    destinationEmail: emailRule(intl),
    description: required,
  })

  // The state moves the pill, and the callback lets the parent update accountType, which the
  // header shows.
  function chooseAccountType(option: AccountTypeOption, index: number) {
    select(index)
    props.onAccountTypeChange(option)
  }

  // A text field is locked when the beneficiary supplies its value: one saved with a bank but no
  // branch leaves the counter open for typing. The account type is locked for any beneficiary. The
  // bank's name takes the focus just when it can be edited. Labels given here replace the shared
  // ones, because TransferField spreads its props last.
  return (
    <StepForm initialValues={initialValues} validationSchema={schema} onSubmit={values => props.onSubmit(values)}>
      <NamibiaFormHeader {...{ debitAccount, destinationAccount, accountType }} />
      <Optional name="hasOptional" label={intl.formatMessage({ id: 'transfers.optional' })}>
        <TransferField name="destinationEmail" maxLength={80} />
      </Optional>
      <Fields>
        <TransferField
          name="bankName"
          label={intl.formatMessage({ id: 'transfers.external.bankName' })}
          disabled={Boolean(beneficiary?.bank)}
          autoFocus={!beneficiary?.bank}
        />
        <TransferField name="bankCounter" disabled={Boolean(beneficiary?.branch)} />
        <FormGroup label={intl.formatMessage({ id: 'account.type' })} last>
          <PillChoice
            name="accountType"
            options={props.accountTypes}
            selectedIndex={selectedIndex}
            disabled={Boolean(beneficiary)}
            onChange={chooseAccountType}
          />
        </FormGroup>
        <TransferField
          name="beneficiaryName"
          maxLength={35}
          disabled={Boolean(beneficiary && initialValues.beneficiaryName)}
        />
        <TransferField
          name="description"
          label={intl.formatMessage({ id: 'transfers.external.reference' })}
          maxLength={40}
        />
      </Fields>
    </StepForm>
  )
}
DTransfersExternalNamibiaStepTwo.displayName = 'Transfers.External.StepTwo.Namibia'

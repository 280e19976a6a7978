import type { FormikHelpers } from 'formik'
import { type ComponentProps, useState } from 'react'
import { useIntl } from 'react-intl'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import PillChoice from '@/ui/buttons/PillChoice'
import AccountBanner from '@/ui/form/AccountBanner'
import Fields from '@/ui/form/Fields'
import StepForm from '@/ui/form/StepForm'
import type { TransferType } from '@/utils/businessConstants'
import {
  DestinationField,
  DestinationHeading,
  destinationSchema,
  SourceButton,
  TransfersBeneficiaryCard,
} from '../start/destinationFields'

type Props = {
  account: ComponentProps<typeof AccountBanner>['account']
  creditAccount?: string
  beneficiary?: SavedBeneficiary
  transferType?: TransferType
  disableCreditAccountSelection?: boolean
  lockFieldOpen?: boolean
  isSubmitting?: boolean
  onDebitAccountPress: () => void
  onCreditAccountPress: ComponentProps<typeof DestinationField>['onPress']
  onCreditAccountChange: (text: string) => void
  onBookmarkPress: () => void
  onSearchPress: () => void
  beneficiaryCancelationPress: () => void
  onSubmit: (choice: { transferType: 'internal' | 'national' }, form: FormikHelpers<{ account: string }>) => unknown
}

/** The customer's own choice, until a new beneficiary or a new type of transfer decides it. */
function useIsOtherBank({ beneficiary, transferType }: Props) {
  const [isOther, setOther] = useState(Boolean(beneficiary?.bank))
  const [seen, setSeen] = useState({ beneficiary, transferType })
  if (seen.beneficiary !== beneficiary || seen.transferType !== transferType) {
    setSeen({ beneficiary, transferType })
    setOther(seen.transferType === transferType ? Boolean(beneficiary?.bank) : transferType !== 'internal')
  }
  return [isOther, setOther] as const
}

/** The first step where the customer, and not the bank, says whether the money leaves the bank. */
export default function DTransfersStepZeroNamibia(props: Props) {
  const { creditAccount = '', beneficiary, onCreditAccountChange } = props
  const intl = useIntl()
  const [isOtherBank, setOtherBank] = useIsOtherBank(props)
  const banks = [
    { label: intl.formatMessage({ id: 'app.bank' }, { name: intl.formatMessage({ id: 'bank.name' }) }) },
    { label: intl.formatMessage({ id: 'transfers.external.picker' }) },
  ]

  function chooseBank(_: unknown, bankOption: number) {
    setOtherBank(bankOption === 1)
    onCreditAccountChange('')
  }

  return (
    <StepForm
      initialValues={{ account: '' }}
      validationSchema={destinationSchema(intl, beneficiary && [creditAccount])}
      disableSubmit={props.isSubmitting}
      onSubmit={(_, form) => props.onSubmit({ transferType: isOtherBank ? 'national' : 'internal' }, form)}
    >
      <AccountBanner account={props.account} onPress={props.onDebitAccountPress} last />
      <Fields>
        <DestinationHeading>
          <SourceButton testID="openSavedTransfers" name="bookmark" onPress={props.onBookmarkPress} />
          <SourceButton testID="search" name="person" onPress={props.onSearchPress} />
        </DestinationHeading>
        <PillChoice
          options={banks}
          selectedIndex={isOtherBank ? 1 : 0}
          disabled={Boolean(beneficiary)}
          onChange={chooseBank}
        />
        {beneficiary && (
          <TransfersBeneficiaryCard beneficiary={beneficiary} onBeneficiaryCancel={props.beneficiaryCancelationPress} />
        )}
        <DestinationField
          value={creditAccount}
          maxLength={isOtherBank ? 16 : 14}
          keyboardType={isOtherBank ? 'default' : 'numeric'}
          disabled={Boolean(beneficiary)}
          disableInline={props.disableCreditAccountSelection || isOtherBank}
          lockFieldOpen={props.lockFieldOpen}
          onPress={props.onCreditAccountPress}
          onChangeText={onCreditAccountChange}
        />
      </Fields>
    </StepForm>
  )
}
DTransfersStepZeroNamibia.displayName = 'Transfers.Step.ZeroNamibia'

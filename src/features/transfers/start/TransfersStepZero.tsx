/*
 * Collects the account to pay from and the destination, then asks the bank what type of transfer
 * that makes and opens the matching wizard. Both ends are held by useTransferEnds, outside the
 * form, and a destination can be typed, picked from the customer's accounts or taken from a
 * beneficiary. On submit the number is identified, the answer is judged against the payer and the
 * rights, and either a refusal is put on the account field or the wizard is opened with the
 * gathered values.
 */
import type { FormikHelpers } from 'formik'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard } from 'react-native'
import type { ApiError, Failure } from '@/api/apiError'
import { Permissions } from '@/api/Permissions'
import type { TransferTypeInfo } from '@/api/records/transfers'
import { PermissionGate, usePermissions } from '@/features/access/session/PermissionGate'
import AccountPicker from '@/features/accounts/AccountPicker'
import AccountSelectionModal from '@/features/accounts/AccountSelectionModal'
import { refusalText } from '@/i18n/errorMessages'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import StepForm from '@/ui/form/StepForm'
import { identifyTransferType } from '../actions'
import { savedValuesOf, toBeneficiary } from './destination'
import {
  DestinationField,
  DestinationHeading,
  destinationSchema,
  SourceButton,
  TransfersBeneficiaryCard,
} from './destinationFields'
import { getAvailableCreditAccounts, judgeDestination } from './rules'
import { useTransferEnds } from './useTransferEnds'

/**
 * Keyed by the type in the verdict of judgeDestination, so a new type needs a route here too.
 */
const wizards = {
  internal: 'TransfersInternal',
  national: 'TransfersExternal',
  international: 'TransfersInternational',
} as const

/**
 * Any one of these is enough to show the bookmark button, as its gate is set to oneOf.
 */
const savedTransfersPermissions = [
  Permissions.FrequentInternalTransfers,
  Permissions.FrequentNationalTransfers,
  Permissions.FrequentInternationalTransfers,
]

/** From where, and to whom. The bank then says which type of transfer that is. */
export default function DTransfersStepZero() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const permissions = usePermissions()
  const messages = useAppSelector(state => state.locales.messages)
  const officialCurrency = useAppSelector(state => state.bank.currency)
  const { accounts, debitAccount, setDebitAccount, destination, setDestination } = useTransferEnds()
  const [isCreditModalVisible, setCreditModalVisible] = useState(false)
  // Has to come after the hooks above, because React needs the same hooks in the same order on
  // each render.
  if (!debitAccount) return null

  const payer = { debitAccount, officialCurrency }
  const creditAccounts = getAvailableCreditAccounts(accounts, payer)
  const { number, beneficiary, saved, reusing = false } = destination
  // Numbers accepted without the alphanumeric test. With own accounts A1 and A2 and a beneficiary
  // at B9 the list is A1, A2, B9; the same B9 typed by hand is left out, because typing drops
  // beneficiary and saved.
  const named = [...accounts.map(account => account.number), ...(beneficiary || saved ? [number] : [])]

  function goOn(_: unknown, { setStatus }: FormikHelpers<{ account: string }>) {
    // The status key is the name of the form's field, which is where the text belongs.
    const refuse = (error: ApiError) => setStatus({ account: refusalText(error, messages) })

    function openWizard({ value: info }: { value: Partial<TransferTypeInfo> }) {
      const { destinationAccount, isOwnAccount } = info
      // The answer is only partly guaranteed by its type; without a transfer type or an account
      // there is nothing to judge, so it is refused with an error that has no details.
      if (!info.type || !destinationAccount) return refuse({})
      const verdict = judgeDestination(info, payer, permissions)
      if ('refusal' in verdict) return setStatus({ account: intl.formatMessage({ id: verdict.refusal }) })

      // The wizard follows the type in the verdict, not the one in the bank's answer.
      const { type } = verdict
      // Clears an earlier refusal, so it is not there when the customer comes back to this step.
      setStatus({})
      // creditAccount keeps the number as the customer gave it, while destinationAccount is the
      // one the bank answered with.
      navigate(wizards[type], {
        ...savedValuesOf(destination, type),
        ...{ type, debitAccount: payer.debitAccount, creditAccount: { number }, destinationAccount },
        ...{ isOwnAccount, beneficiary, reusing },
      })
    }
    // Both handlers go into one then, so the second sees only a failed request and an error thrown
    // by openWizard is not passed off as a refusal.
    return dispatch(identifyTransferType(number)).then(openWizard, ({ error }: Failure) => refuse(error))
  }

  function showCreditAccounts() {
    Keyboard.dismiss()
    setCreditModalVisible(true)
  }

  const showBeneficiaries = () =>
    navigate('TransfersBeneficiaries', {
      // The update function works on the destination held when the choice is made, not on the one
      // from the render that opened the list.
      onAccountSelection: chosen => setDestination(held => toBeneficiary(held, chosen)),
    })

  // Each way of choosing replaces the whole destination. Typing or picking an own account keeps
  // only the number, so beneficiary, saved values and reusing are gone; clearing the beneficiary
  // card keeps the saved values, such as the amount. Changing the debit account also clears the
  // status, since a refusal was judged for the former payer.
  return (
    <StepForm
      initialValues={{ account: '' }}
      operation={[number, saved]}
      validationSchema={destinationSchema(intl, named)}
      onSubmit={goOn}
    >
      {({ setStatus }) => (
        <>
          <AccountPicker
            accounts={accounts}
            account={debitAccount}
            onChange={account => {
              setDebitAccount(account)
              setStatus({})
            }}
          />
          <Fields>
            <DestinationHeading>
              <PermissionGate.Toggle oneOf permissions={savedTransfersPermissions}>
                <SourceButton
                  testID="openSavedTransfers"
                  name="bookmark"
                  onPress={() => navigate('TransfersFrequentOperations')}
                />
              </PermissionGate.Toggle>
              <PermissionGate.Toggle permissions={[Permissions.GetBeneficiaryList]}>
                <SourceButton testID="beneficiaries" name="person" onPress={showBeneficiaries} />
              </PermissionGate.Toggle>
            </DestinationHeading>
            {beneficiary && (
              <TransfersBeneficiaryCard
                beneficiary={beneficiary}
                onBeneficiaryCancel={() => setDestination({ number: '', saved })}
              />
            )}
            <DestinationField
              value={number}
              disabled={Boolean(beneficiary)}
              disableInline={creditAccounts.length === 0}
              lockFieldOpen={isCreditModalVisible}
              onPress={showCreditAccounts}
              onChangeText={text => setDestination({ number: text })}
            />
          </Fields>
          <AccountSelectionModal
            headerTitle={intl.formatMessage({ id: 'transfers.modal.creditAccount.header.title' })}
            accountIds={creditAccounts}
            showAccountType
            isModalVisible={isCreditModalVisible}
            onModalClose={() => setCreditModalVisible(false)}
            onAccountSelection={account => setDestination({ number: account.number })}
          />
        </>
      )}
    </StepForm>
  )
}
DTransfersStepZero.displayName = 'Transfers.Step.Zero'

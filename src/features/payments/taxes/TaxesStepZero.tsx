import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { object, string } from 'yup'
import { getUsersDetails } from '@/features/access/profiles/actions'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useOpeningAccount } from '@/features/accounts/useOpeningAccount'
import { getRUPEAccounts } from '@/features/transfers/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import StepForm from '@/ui/form/StepForm'
import Switch from '@/ui/form/Switch'
import ListFailure from '@/ui/lists/ListFailure'
import { isSameAccount } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import FirstStep from '../FirstStep'
import SavedPaymentsButton from '../SavedPaymentsButton'
import { useWayBackToTabs } from '../useWayBackToTabs'
import { choiceOf, destinationOf, onOtherRoad, type TaxChoice, toStateAccount } from './taxChoice'

/** From which account, under which reference, and whether directly or by a transfer to one of the state's accounts. */
export default function DTaxesPaymentsStepZero() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const resetNavigation = useWayBackToTabs('TaxesPayments')
  usePreload('TaxesPaymentsStepOne', 'TaxesPaymentsStepTwo', 'TaxesPaymentsSummary', 'TaxesPaymentsStatus')

  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const numbered = (wanted?: string) => accounts.find(({ number }) => isSameAccount(number, wanted))

  const { frequentOperation } = useParams<'TaxesPaymentsStepZero'>()
  const [choice, setChoice] = useState(() => choiceOf(frequentOperation))
  const [taken, setTaken] = useState(frequentOperation)
  if (frequentOperation !== taken) {
    setTaken(frequentOperation)
    const saved = choiceOf(frequentOperation)
    // One whose account is gone leaves the chosen one.
    const isGone = accounts.length > 0 && !numbered(saved.accountNumber)
    setChoice({ ...saved, ...(isGone && { accountNumber: choice.accountNumber }) })
  }
  const change = (changes: Partial<TaxChoice>) => setChoice(now => ({ ...now, ...changes }))
  const { isTransfer, reference, taxIdNumber } = choice

  const originEmail = useAppSelector(state => state.profiles.details.email || undefined)
  const openingNumber = useOpeningAccount()
  const account = numbered(choice.accountNumber) ?? numbered(openingNumber) ?? accounts[0]
  const { load, empty } = useAccountsLoad(account, () =>
    Promise.all([dispatch(getAccounts('current')), dispatch(getRUPEAccounts()), dispatch(getUsersDetails())]),
  )

  const stateAccounts = useAppSelector(state => state.transfers.taxes.stateAccounts)
  const destination = isTransfer ? destinationOf(choice, stateAccounts) : undefined
  const listed = stateAccounts.find(each => each === destination)

  const messages = validationMessages(intl)
  const schema = object({ reference: string().matches(/^\d+$/, messages.number()).required(messages.required()) })

  function submit() {
    if (!account) return
    const { amount, description, reusing } = choice
    navigate('TaxesPaymentsStepOne', {
      ...{ isTransfer, account, reference, taxIdNumber, amount, description, originEmail, reusing, resetNavigation },
      destinationAccount: destination?.account ?? '',
      beneficiaryName: destination?.name ?? '',
    })
  }

  return (
    <FirstStep kind="taxes" load={load} empty={empty}>
      <StepForm
        initialValues={{ reference: '', taxIdNumber: '' }}
        operation={[frequentOperation, isTransfer, reference, taxIdNumber, destination?.account, destination?.name]}
        validationSchema={schema}
        onSubmit={submit}
        submitTestID="continue"
        disableSubmit={!account || (isTransfer && !destination)}
      >
        <AccountPicker
          accounts={accounts}
          account={account}
          onChange={({ number }) => change({ accountNumber: number })}
        />
        <Fields>
          <View style={styles.road}>
            <Switch
              testID="isTransfer"
              label={intl.formatMessage({ id: 'payments.taxes.byTransfer' }).toUpperCase()}
              active={isTransfer}
              onChange={() => setChoice(onOtherRoad)}
              style={styles.switch}
            />
            <SavedPaymentsButton paymentType="taxes" style={styles.bookmark} />
          </View>
          <InputField
            name="reference"
            label={intl.formatMessage({ id: 'payments.taxes.reference' })}
            keyboardType="numeric"
            maxLength={20}
            value={reference}
            onValueChange={text => change({ reference: text })}
          />
          {isTransfer && (stateAccounts.length > 1 || !listed) && (
            <LabelledPicker
              testID="account"
              linkTestID="pickStateAccount"
              label={intl.formatMessage({ id: 'payment.taxes.entity' })}
              data={stateAccounts.map(each => ({
                label: each.name ? `${each.id} - ${each.name}` : `${each.id}`,
                value: each,
              }))}
              value={listed}
              onValueChange={chosen => setChoice(now => toStateAccount(now, chosen))}
              style={styles.stateAccount}
            />
          )}
          {isTransfer && (
            <InputField
              name="taxIdNumber"
              label={intl.formatMessage({ id: 'payments.taxes.taxIdNumber' })}
              keyboardType="numeric"
              maxLength={15}
              value={taxIdNumber}
              onValueChange={text => change({ taxIdNumber: text })}
            />
          )}
        </Fields>
        {load.status === 'failed' && (isTransfer || account?.balance === undefined) && <ListFailure load={load} />}
      </StepForm>
    </FirstStep>
  )
}

const styles = StyleSheet.create({
  road: { flexDirection: 'row', alignItems: 'center' },
  switch: { flex: 1 },
  bookmark: { marginRight: -spacings.sm },
  stateAccount: { marginTop: spacings.xs },
})

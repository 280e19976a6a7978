import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard } from 'react-native'
import { object } from 'yup'
import AccountSelectionModal from '@/features/accounts/AccountSelectionModal'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import { getAccountsOfType } from '@/features/accounts/selectors'
import type { DebitAccount } from '@/features/accounts/types'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import CalendarField from '@/ui/dates/CalendarField'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import InputField from '@/ui/form/InputField'
import Optional from '@/ui/form/Optional'
import { Recap, RecapRow } from '@/ui/form/Recap'
import Step from '@/ui/form/Step'
import { accountAmong, formatAmount } from '@/utils/formatters'
import { daysRule, fixedDays } from './offer'
import { STEPS } from './steps'

/** `interestAccount` is empty for the debit account, which may still change, until the customer has chosen one. */
type Values = { days: string; initialDate: string; optional: boolean; interestAccount: string }

export default function DRequestSavingsStepOne() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { amount, account, component, productId } = useParams<'RequestSavingStepOne'>()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const fixed = fixedDays(component)
  const startDate = intl.formatMessage({ id: 'requestSavings.form.date' })
  usePreload('RequestSavingStepTwo')

  const interestAccountOf = ({ optional, interestAccount }: Values) =>
    (optional && accounts.find(({ number }) => number === interestAccount)) || account

  function submit(values: Values) {
    navigate('RequestSavingStepTwo', {
      amount,
      account,
      productId,
      component,
      days: fixed ?? values.days,
      initialDate: values.initialDate,
      interestCurrentAccount: interestAccountOf(values),
    })
  }

  return (
    <Step<Values>
      title={component.name}
      step={2}
      maxSteps={STEPS}
      initialValues={{ days: '', initialDate: '', optional: false, interestAccount: '' }}
      validationSchema={object(fixed === undefined ? { days: daysRule(component, intl) } : {})}
      onSubmit={submit}
    >
      {({ values, setFieldValue }) => (
        <>
          <Recap>
            <DebitAccountRow account={account} />
            <RecapRow
              label={intl.formatMessage({ id: 'requestSavings.form.amount' })}
              value={formatAmount(amount, intl)}
              type="bodybold"
            />
          </Recap>
          {accounts.length > 1 && (
            <Optional
              name="optional"
              label={intl.formatMessage({ id: 'requestSavings.form.optional' })}
              onOptionalChange={() => setFieldValue('interestAccount', '', false)}
            >
              <InterestAccount
                accounts={accounts}
                account={interestAccountOf(values)}
                onChange={number => setFieldValue('interestAccount', number)}
              />
            </Optional>
          )}
          <Fields>
            {fixed === undefined && (
              <InputField
                name="days"
                label={intl.formatMessage({ id: 'requestSavings.form.days' })}
                maxLength={4}
                keyboardType="number-pad"
              />
            )}
            <FormGroup label={startDate} last>
              <CalendarField
                name="initialDate"
                label={startDate}
                style={styles.date}
                title={intl.formatMessage({ id: 'accounts.term.operations.reinforce.schedule' })}
              />
            </FormGroup>
          </Fields>
        </>
      )}
    </Step>
  )
}

type Props = { accounts: DebitAccount[]; account: DebitAccount; onChange: (number: string) => void }

function InterestAccount({ accounts, account, onChange }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  const [isOpen, setOpen] = useState(false)
  const label = intl.formatMessage({ id: 'requestSavings.form.interestAccount' })

  function open() {
    Keyboard.dismiss()
    setOpen(true)
  }

  return (
    <FormGroup label={label} last>
      <Line
        beside={
          <Button
            type="rounded"
            testID="selectInterestCurrentAccount"
            onPress={open}
            style={{ backgroundColor: theme.color('primary') }}
          >
            {intl.formatMessage({ id: 'transfers.field.accounts' })}
          </Button>
        }
      >
        <Text type="bodybold" numberOfLines={0}>
          {accountAmong(accounts, account)}
        </Text>
      </Line>
      <AccountSelectionModal
        headerTitle={label}
        accountIds={accounts.map(({ number }) => number)}
        selectedId={account.number}
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onAccountSelection={({ number }) => onChange(number)}
      />
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  date: { alignItems: 'flex-start' },
})

/*
 * Shows the form parts of a transfer: a working wizard of two steps, amount inputs in fixed
 * states, a currency badge and a list of accounts to choose from. The wizard runs in its own
 * navigator, where submitting `Amount` navigates to `Details`, whose own submit does nothing. The
 * two sample accounts are shared by the steps and the list, but the account chosen in the list is
 * state of `Steps` alone and does not reach the wizard.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { object, string } from 'yup'
import AccountSelectionBody from '@/features/accounts/AccountSelectionBody'
import { AccountTile } from '@/features/accounts/SourceAccountListItem'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import AccountBanner from '@/ui/form/AccountBanner'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import InputAccountSelection from '@/ui/form/InputAccountSelection'
import InputAmount from '@/ui/form/InputAmount'
import InputAmountField from '@/ui/form/InputAmountField'
import InputField from '@/ui/form/InputField'
import Optional from '@/ui/form/Optional'
import Step from '@/ui/form/Step'
import SwitchField from '@/ui/form/SwitchField'
import { zelboLimit } from '@/utils/businessConstants'
import Specimen from '../Specimen'

const household = { number: '44710093', name: 'Household', currency: 'EUR', balance: 12500.4 }
/**
 * Used in two places: the second step's button fills in its number, and the list of tiles looks
 * for that number to tell this account from `household`.
 */
const savings = { number: '44710127', name: 'Savings for the house by the sea', currency: 'USD', balance: 2500000 }

/**
 * Passes nothing on: `navigate` gets only the route's name, so the amount and the urgent flag stay
 * in this step's form. `amountRule` takes `intl`, which is why the schema is built inside the
 * component.
 */
function Amount() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  return (
    <Step
      title="Transfer"
      step={1}
      maxSteps={2}
      initialValues={{ amount: 0, isUrgent: false }}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={() => navigate('SampleDetails')}
    >
      <AccountBanner account={household} onPress={() => {}} last />
      <Fields>
        <SwitchField name="isUrgent" label="Urgent" />
      </Fields>
      <InputAmountField
        name="amount"
        caption={intl.formatMessage({ id: 'transfers.input' })}
        currency="EUR"
        submitOnDone
      />
    </Step>
  )
}

/**
 * An empty `account` fails `required`, whereas yup's `email` lets an empty string pass, so the
 * address may stay blank. The `name` of each field has to match a key of `initialValues`. The
 * account button opens no list: it hands the number of `savings` straight to the callback it is
 * given, which is not the `choose` of `Steps`.
 */
function Details() {
  return (
    <Step
      title="Transfer"
      step={2}
      maxSteps={2}
      initialValues={{ account: '', optional: false, description: '', reference: '', email: '' }}
      validationSchema={object({ account: string().required('Required'), email: string().email('Not an address') })}
      onSubmit={() => {}}
    >
      <Banner>
        <FormGroup label="From" labelSideContent={<CurrencyBadge label="EUR" />} last>
          <Text>{household.name}</Text>
        </FormGroup>
      </Banner>
      <Fields>
        <InputAccountSelection
          name="account"
          label="To"
          buttonLabel="My accounts"
          onPress={choose => choose(savings.number)}
        />
      </Fields>
      <Optional name="optional" label="Optional fields">
        <InputField name="description" label="Description" note="maximum 40 characters" maxLength={40} />
        <InputField name="reference" label="Reference" />
        <InputField name="email" label="E-mail" keyboardType="email-address" />
      </Optional>
    </Step>
  )
}

/**
 * `SampleDetails` must stay the name that `Amount` navigates to. Created once outside `Steps`, so
 * that choosing an account, which renders `Steps` again, leaves the navigator the same object.
 */
const wizard = createStackNavigator({ SampleAmount: { screen: Amount }, SampleDetails: { screen: Details } })

export default function Steps() {
  // The number of the selected account. When savings is selected, '44710127' arrives in
  // `onAccountSelect` and is stored, and `id === chosen` then marks that tile. Any id but that of
  // `savings` is drawn as `household`, so a third account needs more than a new entry in
  // `accountIds`.
  const [chosen, choose] = useState(household.number)
  return (
    <>
      <Specimen label="A wizard" flush>
        <View style={{ height: 480 }}>
          <IndependentNavigator navigator={wizard} />
        </View>
      </Specimen>
      <Specimen label="Amounts: the largest, whole units, refused" flush style={{ gap: 0 }}>
        <InputAmount value={zelboLimit} editable={false} />
        <InputAmount minimumFractionDigits={0} autoFocus={false} currency="EUR" />
        <InputAmount value={1250} autoFocus={false} error="Amount should be less than 1,000" />
      </Specimen>
      <Specimen label="Currency on a dark ground" row gradient>
        <CurrencyBadge type="fill" label="EUR" textProps={{ type: 'caption' }} />
      </Specimen>
      <Specimen label="Accounts to choose from" flush>
        <AccountSelectionBody
          accountIds={[household.number, savings.number]}
          onAccountSelect={({ number }) => choose(number)}
          renderItem={(id, select) => (
            <AccountTile
              account={id === savings.number ? savings : household}
              accountType="current"
              showAccountType
              selected={id === chosen}
              onPress={select}
            />
          )}
        />
      </Specimen>
    </>
  )
}

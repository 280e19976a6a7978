/*
 * Puts steps of the international and the Namibia transfer on pages of their own, all visible at
 * once. No page leads to the next: `doNothing` is every `onSubmit`, and what an earlier step would
 * have collected is given to the later ones as fixed props. The exception is the account type,
 * which the last two Namibia pages share through state.
 */
import { useState } from 'react'
import InternationalStepTwo from '@/features/transfers/international/InternationalStepTwo'
import InternationalSummary from '@/features/transfers/international/InternationalSummary'
import NamibiaStepOne from '@/features/transfers/namibia/NamibiaStepOne'
import NamibiaStepTwo from '@/features/transfers/namibia/NamibiaStepTwo'
import NamibiaStepZero from '@/features/transfers/namibia/NamibiaStepZero'
import NamibiaSummary from '@/features/transfers/namibia/NamibiaSummary'
import TransfersStepOne from '@/features/transfers/TransfersStepOne'
import { doNothing } from '../doNothing'
import Page from '../Page'

const debitAccount = { number: '44710093', name: 'Household', currency: 'EUR', balance: 12500.4 }
const iban = 'DE00999900001122334455'
/**
 * `iban` is both the number of the credit account and the destination, and it returns in
 * `sentAbroad`, so the three international pages agree on one account.
 */
const abroad = { debitAccount, creditAccount: { number: iban }, destinationAccount: iban, onSubmit: doNothing }
const inland = { debitAccount, destinationAccount: '62001234567', onSubmit: doNothing }

/**
 * Some details are filled and others blank, so the summary meets both. The amount is a number
 * here, while the step before it takes the text '250.00'. `as const` keeps values such as 'SHA' as
 * literal types.
 */
const sentAbroad = {
  amount: 250,
  currency: 'EUR',
  destinationAccount: iban,
  expensesDetails: 'SHA',
  swift: '',
  bankName: 'Hafenbank',
  bankAddress: 'Kaistraße 4, Hamburg',
  hasOptional: true,
  beneficiaryName: 'Lena Vogt',
  beneficiaryAddress: '',
  observations: '',
  paymentDetails: 'Invoice 118',
} as const

const accountTypes = [
  { type: 'current', label: 'Current' },
  { type: 'savings', label: 'Savings' },
]

/** The transfers that no menu of this edition leads to. */
export default function Transfers() {
  // Changed from the first Namibia page, whose account button offers '44710127'. The later pages
  // do not read it: they take their destination from `inland`.
  const [destination, setDestination] = useState('')
  // Holds a label and not a `type`, so the initial value has to be one of the labels in
  // `accountTypes`. Choosing savings stores 'Savings', which the summary page receives at the same
  // time.
  const [accountType, setAccountType] = useState('Current')

  return (
    <>
      <Page label="International: amount" height={380}>
        <TransfersStepOne type="international" {...abroad} />
      </Page>
      <Page label="International: beneficiary and bank" height={680}>
        <InternationalStepTwo {...abroad} amount="250.00" optional={{}} hasOptional={false} />
      </Page>
      <Page label="International: summary" height={900}>
        <InternationalSummary {...abroad} body={sentAbroad} expenses={{ amount: 12.5, currency: 'EUR' }} />
      </Page>
      <Page label="Namibia: destination" height={400}>
        <NamibiaStepZero
          account={debitAccount}
          creditAccount={destination}
          onCreditAccountChange={setDestination}
          onCreditAccountPress={choose => choose('44710127')}
          onDebitAccountPress={doNothing}
          onBookmarkPress={doNothing}
          onSearchPress={doNothing}
          beneficiaryCancelationPress={doNothing}
          onSubmit={doNothing}
        />
      </Page>
      <Page label="Namibia: amount" height={440}>
        <NamibiaStepOne {...inland} />
      </Page>
      <Page label="Namibia: beneficiary and bank" height={820}>
        <NamibiaStepTwo
          {...inland}
          accountType={accountType}
          accountTypes={accountTypes}
          onAccountTypeChange={({ label }) => setAccountType(label)}
        />
      </Page>
      <Page label="Namibia: summary" height={720}>
        <NamibiaSummary
          {...inland}
          amount={250}
          bankName="Dune Bank"
          bankCounter="280172"
          accountType={accountType}
          transferDate="2030-03-04"
          beneficiaryName="Selma Amutenya"
          expenses={{ amount: 4.5, currency: 'EUR' }}
        />
      </Page>
    </>
  )
}

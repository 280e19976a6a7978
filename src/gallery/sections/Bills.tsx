/*
 * Lays out the steps of three bill payments, prepaid utility, phone top-up and television, one
 * below another. The steps are not connected: submitting does nothing, so each is mounted on its
 * own with the data that an earlier step would have gathered. The constants are shared between
 * steps of the same payment, which keeps the figures consistent from amount to summary. Change a
 * figure in one place and the samples that repeat it as a literal need the same change.
 */
import DstvStatus from '@/features/payments/bills/dstv/DstvStatus'
import DstvStepOne from '@/features/payments/bills/dstv/DstvStepOne'
import DstvStepTwo from '@/features/payments/bills/dstv/DstvStepTwo'
import DstvStepZero from '@/features/payments/bills/dstv/DstvStepZero'
import DstvSummary from '@/features/payments/bills/dstv/DstvSummary'
import NetVendStatus from '@/features/payments/bills/netVend/NetVendStatus'
import NetVendStepOne from '@/features/payments/bills/netVend/NetVendStepOne'
import NetVendStepZero from '@/features/payments/bills/netVend/NetVendStepZero'
import NetVendSummary from '@/features/payments/bills/netVend/NetVendSummary'
import TopupStatus from '@/features/payments/bills/topup/TopupStatus'
import TopupStepZero from '@/features/payments/bills/topup/TopupStepZero'
import TopupSummary from '@/features/payments/bills/topup/TopupSummary'
import type { Dstv } from '@/features/payments/types'
import { doNothing } from '../doNothing'
import Page from '../Page'

const account = { number: '44710093', name: 'Household', currency: 'EUR', balance: 12500.4 }
const phone = '+264811234567'
/**
 * Spread into the first step of all three payments; what differs between them is passed beside it.
 */
const start = { account, onAccountPress: doNothing, onSubmit: doNothing }
/**
 * Spread into the three status screens, whose buttons therefore lead nowhere.
 */
const end = { onShare: doNothing, clearReport: doNothing }

const services = ['electricity', 'water']
/**
 * Passed whole as `details` to the amount step, but spread into separate props for the summary. A
 * field renamed here has to suit both.
 */
const meter = { account, phone, meterNumber: '04161234567', service: 'electricity', balance: 10 }

/**
 * One product with two packages and one with a single package. The top-up summary repeats the
 * second package of the first product by hand: "Calls" at 15.
 */
const products = [
  {
    id: 'VOICE',
    description: 'Calls',
    values: [
      { label: '60 minutes', value: 5 },
      { label: '300 minutes', value: 15 },
    ],
  },
  { id: 'DATA', description: 'Data', values: [{ label: '2 GB', value: 8 }] },
]

const subscriber = { account, customerNumber: '40012345', customerName: 'Selma Amutenya', onSubmit: doNothing }
/**
 * `as const` keeps 'duePayment' a literal type; as a plain string it would be too wide for a prop
 * that accepts certain options. The deadline is reused in `dstv`, so the two dates agree.
 */
const debt = { availableOptions: 'duePayment', deadline: '2030-03-31' } as const
/**
 * Offers three services, each with a matching block of details below. The 120 due here is the same
 * debt that the amount step shows and that the summary sets against a payment of 50, hence
 * "partial" there; the status then reports that 50.
 */
const dstv: Dstv = {
  services: ['duePayment', 'upgradeDowngrade', 'boxOffice'],
  duePayment: { amount: 120, date: debt.deadline },
  upgradeDowngrade: {
    paymentType: ['Monthly', 'Yearly'],
    products: [
      { id: '1', description: 'Basic' },
      { id: '2', description: 'Complete' },
    ],
    amount: 15,
  },
  boxOffice: { balance: 4.5 },
}

/** The payments that no menu of this edition leads to. */
export default function Bills() {
  // The fixed heights are tuned per step, since a step fills the page it is given. The service
  // step gets `dstv` directly, and its async getter resolves to the same object, so fetching again
  // changes nothing. The refused top-up passes an `error` through the same `paymentStatus` prop
  // that carries the result in the other status samples.
  return (
    <>
      <Page label="Prepaid utility: meter" height={500}>
        <NetVendStepZero {...start} phone={phone} services={services} resetErrors={doNothing} />
      </Page>
      <Page label="Prepaid utility: amount" height={460}>
        <NetVendStepOne details={meter} onSubmit={doNothing} />
      </Page>
      <Page label="Prepaid utility: summary" height={480}>
        <NetVendSummary {...meter} amount="5.50" name="Selma Amutenya" address="12 Dune Street" onSubmit={doNothing} />
      </Page>
      <Page label="Prepaid utility: status" height={320}>
        <NetVendStatus {...end} paymentStatus={{ tokens: [{ token: '4410 2291 8873 0056 1204' }] }} />
      </Page>
      <Page label="Top-up: phone and package" height={500}>
        <TopupStepZero {...start} phone={phone} products={products} />
      </Page>
      <Page label="Top-up: summary" height={400}>
        <TopupSummary account={account} phone={phone} productDescription="Calls" amount={15} onSubmit={doNothing} />
      </Page>
      <Page label="Top-up: refused" height={320}>
        <TopupStatus
          {...end}
          paymentStatus={{ error: { coreMessages: ['The operator does not know this number.'] } }}
        />
      </Page>
      <Page label="Television: subscriber" height={380}>
        <DstvStepZero {...start} />
      </Page>
      <Page label="Television: service" height={620}>
        <DstvStepOne
          {...subscriber}
          dstv={dstv}
          getDstvFields={async () => ({ value: dstv })}
          getDstvUpgradeDowngrade={doNothing}
          updateMaxSteps={doNothing}
        />
      </Page>
      <Page label="Television: amount" height={540}>
        <DstvStepTwo {...subscriber} {...debt} amount={120} />
      </Page>
      <Page label="Television: summary" height={480}>
        <DstvSummary {...subscriber} {...debt} amount={50} amountInDebt={120} partialOrTotal="partial" />
      </Page>
      <Page label="Television: status" height={400}>
        <DstvStatus {...end} paymentStatus={{ amount: 50, date: '2030-03-04', product: 'Complete' }} />
      </Page>
    </>
  )
}

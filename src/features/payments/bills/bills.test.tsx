/*
 * Checks the bill screens from the selectors that feed them to the values they hand on. The
 * selector test dispatches real actions against a mock store with canned replies, while the screen
 * tests render one step with fixed props and read what `onSubmit` received or what is displayed.
 * All of them share that one mock, so it is cleared before each test. Amounts are typed as digits
 * that count hundredths, which explains pairs such as `550` and `5.50`.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import type { NetVendResult } from '@/api/records/billPayments'
import { mockStore } from '@/mocks/mockStore'
import { renderInApp } from '@/mocks/renderInApp'
import { fill, press, settle } from '@/mocks/renderScreens'
import * as replies from '@/mocks/replies/payments'
import { systemSpecsFixtures } from '@/mocks/samples'
import * as actions from './actions'
import DstvStepOne from './dstv/DstvStepOne'
import DstvStepTwo from './dstv/DstvStepTwo'
import DstvStepZero from './dstv/DstvStepZero'
import DstvSummary from './dstv/DstvSummary'
import NetVendStatus from './netVend/NetVendStatus'
import NetVendStepOne from './netVend/NetVendStepOne'
import NetVendStepZero from './netVend/NetVendStepZero'
import NetVendSummary from './netVend/NetVendSummary'
import { getNetVendDetails, getNetVendInformations, getTopupInformations } from './selectors'
import TopupStepZero from './topup/TopupStepZero'

const account = { number: '1', name: 'First', currency: 'NAD' }
const onSubmit = jest.fn()
const ignore = () => {}
/**
 * The least that a first step needs. Phone, services and products are left out so that a test can
 * add them later, as if they had just been loaded.
 */
const start = { account, onAccountPress: ignore, onSubmit }
const meter = { account, phone: '+264811', meterNumber: '0416', service: 'water', balance: 10 }
const subscriber = { account, customerNumber: '400', customerName: 'Ana', onSubmit }

// Several tests compare the full list of calls, so a call left over from an earlier test would
// make them fail.
beforeEach(() => onSubmit.mockClear())

/**
 * Opens a picker and then presses one of its items, counted from zero: `pick('amount', 2)` presses
 * `amount` and then `amount-2`, the third item.
 */
async function pick(testID: string, index: number) {
  await press(testID)
  await press(`${testID}-${index}`)
}

test("the selectors give the first steps their data, and the bank's balance wins over the route's", async () => {
  const { store, sent } = mockStore({
    replies: {
      'GET payments/netvend/informations': replies.paymentsNetVendInformations,
      'GET payments/netvend/details': replies.paymentsNetVendDetails,
      'GET payments/topup/informations': replies.getTopUpInformations,
    },
  })
  await store.dispatch(actions.getNetVendInformations())
  await store.dispatch(actions.getNetVendDetails(meter))
  await store.dispatch(actions.getTopUpInformations())
  // What else the caller knows of the meter, such as its account, is not the bank's to log.
  expect(sent[1]?.query).toEqual({ meterNumber: meter.meterNumber, service: meter.service })

  // The state is read after all three dispatches have been awaited, so it holds every reply.
  const state = store.getState()
  const { contractPhoneNumber: phone, products } = replies.getTopUpInformations
  expect(getNetVendInformations(state)).toEqual({ phone, services: ['electricity'] })
  expect(getTopupInformations(state)).toEqual({ phone, products })
  // The route claims a balance of 99, yet the result must match `meter`, whose balance is 10, the
  // bank's figure.
  expect(getNetVendDetails(state, { details: { ...meter, balance: 99 } })).toMatchObject(meter)
})

describe('prepaid utilities', () => {
  // The meter number has to stay text from field to submission: read as a number, `0416` would
  // become 416 and name another meter.
  test("the form takes up what arrives late, keeps the meter's zeros, and shows its refusal", async () => {
    const resetErrors = jest.fn()
    const props = { ...start, resetErrors }
    const { rerender } = await renderInApp(<NetVendStepZero {...props} />)
    expect(screen.getByTestId('continue')).toBeDisabled()

    // The phone and services come only with this second render, so the form must take them up
    // after it has mounted with neither.
    const loaded = { ...props, phone: '+264811', services: ['electricity', 'water'] }
    await rerender(<NetVendStepZero {...loaded} />)
    await press('water')
    await fill({ meterNumber: '0416' })
    await press('continue')
    expect(onSubmit.mock.calls).toEqual([[{ phone: '+264811', meterNumber: '0416', service: 'water' }]])
    expect(resetErrors).toHaveBeenCalledTimes(1)

    // The refusal arrives as a prop after the submission, and the form has to show it without
    // being mounted anew.
    await rerender(<NetVendStepZero {...loaded} errorMessage="Unknown meter" />)
    expect(await screen.findByText('Unknown meter')).toBeOnTheScreen()
  })

  // Each row has one bad value beside a good one, so a refusal can come only from the phone in the
  // first and from the letter in the meter number in the second.
  test.each([
    { phone: 'none', meterNumber: '0416' },
    { phone: '+264811', meterNumber: '04x' },
  ])('a single service is only named, and $phone with $meterNumber is refused', async ({ phone, meterNumber }) => {
    await renderInApp(<NetVendStepZero {...start} resetErrors={ignore} phone={phone} services={['water']} />)
    expect(screen.getByText('Water')).toBeOnTheScreen()
    await fill({ meterNumber })
    await press('continue')
    expect(onSubmit).not.toHaveBeenCalled()
  })

  test('a typed amount is handed on', async () => {
    await renderInApp(<NetVendStepOne details={meter} onSubmit={onSubmit} />)
    await fill({ amount: '550' })
    await press('submit')
    // The three digits fill the amount from the right, so `550` is 5.50 and not 550.
    expect(onSubmit.mock.calls).toEqual([[{ amount: '5.50' }]])
  })
})

// Each pattern runs over the joined text of the summary, so it fixes the order of the rows as well
// as their figures. The meter's balance of 10 and payment of 5.50 give 15.50. The box office adds
// 0.20 to 1,500,000.10, which must appear in full and free of binary rounding. A debt shows its
// deadline before the balance, then the 120 due and the 50 paid.
test.each([
  {
    name: 'a meter',
    summary: <NetVendSummary {...meter} amount="5.50" name="Ana" address="Here" onSubmit={ignore} />,
    says: /AMOUNT5\.50BALANCE AFTER THE OPERATION15\.50/,
  },
  {
    name: 'the box office',
    summary: <DstvSummary {...subscriber} availableOptions="boxOffice" balance={1_500_000.1} amount={0.2} />,
    says: /BALANCE1,500,000\.10.*BALANCE AFTER CHARGE1,500,000\.30/,
  },
  {
    name: 'a debt',
    summary: (
      <DstvSummary
        {...subscriber}
        availableOptions="duePayment"
        deadline="2026-05-04"
        balance={7}
        amountInDebt={120}
        amount={50}
        partialOrTotal="partial"
      />
    ),
    says: /2026BALANCE7\.00AMOUNT DUE120\.00PARTIAL AMOUNT50\.00/,
  },
])('the summary of $name is exact', async ({ summary, says }) => {
  await renderInApp(summary)
  expect(screen.getByTestId('summary')).toHaveTextContent(says)
})

/**
 * Has both a token and a report, the fullest success; the rows below take something away from it
 * or add an error.
 */
const paid: NetVendResult = { tokens: [{ token: '4410' }], report: { path: 'receipt', method: 'GET' } }
/**
 * Keeps the token and the report beside the error, which proves that a refusal alone is enough to
 * hide sharing.
 */
const refused = { ...paid, error: { coreMessages: ['No funds'] } }

// Sharing appears in one row only. The others each change one thing: the feature switched off, an
// empty result, or an error.
test.each([
  { name: 'a success', outcome: paid, enabled: true, says: '4410', shares: true },
  { name: 'a success with the feature off', outcome: paid, enabled: false, says: '4410', shares: false },
  { name: 'a success without tokens', outcome: {}, enabled: true, says: 'Recharge token', shares: false },
  { name: 'a refusal', outcome: refused, enabled: true, says: 'No funds', shares: false },
])('the status of $name', async ({ outcome, enabled, says, shares }) => {
  // Only `config` is replaced; the rest of the system state comes from the fixtures.
  const state = { system: { ...systemSpecsFixtures, config: { features: { enabled } } } }
  await renderInApp(<NetVendStatus paymentStatus={outcome} onShare={ignore} clearReport={ignore} />, { state })
  expect(screen.getByText(says)).toBeOnTheScreen()
  // A query gives null where a getter would throw, so one line can check both presence and
  // absence.
  expect(Boolean(screen.queryByTestId('share'))).toBe(shares)
})

// The third amount is picked for the first product and must not survive the change of product: the
// submission carries 200, the first package of the second one.
test('another top-up product starts at its first package, and without products there is no going on', async () => {
  const { rerender } = await renderInApp(<TopupStepZero {...start} phone="+264811" />)
  // The phone is already there, so it is the lack of products that disables the button.
  expect(screen.getByTestId('submit')).toBeDisabled()

  await rerender(<TopupStepZero {...start} phone="+264811" products={replies.getTopUpInformations.products} />)
  await pick('amount', 2)
  await pick('products', 1)
  await press('submit')
  expect(onSubmit.mock.calls).toEqual([
    [{ phone: '+264811', amount: 200, product: 'INDIRECT', productDescription: 'Carregamento indireto' }],
  ])
})

describe('television', () => {
  // Twenty digits just fit a smart card. Changing the kind keeps them in the field, where the
  // customer number's limit of 15 now refuses them.
  test("a smart card's number is too long for a customer's", async () => {
    await renderInApp(<DstvStepZero {...start} />)
    await press('smartCard')
    await fireEvent.changeText(screen.getByLabelText('Smart card number'), '1'.repeat(20))
    // Pressed by its text, because `customerNumber` is the test ID of the input field as well as
    // of this choice.
    await fireEvent.press(screen.getByText('Customer number'))
    await press('submit')
    expect(screen.getByText(/15/)).toBeOnTheScreen()
    expect(onSubmit).not.toHaveBeenCalled()
  })

  // The due payment stands first, so the form opens on it and the press on `upgradeDowngrade` is a
  // real change of service.
  const services = ['duePayment', 'upgradeDowngrade', 'boxOffice'] as const
  const fields = { value: replies.getDstvFields }

  // `held` is what the screen already has as its `dstv` prop, and `getDstvFields` is how the new
  // request answers; keeping them apart lets a test delay or refuse the answer. The returned mock
  // records the price requests.
  async function openServices(getDstvFields: () => Promise<typeof fields>, held: object = fields.value) {
    const price = jest.fn()
    const props = { ...subscriber, getDstvFields, getDstvUpgradeDowngrade: price, updateMaxSteps: ignore }
    await renderInApp(<DstvStepOne {...props} dstv={{ services: [...services], ...held }} />)
    await press('upgradeDowngrade')
    return price
  }

  test('every choice of a package asks for its price', async () => {
    const price = await openServices(async () => fields)
    await pick('products', 1)
    await pick('paymentType', 1)
    await press('submit')
    // The first request comes from the service itself, once its fields arrive and the first
    // package is preset. The two picks then change one half each: `mensal 1`, `mensal 2`, `anual
    // 2`.
    const asked = price.mock.calls.map(([{ paymentType, productId }]) => `${paymentType} ${productId}`)
    expect(asked).toEqual(['mensal 1', 'mensal 2', 'anual 2'])
    expect(onSubmit.mock.calls).toEqual([
      [{ type: 'upgradeDowngrade', paymentType: 'anual', product: 'Pacote Completo', productId: '2' }],
    ])
  })

  test('packages that come late do not undo the choice of another service', async () => {
    // Collects the resolvers, so the test decides when, and whether, each request is answered.
    const answers: ((reply: typeof fields) => void)[] = []
    await openServices(() => new Promise(resolve => answers.push(resolve)))
    await press('boxOffice')
    // Answers only the request for packages; the later one for the box office stays pending.
    answers[0]?.(fields)
    await settle()
    await press('submit')
    // Matches loosely, since the late packages do fill their own fields and are submitted along
    // with the type.
    expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ type: 'boxOffice' }))
  })

  test('refused fields say why, and leave no way on', async () => {
    const failure = { error: { coreMessages: ['No packages'] } }
    // The failure is given twice because each copy has its own effect: the rejection stops the
    // preset package and its price, while the held record supplies the text and removes the
    // button.
    const price = await openServices(() => Promise.reject(failure), { upgradeDowngrade: failure })
    expect(screen.getByText('No packages')).toBeOnTheScreen()
    expect(screen.queryByTestId('submit')).toBeNull()
    expect(price).not.toHaveBeenCalled()
  })

  // The digits mean 0.01, 120.01 and 0.00: the first is accepted, the second exceeds the debt by a
  // hundredth, and zero is no payment.
  test.each([
    { typed: '1', sent: ['0.01'] },
    { typed: '12001', sent: [] },
    { typed: '0', sent: [] },
  ])('of a debt of 120, the digits $typed send $sent', async ({ typed, sent }) => {
    await renderInApp(<DstvStepTwo {...subscriber} availableOptions="duePayment" amount={120} />)
    await fill({ amount: typed })
    await press('submit')
    expect(onSubmit.mock.calls.flat()).toEqual(sent)
  })

  test('typing makes a payment partial, and the switch brings the whole debt back', async () => {
    await renderInApp(<DstvStepTwo {...subscriber} availableOptions="duePayment" amount={120} />)
    // These digits make 50.00, which differs from the debt of 120 and so turns the switch on.
    await fill({ amount: '5000' })
    expect(screen.getByTestId('partial')).toBeChecked()
    await press('partial')
    expect(screen.getByTestId('partial')).not.toBeChecked()
    await press('submit')
    // Compared as numbers, since the amount may be handed on as a number or as text.
    expect(onSubmit.mock.calls.flat().map(Number)).toEqual([120])
  })
})

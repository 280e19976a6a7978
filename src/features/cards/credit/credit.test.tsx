/*
 * Runs the credit card operations from their first screen to the summary against canned bank
 * replies. The tests fill in and submit the forms as a user would, then compare the orders sent
 * and the text of the summary. Cards and accounts come from shared samples, so expected figures
 * such as the limits and the used balance depend on those.
 */
import { screen } from '@testing-library/react-native'
import { askToConfirm } from '@/mocks/cannedBank'
import { openCardOperation } from '@/mocks/openCardOperation'
import { fill, press } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getCards } from '@/mocks/replies/cards'

const { number, creditAccountCardNumber } = getCards.credit[0]
/**
 * Gives one canned reply, keyed by method and path, for an order on the sample card.
 */
const asking = (method: string, path: string) => ({ [`${method} cards/credit/${number}/${path}`]: askToConfirm() })
/**
 * The summary's texts are matched as one run without separators, which is why labels and values
 * touch in the patterns. A closing $ also proves that no further row follows.
 */
const expectSummary = (rows: RegExp) => expect(screen.getByTestId('summary')).toHaveTextContent(rows)

describe('the payment option', () => {
  const options = { replies: asking('PUT', 'payment/option'), details: { paymentOptions: [25, 50, 100] } }
  const features = { cards: { paymentOption: { enableCurrentMonth: true } } }

  test('is permanent unless the configuration offers more, and starts at the present percentage', async () => {
    // 50 is deliberately not the first percentage on offer, so a picker that ignored the present
    // one would start at 25 and fail here.
    const details = { ...options.details, paymentOption: 50 }
    const { orders } = await openCardOperation('credit', 'payment-option', { ...options, details })
    expect(screen.queryByTestId('eventual')).toBeNull()
    await press('submit')
    expect(orders()).toEqual([{ creditAccountCardNumber, type: 'recurring', newPaymentOption: 50 }])
    expectSummary(/PermanentPAYMENT50%Confirm$/)
    expect(screen.getByText('2/2')).toBeOnTheScreen()
  })

  test('for this month takes one more step, and an amount above 0 in place of the percentage', async () => {
    const { orders } = await openCardOperation('credit', 'payment-option', { ...options, features })
    await press('eventual')
    expect(screen.getByText('1/3')).toBeOnTheScreen()
    expect(screen.queryByTestId('paymentPercentage')).toBeNull()
    // The first press moves on to step two; the second submits its untouched 0 and brings up the
    // message.
    await press('submit')
    await press('submit')
    expect(screen.getByText(/^Amount .* than 0$/)).toBeOnTheScreen()
    await fill({ amount: '80.50' })
    await press('submit')
    // The whole list is compared, so this also shows that the refused 0 sent no order.
    expect(orders()).toEqual([{ creditAccountCardNumber, type: 'eventual', amount: 80.5 }])
    expectSummary(/Current month onlyAMOUNT80.50Confirm$/)
  })

  // No percentages are given here, so the recurring choice that the form starts with can't be
  // submitted until the other pill is pressed.
  test('without percentages can be changed for this month only', async () => {
    await openCardOperation('credit', 'payment-option', { features })
    expect(screen.getByTestId('submit')).toBeDisabled()
    await press('eventual')
    expect(screen.getByTestId('submit')).toBeEnabled()
  })
})

test('a credit limit lies above the minimum, and may be the maximum', async () => {
  const { orders } = await openCardOperation('credit', 'limit', { replies: asking('PUT', 'limit') })
  await press('submit')
  expect(screen.getByText(/required/)).toBeOnTheScreen()
  // One value at the lower bound and one just above the upper, each with the message that names
  // the bound it breaks.
  for (const [typed, told] of [
    ['500.00', /^Amount .* than 500$/],
    ['3000.01', /^Amount .* 3000$/],
  ] as const) {
    await fill({ newLimit: typed })
    await press('submit')
    expect(screen.getByText(told)).toBeOnTheScreen()
  }
  await fill({ newLimit: '3000.00' })
  await press('submit')
  // A single order in the list means that the three refused attempts before it, the empty one
  // included, sent nothing.
  expect(orders()).toEqual([{ creditAccountCardNumber, newLimit: 3000 }])
  expectSummary(/PREVIOUS CREDIT LIMIT2,000.00NEW CREDIT LIMIT3,000.00/)
})

test("a cash advance's description is sent twice, and shown, though its section was closed", async () => {
  const { orders } = await openCardOperation('credit', 'cash-advance', { replies: asking('POST', 'cash-advance') })
  await fill({ amount: '1234567.89' })
  await press('submit')
  // Opens the section so that the description can be typed; the same press further down closes it
  // again before submitting.
  await press('optional')
  await fill({ description: 'Trip' })
  await press('optional')
  await press('submit')
  expect(orders()).toEqual([{ amount: 1234567.89, accountDescription: 'Trip', cardDescription: 'Trip' }])
  expectSummary(/AMOUNT1,234,567.89DESCRIPTIONTrip/)
})

describe('a payment', () => {
  // The second sample account, picked explicitly, so that the order proves the choice was
  // followed.
  const house = accountsSample.current[1]

  // The used balance is 50.45, so the first payment leaves a remainder and the second exceeds it.
  // The larger amount is still ordered in full; the remainder shown is what stops at 0.
  test.each([
    ['20.15', '30.30'],
    ['60.00', '0.00'],
  ])('of %s from the chosen account leaves %s unpaid', async (typed, unpaid) => {
    const { orders } = await openCardOperation('credit', 'payment', { replies: asking('POST', 'payment') })
    await press('accountBanner')
    await press(`account-${house.number}`)
    await fill({ amount: typed })
    await press('submit')
    expect(orders()).toEqual([{ creditAccountCardNumber, amount: Number(typed), accountNumber: house.number }])
    expectSummary(new RegExp(`^${house.number}.*USED50.45PAID${typed}UNPAID${unpaid}`))
  })

  test("can't go on without a current account", async () => {
    // An empty list is a successful reply, so this covers having no account, not a failed load.
    await openCardOperation('credit', 'payment', { replies: { 'GET accounts': { current: [] } } })
    expect(screen.getByText('There are no available current accounts')).toBeOnTheScreen()
  })
})

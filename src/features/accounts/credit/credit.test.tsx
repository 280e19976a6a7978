/*
 * Opens the credit accounts against canned replies and reads what the subsection and the movement
 * cards put on the screen. The `open` helper sets the reply to the accounts request, either as a
 * fixed object or as a mock whose first answer differs from the later ones.
 */
import { screen } from '@testing-library/react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { openAccountsTab } from '@/mocks/openAccountsTab'
import { press } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'

/**
 * The order matters: the last test selects the first credit and expects the second to remain.
 */
const [car, house] = accountsSample.credit
const open = (accounts: Replies[string]) =>
  openAccountsTab({ routeName: 'CreditAccounts' }, { 'GET accounts': accounts })

// In the first row a solicited 0 stays an amount, while 0 and '' in the other two figures become
// dashes.
test.each([
  [
    { solicitedAmount: 0, amortizedCapital: 0, irregularCapital: '' },
    /amount0[.,]00Amortized capital-Overdue capital-/,
  ],
  [{ amortizedCapital: 75, irregularCapital: '43.5' }, /Amortized capital75[.,]00Overdue capital43[.,]50/],
])('the figures of %j, also when the bank leaves out what is owed', async (figures, shown) => {
  // Takes `debtToEquity` out of the record, so the figures have to do without it. The row's own
  // figures are spread last and win over the sample's.
  const { debtToEquity: _, ...terms } = car
  await open({ credit: [{ ...terms, ...figures }] })
  expect(screen.getByTestId('creditSubsection')).toHaveTextContent(shown)
})

// Neither movement has a date, and the patterns are anchored at both ends, so a stray date text
// would fail them.
test.each([
  { name: 'negative, and without a date', movement: { type: 'interest', value: -18.5 }, shown: /^Interest- 18[.,]50$/ },
  { name: 'of a kind that we have no text for', movement: { type: 'fee', value: 2 }, shown: /^fee2[.,]00$/ },
])('a coming movement may be $name', async ({ movement, shown }) => {
  await open({ credit: [{ ...car, nextMovements: [movement] }] })
  expect(screen.getByTestId('creditMovement')).toHaveTextContent(shown)
})

test('a failed list is no empty one, and a new try shows the credits', async () => {
  // Only the first request fails; the one that the press below sets off gets the sample.
  await open(jest.fn().mockReturnValueOnce(errorResponse({})).mockReturnValue(accountsSample))
  expect(screen.getByText('The information could not be loaded')).toBeOnTheScreen()
  await press('emptyStateLink')
  expect(screen.getAllByTestId('creditMovement')).toHaveLength(2)
})

test('when the selected credit has left the list, the first one is shown', async () => {
  await open(
    jest
      .fn()
      .mockReturnValueOnce(accountsSample)
      .mockReturnValue({ credit: [house] }),
  )
  // The car has to be chosen while the first reply still lists it. The later replies hold the
  // house alone, so the selection then points to nothing in the list.
  await press(`account-${car.number}`)
  await press('leftHeaderAction')
  expect(screen.getByRole('heading')).toHaveTextContent(house.name)
  expect(screen.getByTestId('creditMovement')).toHaveTextContent(/Installment/)
})

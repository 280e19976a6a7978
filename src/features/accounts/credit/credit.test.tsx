import { screen } from '@testing-library/react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { openAccountsTab } from '@/mocks/openAccountsTab'
import { press } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'

const [car, house] = accountsSample.credit
const open = (accounts: Replies[string]) =>
  openAccountsTab({ routeName: 'CreditAccounts' }, { 'GET accounts': accounts })

test.each([
  [
    { solicitedAmount: 0, amortizedCapital: 0, irregularCapital: '' },
    /amount0[.,]00Amortized capital-Overdue capital-/,
  ],
  [{ amortizedCapital: 75, irregularCapital: '43.5' }, /Amortized capital75[.,]00Overdue capital43[.,]50/],
])('the figures of %j', async (figures, shown) => {
  await open({ credit: [{ ...car, ...figures }] })
  expect(screen.getByTestId('creditSubsection')).toHaveTextContent(shown)
})

test('a coming movement may be negative, and may have no date', async () => {
  await open({ credit: [{ ...car, nextMovements: [{ type: 'interest', value: -18.5 }] }] })
  expect(screen.getByTestId('creditMovement')).toHaveTextContent(/^Interest- 18[.,]50$/)
})

test('a failed list is no empty one, and a new try shows the credits', async () => {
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
  await press(`account-${car.number}`)
  await press('leftHeaderAction')
  expect(screen.getByRole('heading')).toHaveTextContent(house.name)
  expect(screen.getByTestId('creditMovement')).toHaveTextContent(/Installment/)
})

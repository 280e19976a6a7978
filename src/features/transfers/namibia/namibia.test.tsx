import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { renderInApp } from '@/mocks/renderInApp'
import { press } from '@/mocks/renderScreens'
import { getBeneficiaries } from '@/mocks/replies/beneficiaries'
import { today } from '@/ui/dates/days'
import NamibiaStepOne from './NamibiaStepOne'
import NamibiaStepTwo from './NamibiaStepTwo'
import NamibiaStepZero from './NamibiaStepZero'
import NamibiaSummary from './NamibiaSummary'

const marta = getBeneficiaries.beneficiaries[3]
const debitAccount = { number: '1', name: 'First', currency: 'NAD' }
const onSubmit = jest.fn()
const transfer = { debitAccount, destinationAccount: '62001', onSubmit }
const ignore = () => {}

beforeEach(() => onSubmit.mockClear())

test('the choice of bank shapes the field and empties it, and a beneficiary makes that choice', async () => {
  const onCreditAccountChange = jest.fn()
  const props = {
    ...{ account: debitAccount, creditAccount: '62001', onCreditAccountChange, onSubmit },
    ...{ onDebitAccountPress: ignore, onCreditAccountPress: ignore, onBookmarkPress: ignore },
    ...{ onSearchPress: ignore, beneficiaryCancelationPress: ignore },
  }
  const { rerender } = await renderInApp(<NamibiaStepZero {...props} />)
  const field = () => screen.getByTestId('InputAccountSelection')
  const number = '1234 5678 9012 3456 78'
  expect(field().props.keyboardType).toBe('numeric')
  await fireEvent.changeText(field(), number)
  await press('Other bank')
  expect(field().props.keyboardType).toBe('default')
  await fireEvent.changeText(field(), number)
  expect(onCreditAccountChange.mock.calls).toEqual([['12345678901234'], [''], ['1234567890123456']])

  await press('Bank Morv Angola')
  await rerender(<NamibiaStepZero {...props} beneficiary={marta} />)
  expect(screen.getByTestId('Bank Morv Angola')).toBeDisabled()
  await press('submit')
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith({ transferType: 'national' }, expect.anything()))
})

test('the first step wants an amount, and is for today, also when midnight has passed over it', async () => {
  await renderInApp(<NamibiaStepOne {...transfer} />)
  await press('submit')
  await screen.findByText(/greater than 0/)
  jest.setSystemTime(dayjs().add(1, 'day').valueOf())
  await fireEvent.changeText(screen.getByTestId('amount'), '500')
  await fireEvent(screen.getByTestId('amount'), 'submitEditing')
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ amount: '5.00', transferDate: today() }]]))
})

test('what a beneficiary brings is locked in the second step, and is handed on', async () => {
  await renderInApp(
    <NamibiaStepTwo
      {...transfer}
      beneficiary={marta}
      description="Rent"
      accountTypes={[]}
      onAccountTypeChange={ignore}
    />,
  )
  for (const name of ['bankName', 'bankCounter', 'beneficiaryName']) expect(screen.getByTestId(name)).toBeDisabled()
  await press('submit')
  const brought = { bankName: marta.bank, bankCounter: marta.branch, beneficiaryName: marta.name }
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining(brought)))
})

test('the summary names a bank only together with its branch', async () => {
  const { rerender } = await renderInApp(<NamibiaSummary {...transfer} bankName="Dune" />)
  expect(screen.queryByText('Dune')).toBeNull()
  await rerender(
    <NamibiaSummary {...transfer} bankName="Dune" bankCounter="280" expenses={{ amount: 4.5, currency: 'NAD' }} />,
  )
  expect(screen.getByTestId('summary')).toHaveTextContent(/Dune.*280.*4\.50 NAD/)
})

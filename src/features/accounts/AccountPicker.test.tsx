/*
 * Renders the picker with two current accounts and checks the order and marking of the opened
 * list, what a press hands over, and the accessible names of an account that has none. The store
 * has to hold the same accounts as the props, because the tiles of the list are looked up there by
 * number.
 */
import { screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { press } from '@/mocks/renderScreens'
import AccountPicker from './AccountPicker'
import AccountListItem from './carousel/AccountListItem'
import { forEveryType } from './types'

const household = { number: '0001', name: 'Household', currency: 'EUR', balance: 0 }
const savings = { number: '0002', name: 'Savings', currency: 'EUR', balance: 2_500_000 }
const accounts = {
  result: { ...forEveryType([]), current: ['0001', '0002'] },
  entities: { '0001': household, '0002': savings },
  selectedAccount: forEveryType(''),
  status: {},
}

test('the banner opens the accounts, its own first and marked, and a press hands over the record', async () => {
  const onChange = jest.fn()
  await renderInApp(<AccountPicker accounts={[household, savings]} account={savings} onChange={onChange} />, {
    state: { accounts },
  })
  await press('accountBanner')

  // Household comes first in the props, yet Savings leads here, since the picker puts its own
  // account ahead of the others.
  const [first, second] = screen.getAllByTestId(/^account-/)
  expect(first).toHaveTextContent('0002EURSavings2.500M')
  expect(first).toBeSelected()
  expect(second).toHaveTextContent('0001EURHousehold0.00')
  await press('account-0001')
  expect(onChange.mock.calls).toEqual([[household]])
})

test('an account without a name is read out by what else there is of it', async () => {
  const nameless = { number: '0003', currency: 'EUR', balance: 12 }
  await renderInApp(
    <>
      <AccountPicker accounts={[nameless]} account={nameless} onChange={jest.fn()} />
      <AccountListItem account={nameless} label="Balance" onPress={jest.fn()} />
    </>,
  )
  // The banner leaves the missing name out, while the list item has a dash between its label and
  // the number.
  for (const name of ['Source account: 12.00 EUR, 0003', 'Balance: -, 0003']) {
    expect(screen.getByRole('button', { name })).toBeOnTheScreen()
  }
})

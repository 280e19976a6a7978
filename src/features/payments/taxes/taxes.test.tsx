import { fireEvent, screen } from '@testing-library/react-native'
import type { SavedTaxTransfer } from '@/features/frequentOperations/types'
import { askToConfirm, errorResponse, type Replies } from '@/mocks/cannedBank'
import { openPayments } from '@/mocks/openPayments'
import { fill, press, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getRequestPaymentTaxesAngola } from '@/mocks/replies/payments'
import { getRequestRupeTransfer, getRUPEAccounts, rupeTransfer } from '@/mocks/replies/transfers'
import { today } from '@/ui/dates/days'
import { spacingMask } from '@/utils/formatters'

const account = '03995184830003'
const [, house] = accountsSample.current
const { reference } = rupeTransfer
const [treasury, socialSecurity] = getRUPEAccounts.accounts
const TRANSFER = `POST transfers/${account}/taxes`
const _REFERENCE = 'State payment reference'

const saved: SavedTaxTransfer = {
  ...{ id: '1', description: 'Saved', creationDate: '', transferType: 'taxes' },
  fields: {
    originAccount: 'closed since',
    amount: 1_234_567.89,
    reference: spacingMask(reference, 3),
    taxIdNumber: '123',
    destinationAccount: spacingMask(socialSecurity.account, 4),
    beneficiaryName: socialSecurity.name,
    description: 'Contributions',
    originEmail: 'old@example.com',
  },
}

const open = (replies?: Replies) =>
  openPayments(
    { routeName: 'TaxesPayments' },
    {
      permissions: [
        'addFrequentRupeTransfer',
        'insertFrequentTaxesPayments',
        'frequentTaxesPayments',
        'listFrequentTransfersTaxes',
      ],
      replies: {
        'GET accounts': { current: accountsSample.current },
        'GET transfers/taxes': getRUPEAccounts,
        'GET users/settings/details': { email: 'ana@example.com' },
        'POST payments/taxes': getRequestPaymentTaxesAngola,
        [TRANSFER]: getRequestRupeTransfer,
        ...replies,
      },
    },
  )

const reuse = { routeName: 'TaxesPaymentsStepZero', params: { frequentOperation: saved } } as const

async function payDirectly() {
  await fill({ reference })
  await press('continue')
  await fill({ amount: '5000' })
  await press('submit')
}

test('after a transfer, the next direct payment is named and saved as a payment', async () => {
  const { posted } = await open({ 'POST payments/taxes/frequent': { id: '2' } })
  await press('isTransfer')
  await payDirectly()
  await press('submit')
  expect(screen.getByTestId('statusResult')).toHaveTextContent(/^Taxes transfer/)

  await press('transactionLeft')
  await payDirectly()
  expect(screen.getByTestId('statusResult')).toHaveTextContent(/^Taxes payment/)
  await press('bookmark')
  await fill({ alertInput: 'Mine' })
  await press('alertAccept')

  expect(posted()).toEqual([
    [
      TRANSFER,
      {
        ...{ currency: 'EUR', amount: '50.00', reference, taxIdNumber: '', originEmail: 'ana@example.com' },
        ...{
          destinationAccount: treasury.account,
          beneficiaryName: treasury.name,
          type: 'taxes',
          transferDate: today(),
        },
      },
    ],
    ['POST payments/taxes', { amount: '50.00', reference, account }],
    ['POST payments/taxes/frequent', { description: 'Mine', fields: { amount: 50, reference, account } }],
  ])
})

test('a saved transfer leaves the chosen account when its own is gone, and is summed up exactly', async () => {
  const other = `POST transfers/${house.number}/taxes`
  const { posted, go } = await open({ [other]: askToConfirm({ expenses: { amount: 2, currency: 'EUR' } }) })
  await press('accountBanner', `account-${house.number}`)
  await go(reuse)
  await press('continue')
  expect(screen.queryByText(/1.234.567.89/)).toBeNull()
  await press('submit')
  expect(screen.getByLabelText('Description')).toHaveDisplayValue('Contributions')
  await press('optional')
  await press('submit')

  const { originAccount, ...fields } = saved.fields
  const known = { reference, destinationAccount: socialSecurity.account, originEmail: 'ana@example.com' }
  expect(posted()).toEqual([[other, expect.objectContaining({ ...fields, ...known })]])
  expect(screen.getByTestId('summary')).toHaveTextContent(/1.234.567.89 EUR.*Segurança Social.*EXPENSES2.00 EUR/)
  expect(screen.getByTestId('summary')).not.toHaveTextContent(/Contributions|@/)
})

test('a saved transfer that comes before the accounts still leaves its own', async () => {
  const own = `POST transfers/${house.number}/taxes`
  const answers = [errorResponse({ error: { code: 2310 } })]
  const { posted, go } = await open({
    'GET accounts': () => answers.pop() ?? { current: accountsSample.current },
    [own]: getRequestRupeTransfer,
  })
  await go({
    ...reuse,
    params: { frequentOperation: { ...saved, fields: { ...saved.fields, originAccount: house.number } } },
  })
  await press('retryList', 'continue', 'submit', 'submit')
  expect(posted()).toMatchObject([[own, {}]])
})

test.each([
  { name: 'the same state account keeps', presses: ['account', 'account-1'], amount: /^1.234.567.89$/ },
  { name: 'another state account drops', presses: ['account', 'account-0'], amount: '' },
  { name: 'the other road drops', presses: ['isTransfer'], amount: '' },
])('$name the saved amount', async ({ presses, amount }) => {
  const { go } = await open()
  await go(reuse)
  for (const testID of [...presses, 'continue']) await press(testID)
  expect(screen.getByLabelText('Amount')).toHaveDisplayValue(amount)
})

test('of two state accounts with one number, the transfer goes to the one picked, and again to that when reused', async () => {
  const accounts = [treasury, { ...socialSecurity, account: treasury.account }]
  const { posted, go } = await open({ 'GET transfers/taxes': { accounts } })
  await press('isTransfer', 'account', 'account-1')
  expect(screen.getByTestId('account')).toHaveTextContent(socialSecurity.name, { exact: false })
  await payDirectly()
  await press('submit')
  expect(posted()).toMatchObject([[TRANSFER, { beneficiaryName: socialSecurity.name }]])

  await go({
    ...reuse,
    params: { frequentOperation: { ...saved, fields: { ...saved.fields, destinationAccount: treasury.account } } },
  })
  expect(screen.getByTestId('account')).toHaveTextContent(socialSecurity.name, { exact: false })
})

test('a saved transfer goes to its own number when that state account is no longer listed', async () => {
  const { posted, go } = await open({ 'GET transfers/taxes': { accounts: [treasury] } })
  await go(reuse)
  expect(screen.getByTestId('account')).toHaveTextContent(/-$/)
  await press('continue', 'submit', 'submit')
  const { destinationAccount, beneficiaryName } = saved.fields
  expect(posted()).toMatchObject([[TRANSFER, { destinationAccount, beneficiaryName }]])
})

test('a transfer that was filled in before midnight carries the new day', async () => {
  const { posted, go } = await open()
  await go(reuse)
  await press('continue', 'submit')
  jest.setSystemTime(Date.now() + 86_400_000)
  await press('submit')
  expect(posted()).toMatchObject([[TRANSFER, { transferDate: '2026-06-18' }]])
})

test('what was typed for a saved transfer is not offered for the next to the same account', async () => {
  const { go } = await open()
  const shown = () => screen.getByLabelText('Description').props.value
  await go(reuse)
  await press('continue', 'submit')
  await fill({ description: 'Typed' })
  await press('back', 'submit')
  expect(shown()).toBe('Typed')
  await press('back', 'back')
  await go({ ...reuse, params: { frequentOperation: { ...saved } } })
  await press('continue', 'submit')
  expect(shown()).toBe('Contributions')
})

test('a saved direct payment whose transfer fields are null stays a direct payment', async () => {
  const fields = { account, reference, amount: 12, originAccount: null, destinationAccount: null }
  const { posted } = await open({
    'GET payments/taxes/frequent': { frequentOperations: [{ id: '1', description: 'Stamp duty', fields }] },
    'GET transfers/taxes/frequent': { frequentOperations: [] },
  })
  await press('frequent')
  await fireEvent.press(screen.getByText('Stamp duty'))
  await settle()
  for (const testID of ['reuse', 'continue', 'submit']) await press(testID)
  expect(posted()).toEqual([['POST payments/taxes', { amount: 12, reference, account }]])
})

test('without state accounts only the direct road goes on', async () => {
  const { posted } = await open({ 'GET transfers/taxes': errorResponse({ error: { code: 2310 } }) })
  await press('isTransfer')
  expect(screen.getByTestId('continue')).toBeDisabled()
  expect(screen.getByTestId('retryList')).toBeOnTheScreen()
  await press('isTransfer')
  await payDirectly()
  expect(posted()).toHaveLength(1)
})

test('no transfer goes to a state account without a number, and any other number goes back as the bank wrote it', async () => {
  const printed = { ...socialSecurity, account: spacingMask(socialSecurity.account, 4) }
  const { posted } = await open({ 'GET transfers/taxes': { accounts: [{ ...treasury, account: null }, printed] } })
  await press('isTransfer')
  await payDirectly()
  await press('submit')
  expect(posted()).toMatchObject([[TRANSFER, { destinationAccount: printed.account }]])
})

test('a state account without a name is offered by its number alone', async () => {
  await open({ 'GET transfers/taxes': { accounts: [{ ...treasury, name: null }, socialSecurity] } })
  await press('isTransfer')
  expect(screen.getByTestId('account')).toHaveTextContent(String(treasury.id))
})

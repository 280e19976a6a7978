/*
 * Tests the account details at three levels: `balancePoints` as a plain function, the balance view
 * drawn by itself, and whole screens opened from the accounts tab with canned replies. `openLoan`
 * and `rename` hold the steps that the credit tests share. What was sent and what the store keeps
 * are read from the app that `openLoan` returns.
 */
import { screen } from '@testing-library/react-native'
import type { Permission } from '@/api/Permissions'
import { errorResponse, noConnection, type Replies } from '@/mocks/cannedBank'
import { accountsFixtures } from '@/mocks/features/accountsFixtures'
import { openAccountsTab } from '@/mocks/openAccountsTab'
import { renderInApp } from '@/mocks/renderInApp'
import { fill, press } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import AccountDetailsBalance from './AccountDetailsBalance'
import { balancePoints } from './balancePoints'

/**
 * One reply with a part for each kind of account, such as `current` and `credit`, so it serves the
 * loan and the current account alike.
 */
const details = accountsFixtures.getAccountDetails.raw
const [loan] = accountsSample.credit
const path = `accounts/${loan.number}`

/**
 * The given replies are spread after the default details, so a test can replace those under the
 * same route.
 */
async function openLoan(permissions: Permission[], replies: Replies = {}) {
  const app = await openAccountsTab(
    { routeName: 'CreditAccounts' },
    { [`GET ${path}`]: details, ...replies },
    permissions,
  )
  await press(`account-${loan.number}`)
  return app
}

/**
 * Accepting is only a press: a name that the schema turns down sends nothing, and the tests rely
 * on that.
 */
async function rename(name: string) {
  await press('customize')
  await fill({ alertInput: name })
  await press('alertAccept')
}

// The vertical range takes in 0 and 1 beside the amounts: no amounts give 0 to 1, and -5 with -2
// gives -5 to 1. The text '3.5' comes out as a number.
test.each([
  { amounts: [], points: [], y: [0, 1] },
  { amounts: ['3.5', 20], points: [3.5, 20], y: [0, 20] },
  { amounts: [-5, -2], points: [-5, -2], y: [-5, 1] },
])('the chart draws $amounts as $points within $y', ({ amounts, points, y }) => {
  // All the dates are equal and the sort is stable, so the points keep the order in which the row
  // lists them.
  const { data, domain } = balancePoints(amounts.map(amount => ({ date: '2017-05-15', amount })))
  expect([data.map(point => point.y), domain.y]).toEqual([points, y])
})

// The days cross the end of a month, so sorting by the day's number alone would put the first of
// June too early.
test.each([
  ['newest', ['2017-06-01', '2017-05-31', '2017-05-30']],
  ['oldest', ['2017-05-30', '2017-05-31', '2017-06-01']],
])('the chart runs from the oldest day to the newest when the bank sends the %s first', (_, days) => {
  const { data } = balancePoints(days.map(date => ({ date, amount: 1 })))
  expect(data.map(({ date }) => date)).toEqual(['2017-05-30', '2017-05-31', '2017-06-01'])
})

test('an entry without an amount is no point at zero', () => {
  // Parsed from text to get nulls past the types. The amount of 0 is a real balance and stays; the
  // null amount and the null entry go.
  const entries = JSON.parse('[{ "date": "2017-05-15", "amount": 0 }, { "date": "2017-05-16", "amount": null }, null]')
  expect(balancePoints(entries).data).toEqual([{ x: 0, y: 0, date: '2017-05-15' }])
})

test('balances keep their sign, unknown ones are a dash, and without a link nothing is shared', async () => {
  // Inside loaded details one main and one pending balance are unknown, so both groups of rows are
  // tried.
  const balances = { accounting: -85, available: undefined, pendingCredit: undefined }
  const account = { details: { ...details.current, ...balances, report: undefined } }
  await renderInApp(<AccountDetailsBalance account={account} onSharePress={jest.fn()} />)
  expect(screen.getByText(/^-85[.,]00$/)).toBeOnTheScreen()
  expect(screen.getAllByText('-')).toHaveLength(1)
  expect(screen.queryByText(/^0[.,]00$/)).toBeNull()
  // Until this press the pending rows aren't found, which is why only the dash for `available`
  // counted above. The one for `pendingCredit` now makes it two, and a pending balance that is
  // really zero still reads 0.00.
  await press('pendingBalances')
  expect(screen.getAllByText('-')).toHaveLength(2)
  expect(screen.getAllByText(/^0[.,]00$/)).toHaveLength(1)
  expect(screen.queryByTestId('share')).toBeNull()
})

test('balances that could not be loaded do not read as zero', async () => {
  await renderInApp(<AccountDetailsBalance account={{}} onSharePress={jest.fn()} />)
  // One dash for each of the three default balances. Outside a page nothing is awaited, so no
  // placeholder takes their place.
  expect(screen.getAllByText('-')).toHaveLength(3)
  expect(screen.queryByText(/\d/)).toBeNull()
})

// The first row shows that the permission to report isn't enough for a share button on a credit.
test.each<[Permission[], string[]]>([
  [['reportAccountDetails'], []],
  [['personalizeAccount'], ['customize']],
  [['getCreditFinancialPlanReport'], ['financialReport']],
])('%j opens the buttons %j of a credit', async (permissions, buttons) => {
  await openLoan(permissions)
  const shown = screen.queryAllByTestId(/^(share|customize|financialReport)$/)
  expect(shown.map(({ props }) => props.testID)).toEqual(buttons)
})

// Only the first name is sent. The second is the present one, which `rename` leaves alone; the
// third is empty once trimmed; the fourth has 36 letters where 35 are allowed. In the last three
// the store keeps the old name.
test.each([
  { name: 'Carro', sent: [{ name: 'Carro' }], title: 'Carro' },
  { name: loan.name, sent: [], title: loan.name },
  { name: '  ', sent: [], title: loan.name },
  { name: 'a'.repeat(36), sent: [], title: loan.name },
])('the name "$name" sends $sent', async ({ name, sent, title }) => {
  const app = await openLoan(['personalizeAccount'], { [`PUT ${path}`]: {} })
  await rename(name)
  // Other requests are filtered out, so an empty list means that no rename was sent.
  expect(app.sent.filter(({ route }) => route === `PUT ${path}`).map(({ body }) => body)).toEqual(sent)
  expect(app.store.getState().accounts.entities[loan.number]?.name).toBe(title)
})

// The null becomes an empty text before it reaches the field as its default.
test('an account without a name is renamed from an empty field', async () => {
  await openLoan(['personalizeAccount'], { 'GET accounts': { credit: [{ ...loan, name: null }] } })
  await press('customize')
  expect(screen.getByTestId('alertInput')).toHaveDisplayValue('')
})

// A refusal is swallowed where the history is loaded, so the page doesn't fail. A lost connection
// is thrown on and fails the whole load, which brings up the button for a new try. The details
// arrive in both cases, so the balances are drawn.
test.each([
  { name: 'the bank refuses', reply: errorResponse({ error: { code: 2351 } }), retries: 0 },
  { name: 'a lost connection keeps back', reply: noConnection, retries: 1 },
])('without the history that $name there is no chart, and $retries new try', async ({ reply, retries }) => {
  const [{ number }] = accountsSample.current
  await openAccountsTab(
    { routeName: 'OrderAccounts' },
    {
      [`GET accounts/${number}/movements`]: { movements: [] },
      [`GET accounts/${number}`]: details,
      [`GET accounts/${number}/balance-history/last/6`]: reply,
    },
  )
  await press(`account-${number}`)
  expect(screen.getByTestId('pendingBalances')).toBeOnTheScreen()
  expect(screen.queryByTestId('chartDayBalance')).toBeNull()
  expect(screen.queryAllByTestId('retryList')).toHaveLength(retries)
})

test('details that failed can be asked for again', async () => {
  // Only the first request for the details fails, so the press on `retryList` brings them.
  const replies = { [`GET ${path}`]: jest.fn().mockReturnValueOnce(errorResponse({})).mockReturnValue(details) }
  await openLoan(['getAccountDetails'], replies)
  // After the failure the load no longer waits, so no placeholder may be left. Hidden elements are
  // included, or one that is kept from screen readers would go unnoticed.
  expect(screen.queryAllByTestId('placeholder', { includeHiddenElements: true })).toEqual([])
  await press('retryList')
  expect(screen.getByText(details.credit.component)).toBeOnTheScreen()
  expect(screen.queryByTestId('retryList')).toBeNull()
})

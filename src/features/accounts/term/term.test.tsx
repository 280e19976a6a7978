/*
 * Tests deposits through the app itself: the accounts tab is opened against canned bank replies,
 * and the checks read the screen and the requests that were sent. The list comes first, then the
 * operations from form to status, including reopening the form and failed loading. Two cases
 * render a component on its own, one for theme colours and one for a form option that the deposit
 * screen doesn't use.
 */
import { screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import type { Permission } from '@/api/Permissions'
import { askToConfirm, errorResponse, type Replies } from '@/mocks/cannedBank'
import { openAccountsTab } from '@/mocks/openAccountsTab'
import { renderInApp } from '@/mocks/renderInApp'
import { fill, press } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { Provider } from '@/theme/Provider'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { today } from '@/ui/dates/days'
import { dayText } from '@/utils/dateUtils'
import type { TermOperationType } from './params'
import TermOperationsForm from './TermOperationsForm'
import TermSubsection from './TermSubsection'

/**
 * `salary` comes first in the list, so it is the account a form starts with; the tests pick
 * `house` to prove that a choice counts. The rest serve as accounts in another currency than the
 * deposit's.
 */
const [salary, house, ...foreign] = accountsSample.current
const deposit = accountsSample.term[2]
const both: Permission[] = ['reinforceTermAccount', 'mobilizeTermAccount']
const path = (operation: TermOperationType) => `PUT accounts/${deposit.number}/term/${operation}`

const openList = (replies: Replies, permissions = both) =>
  openAccountsTab({ routeName: 'TermAccounts' }, replies, permissions)

/**
 * Opens the form by pressing the operation in the list, so the deposit must allow it. `replies`
 * are spread last and can replace the accounts. `orders` is a function because requests go on
 * being sent during the test; it keeps the bodies of the PUT requests.
 */
async function openForm(operation: TermOperationType, replies: Replies = {}) {
  const app = await openList({ 'GET accounts': { ...accountsSample, term: [deposit] }, ...replies })
  await press(operation)
  return { ...app, orders: () => app.sent.filter(({ route }) => route.startsWith('PUT')).map(({ body }) => body) }
}

describe('the list', () => {
  const { maturityDate: _, ...endless } = deposit

  test.each<[string, object, Permission[], string[]]>([
    ['both', deposit, both, ['reinforce', 'mobilize']],
    ['both, also without an end', endless, both, ['reinforce', 'mobilize']],
    ['the deposit allows one', { ...deposit, canReinforce: false }, both, ['mobilize']],
    ['the customer may run one', deposit, ['reinforceTermAccount'], ['reinforce']],
  ])('offers the operations that deposit and customer allow: %s', async (_, listed, permissions, offered) => {
    await openList({ 'GET accounts': { term: [listed] } }, permissions)
    // The ids come in the order of the screen, so this also checks that reinforcing stands before
    // mobilising.
    expect(screen.getAllByTestId(/^(reinforce|mobilize)$/).map(({ props }) => props.testID)).toEqual(offered)
  })

  test('shows how much of the term has passed', async () => {
    const inDays = (days: number) => dayText(dayjs().add(days, 'day'))
    // 100 days of 400 have passed, which makes the 25 expected below. `paydays` is 0 to check that
    // a zero is printed and not taken for a missing value.
    const running = { ...deposit, paydays: 0, constitutionDate: inDays(-100), maturityDate: inDays(300) }
    await openList({ 'GET accounts': { term: [running] } })
    expect(screen.getByRole('progressbar', { name: 'Term elapsed' })).toHaveAccessibilityValue({ now: 25 })
    expect(screen.getByTestId('termSubsection')).toHaveTextContent(/^Term \(days\)0Interest rate1\.25%/)
  })
})

// The same deposit is drawn in a theme with white ink and in one with dark ink. In the second the
// button's text takes the primary colour, not the ink of the figures.
test.each([
  { edition: 'morv', ink: 'white', buttonInk: 'white' },
  { edition: 'triona', ink: 'dark', buttonInk: 'primary' },
] as const)("in $edition a deposit's terms can be read on the gradient", async ({ edition, ink, buttonInk }) => {
  const theme = themeCreator(themes[edition])
  const start = () => {}
  await renderInApp(
    <Provider theme={theme}>
      <TermSubsection data={deposit} canReinforce canMobilize={false} reinforceAction={start} mobilizeAction={start} />
    </Provider>,
  )
  expect(screen.getByText('1.25%')).toHaveStyle({ color: theme.color(ink) })
  expect(screen.getByText('Reinforce')).toHaveStyle({ color: theme.color(buttonInk) })
})

describe('an operation', () => {
  test('takes the account that was chosen among those in its currency, and sums up what it sent', async () => {
    const { orders, sent } = await openForm('reinforce', { [path('reinforce')]: askToConfirm() })
    await press('accountBanner')
    expect(screen.queryByTestId(`account-${foreign[0].number}`)).toBeNull()
    await press(`account-${house.number}`)
    // Digits are typed as cents: 12345 becomes 123.45.
    await fill({ amount: '12345' })
    await press('submit')

    // The date was left empty, and is sent as today.
    expect(orders()).toEqual([{ currency: 'EUR', date: today(), amount: 123.45, accountToDebit: house.number }])
    expect(screen.getByTestId('summary')).toHaveTextContent(
      new RegExp(`^${house.number}EUR${house.name}TO${deposit.number}DATE${today()}AMOUNT123[.,]45`),
    )

    // Going back must keep the chosen account and must not load the accounts again, so the number
    // of requests stays the same.
    const asked = sent.length
    await press('back')
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(house.name, { exact: false })
    expect(sent).toHaveLength(asked)
  })

  test.each([
    ['reinforce', 'FROM', 'TO', 'SOURCE ACCOUNT'],
    ['mobilize', 'TO', 'FROM', 'DESTINATION ACCOUNT'],
  ] as const)('to %s says where the money comes from and where it goes', async (operation, other, own, title) => {
    // Nothing has been chosen yet, so the banner shows the first account. It must not name the
    // deposit, which has its own place with the opposite caption.
    await openForm(operation)
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(new RegExp(`^${other}.*${salary.name}`))
    expect(screen.getByTestId('accountBanner')).not.toHaveTextContent(deposit.name, { exact: false })
    for (const text of [own, deposit.name]) expect(screen.getByText(text)).toBeOnTheScreen()
    await press('accountBanner')
    expect(screen.getByText(title)).toBeOnTheScreen()
  })

  // An empty entry leaves the initial 0, which is refused. 500001 stands for 5,000.01, one cent
  // above the deposit's balance.
  test.each([
    ['', /^Amount .* than 0$/],
    ['500001', /^Amount .* 5,000.00$/],
  ])('refuses the amount %j', async (digits, message) => {
    const { orders } = await openForm('reinforce')
    if (digits) await fill({ amount: digits })
    await press('submit')
    expect(screen.getByText(message)).toBeOnTheScreen()
    expect(orders()).toEqual([])
  })

  test('another amount ends a total mobilisation', async () => {
    await openForm('mobilize')
    await press('mobilization')
    expect(screen.getByTestId('mobilization')).toBeChecked()
    // The switch had filled in the whole balance. Typing 1.00 differs from it, so the switch goes
    // off while the typed amount stays.
    await fill({ amount: '100' })
    expect(screen.getByTestId('mobilization')).not.toBeChecked()
    expect(screen.getByTestId('amount')).toHaveDisplayValue(/^1[.,]00$/)
  })

  // The balance goes from 5,000 to 2,500 with a typed amount, then to 0 with a total mobilisation.
  test("reopened from its status, it mobilises the deposit's present balance, and none of a closed one", async () => {
    let balance = deposit.balance
    // A function, so that each load sees the balance as the orders have left it. At 0 the deposit
    // drops out of the list.
    const { orders } = await openForm('mobilize', {
      'GET accounts': () => ({ current: [salary], term: balance ? [{ ...deposit, balance }] : [] }),
      // Takes 2,500 whatever the request says, which matches both orders sent here.
      [path('mobilize')]: () => {
        balance -= 2500
        return { accountCredited: salary.number, interestCredited: 1.5 }
      },
    })
    await fill({ amount: '250000' })
    await press('submit')
    expect(screen.getByText(/^1[.,]50 EUR$/)).toBeOnTheScreen()

    // Reopens the form from the status. The route still carries the record with 5,000, so the
    // 2,500 sent next proves that the switch uses the reloaded balance.
    await press('transactionLeft')
    await press('mobilization')
    await press('submit')
    expect(orders()[1]).toEqual({ currency: 'EUR', date: today(), amount: 2500, accountToCredit: salary.number })

    await press('transactionLeft')
    expect(screen.getByText('This deposit no longer allows this operation')).toBeOnTheScreen()
  })

  test("can't go on without an account in the deposit's currency", async () => {
    await openForm('mobilize', { 'GET accounts': { current: foreign, term: [deposit] } })
    expect(screen.getByText('None of your current accounts can be used for this')).toBeOnTheScreen()
  })

  test('offers a new try when the accounts could not be loaded', async () => {
    // Fails once, then succeeds. Requests for term accounts are answered apart, so they neither
    // fail nor use up the failure.
    const current = jest.fn().mockReturnValueOnce(errorResponse({})).mockReturnValue(accountsSample)
    await openForm('mobilize', {
      'GET accounts': ({ query }) => (query.type === 'term' ? { term: [deposit] } : current()),
    })
    await press('emptyStateLink')
    expect(screen.getByTestId('submit')).toBeEnabled()
  })
})

test('a forced total mobilisation submits its fixed amount', async () => {
  const onSubmit = jest.fn()
  // The balance equals the fixed amount, which is still within the limit. The field can't be
  // edited and there is no switch, so the initial value is what gets submitted.
  const fixed = { forceTotalMobilization: true, useIntegerAmount: true, initialValue: 125, currentBalance: 125 }
  await renderInApp(
    <TermOperationsForm
      operationType="mobilize"
      currency="EUR"
      banner={null}
      subject={null}
      onSubmit={onSubmit}
      {...fixed}
    />,
  )
  expect(screen.queryByTestId('mobilization')).toBeNull()
  await press('submit')
  expect(onSubmit).toHaveBeenCalledWith({ amount: 125, date: today(), isTotalMobilization: true })
})

/*
 * Runs the scheduled transfer screens against a canned bank, checking both what is shown and which
 * requests were sent, in their order. The open helper renders a navigator for a logged-in customer
 * and waits for the replies to settle; a test overrides just the replies, rights, navigator or
 * setting it is about. Rows are compared by transfer number, read back from their test ids.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { errorResponse, type Replies, type SentRequest } from '@/mocks/cannedBank'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getExternalScheduledTransfersSPTR, getInternalScheduledTransfers } from '@/mocks/replies/transfers'
import { loggedIn, savedProfile, systemSpecsFixtures } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { ScheduledTransferRouter } from './ScheduledTransfers'
import ScheduledTransfersScreen from './ScheduledTransfersScreen'

const [first, second] = accountsSample.current.map(({ number }) => number)
/**
 * The sample's first transfer runs once and has number 1, the second recurs and has number 2; the
 * expected rows below rely on that.
 */
const [oneOff, recurring] = getInternalScheduledTransfers.scheduledTransfers
const internalOf = (account?: string) => `GET transfers/${account}/internal/scheduled`
const refusal = errorResponse({ error: { code: 2310, coreMessages: ['Already carried out'] } })

/**
 * The given replies are spread last, so one for the same route replaces the default. Passing an
 * empty config leaves scheduledTransfers unset, which is how a bank without that setting is tried.
 */
async function open({
  replies = {} as Replies,
  permissions = ['getScheduledInternalTransfers', 'getScheduledExternalTransfers'],
  navigator = ScheduledTransferRouter,
  config = { scheduledTransfers: ['internal', 'SPTR'] } as { scheduledTransfers?: string[] },
} = {}) {
  const system = { config: { api: systemSpecsFixtures.config.api, paginationLimit: 20, ...config } }
  const app = await renderScreens(navigator, {
    state: { ...loggedIn(savedProfile({}, { permissions })), system },
    replies: {
      'GET accounts': { current: accountsSample.current },
      'GET beneficiaries': { beneficiaries: [{ id: '7', name: 'Rui', reference: oneOff.destinationAccount }] },
      [internalOf(first)]: getInternalScheduledTransfers,
      ...replies,
    },
  })
  await settle()
  return { ...app, routes: () => app.sent.map(({ route }) => route) }
}

/**
 * The hyphen in the pattern keeps out the lists themselves, whose ids begin with
 * scheduledTransfers-. From scheduledTransfer-5 the split takes 5.
 */
const rows = () => screen.queryAllByTestId(/^scheduledTransfer-/).map(row => row.props.testID.split('-')[1])

async function chooseAccount(number?: string) {
  await press('accountBanner')
  await press(`account-${number}`)
}

test('rows name their beneficiary and the day on which they run next', async () => {
  const { routes } = await open()
  expect(routes()).toEqual(['GET accounts', 'GET beneficiaries', internalOf(first)])
  // Nested texts are joined without spaces, so this one pattern also checks the order:
  // description, date, payee, amount.
  expect(screen.getByTestId('scheduledTransfer-1')).toHaveTextContent(/^Prenda2019-11-05RRui50.00/)
  expect(screen.getByTestId('scheduledTransfer-2')).toHaveTextContent(/^Renda2019-11-20 \/ 2020-10-20/)
})

test.each([
  { tab: 'internal', path: 'internal', system: {} },
  { tab: 'SPTR', path: 'national', system: { system: 'SPTR' } },
])('refused beneficiaries stop nothing, and the list "$tab" is paged to its end', async ({ tab, path, system }) => {
  const [one, two] = getExternalScheduledTransfersSPTR.scheduledTransfers
  // A request without an offset gets the first transfer and b as the offset to ask for next; a
  // request with one gets the second transfer, and the paging ends.
  const pages = ({ query }: SentRequest) =>
    query.offset ? { scheduledTransfers: [two], offset: '' } : { scheduledTransfers: [one], offset: 'b' }
  const replies = { 'GET beneficiaries': refusal, [`GET transfers/${first}/${path}/scheduled`]: pages }
  // The unknown type is dropped when the tabs are made, which leaves the one tab under test.
  const { sent } = await open({ replies, config: { scheduledTransfers: ['unheard-of', tab] } })
  // Opening has already fetched the first page. The first scroll to the end fetches the second,
  // and the other must send nothing, or a third query would turn up below.
  for (const _ of [1, 2]) {
    await fireEvent(screen.getByTestId(`scheduledTransfers-${tab}`), 'endReached')
    await settle()
  }

  expect(rows()).toEqual(['5', '6'])
  expect(screen.getByTestId('scheduledTransfer-5')).toHaveTextContent(one.destinationAccount, { exact: false })
  // The first two requests are those for accounts and beneficiaries; only the list's own are
  // compared.
  expect(sent.slice(2).map(({ query }) => query)).toEqual([
    { ...system, limit: '20' },
    { ...system, limit: '20', offset: 'b' },
  ])
})

test('a late page of the account left behind is dropped', async () => {
  // The first account's reply stays pending until the test calls answer, which late replaces with
  // the promise's resolver.
  let answer = (_: unknown) => {}
  const late = () => new Promise(resolve => (answer = resolve))
  await open({ replies: { [internalOf(first)]: late, [internalOf(second)]: { scheduledTransfers: [recurring] } } })
  await chooseAccount(second)
  // By now the second account is chosen, so this transfer, number 1, belongs to a list no longer
  // shown and must not join row 2.
  answer({ scheduledTransfers: [oneOff] })
  await settle()
  expect(rows()).toEqual(['2'])
})

test("after a cancellation the banner's account is listed again, and never the cancelled row", async () => {
  // Each request for the list takes the next answer: first the transfer, then a refusal. As the
  // second listing brings no rows, a row 2 seen at the end could only be the old one kept.
  const answers = [{ scheduledTransfers: [recurring] }, refusal]
  const { sent, routes } = await open({
    replies: { [internalOf(second)]: () => answers.shift(), 'DELETE transfers/scheduled': {} },
  })
  await chooseAccount(second)
  await press('deletescheduledTransfer')
  expect(sent.at(-1)?.body).toEqual({ transferNumber: '2' })
  expect(screen.getByTestId('statusResult')).toHaveTextContent(/^Scheduled transfer cancellation/)

  await press('transactionLeft')
  // Starts just after the cancellation request. The second account is the one asked for again,
  // which shows that the chosen account outlived the visit to the status.
  const askedSince = routes().slice(routes().indexOf('DELETE transfers/scheduled') + 1)
  expect(askedSince).toEqual([internalOf(second), 'GET accounts', 'GET beneficiaries'])
  // A refused list has no rows, but it must not claim that there are no transfers either.
  expect(rows()).toEqual([])
  expect(screen.queryByText('There are no scheduled transfers')).toBeNull()
})

test('a refused cancellation says why, and offers no receipt', async () => {
  await open({ replies: { 'DELETE transfers/scheduled': refusal } })
  await press('scheduledTransfer-1')
  await press('cancelScheduledTransfer')
  expect(screen.getByTestId('statusResult')).toHaveTextContent('Scheduled transfer cancellationwas not successful')
  expect(screen.getByText('Already carried out')).toBeOnTheScreen()
  expect(screen.queryByTestId('share')).toBeNull()
})

test('a transfer without its number is listed, but cannot be cancelled', async () => {
  // The null entry must not break the list, and the transfer after it must still be shown and open
  // its details.
  await open({ replies: { [internalOf(first)]: { scheduledTransfers: [null, { ...oneOff, transferNumber: null }] } } })
  await fireEvent.press(screen.getByText('Prenda'))
  expect(screen.getByTestId('modalClose')).toBeOnTheScreen()
  // Hidden elements are searched too, so that a delete button waiting behind the row would be
  // found.
  const cancelling = /^(deletescheduledTransfer|cancelScheduledTransfer)$/
  expect(screen.queryAllByTestId(cancelling, { includeHiddenElements: true })).toEqual([])
})

test.each([
  { config: { scheduledTransfers: ['SPTR', 'internal'] }, tabs: ['SPTR', 'internal'] },
  { config: {}, tabs: ['internal', 'national', 'SPTR'] },
])('with $config the tabs are $tabs, whatever the rights', async ({ config, tabs }) => {
  // This right opens neither kind of list, yet the tabs must follow the setting alone.
  await open({ config, permissions: ['getBeneficiaryList'] })
  expect(screen.queryAllByRole('tab').map(tab => tab.props.testID)).toEqual(tabs.map(tab => `tab-${tab}`))
})

/**
 * Calls the refresh handler straight from the list's props, in place of a real pull gesture.
 */
const pull = () => screen.getByTestId('scheduledTransfers-internal').props.refreshControl.props.onRefresh()

// Each case names one way for the customer to ask for the list, the bank's reply and the rows that
// follow. The refused case also expects its message.
test.each([
  { by: 'a pull', ask: () => act(pull), reply: getInternalScheduledTransfers, shown: ['1', '2'] },
  {
    by: 'a press',
    ask: () => press('askList'),
    reply: refusal,
    shown: [],
    text: 'You have no access to this information',
  },
  { by: 'another account', ask: () => chooseAccount(second), reply: { scheduledTransfers: [recurring] }, shown: ['2'] },
])('without its right a list waits for $by, and is not called empty before', async each => {
  // Both accounts get the same reply, so a case needs no knowledge of which one its action asks
  // for.
  const replies = { [internalOf(first)]: each.reply, [internalOf(second)]: each.reply }
  const { routes } = await open({ permissions: ['getScheduledExternalTransfers'], replies })
  // No list was requested on opening, since the right for internal transfers is lacking.
  expect(routes()).toEqual(['GET accounts', 'GET beneficiaries'])
  expect(screen.queryByText('There are no scheduled transfers')).toBeNull()
  await each.ask()
  await settle()
  expect(rows()).toEqual(each.shown)
  if (each.text) expect(screen.getByText(each.text)).toBeOnTheScreen()
})

test('nothing can be cancelled in a consultation', async () => {
  // Mounts the same screen under the consultation's route, whose params turn isQueryOnly on.
  const navigator = createStackNavigator({
    TransfersScheduledQuery: { screen: ScheduledTransfersScreen, params: { isQueryOnly: true } },
  })
  await open({ navigator })
  await press('scheduledTransfer-2')
  expect(screen.getByText('mensal')).toBeOnTheScreen()
  expect(screen.queryByTestId(/^(deletescheduledTransfer|cancelScheduledTransfer)$/)).toBeNull()
})

/*
 * Runs an order from form to summary to status on a small sample stack, with canned replies in
 * place of the bank. The flow's three screens are local, but the summary and status kit, the back
 * handler and the confirmation selector are the app's own, so the tests cover how these work
 * together through the store and the navigation state. `toSummary` sends a first order and returns
 * the tools for the rest: `confirm` presses the button, `back` presses the hardware button and
 * `route` names the current screen. The last test mounts a status beside the accounts instead, to
 * follow its second way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { BackHandler, TextInput } from 'react-native'
import { DBackHandlerContainer } from '@/app/BackHandlerContainer'
import { AccountsRouter } from '@/features/accounts/Accounts'
import { getSelectedAccountId } from '@/features/accounts/selectors'
import { setSelectedAccount } from '@/features/accounts/types'
import { DConfirmationSelectorContainer } from '@/features/orders/confirmation/ConfirmationSelectorContainer'
import { errorResponse, type Replies, timeOut } from '@/mocks/cannedBank'
import { renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { navigate, reset } from '@/navigation/actions'
import { createDrawerNavigator } from '@/navigation/createDrawerNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { useAnyParams, useNavigation } from '@/navigation/hooks'
import { getParkedConfirmation, transactional } from '@/reducers/confirmations'
import StatusScreen from './StatusScreen'
import SummaryScreen from './SummaryScreen'

/**
 * Shared by the tests of this file, which count its calls to tell whether a way out was taken.
 */
const onWayOut = jest.fn()

/**
 * Keeps the amount in its own state, so an empty field after an order proves that the form was
 * mounted anew and not merely uncovered.
 */
function Form() {
  const [amount, setAmount] = useState('')
  return <TextInput testID="amount" value={amount} onChangeText={setAmount} />
}

/**
 * One row has an empty value and the other entry is `false`, as a condition in a list would leave
 * it. The expected text shows the first as a dash and nothing for the second.
 */
function Summary() {
  const rows = [{ label: 'Note', value: '' }, false] as const
  const expenses = [{ description: '', amount: 1.5, currency: 'EUR' }]
  return <SummaryScreen title="Transfer" steps={2} expenses={expenses} optionalData={rows} />
}

/**
 * Gets its parameters from the bank's reply to the confirmation: a reply with `number: '77'` shows
 * 77 here, and one with `crashes: true` makes the render throw.
 */
function Status() {
  const { dispatch } = useNavigation()
  const { number, crashes } = useAnyParams<{ number: string; crashes: boolean }>()
  if (crashes) throw new Error('A status that fails')
  function leave() {
    onWayOut()
    // Puts a lone form in the flow's stack, so that neither the summary nor the status is left to
    // go back to.
    dispatch(reset('SampleFlow', [{ routeName: 'SampleForm' }]))
  }
  return (
    <StatusScreen
      message="Transfer"
      details={[{ label: 'Number', value: number }]}
      wayOut={{ title: 'Transfers', onPress: leave }}
      receipt={{ fileName: number }}
    />
  )
}

const Flow = createStackNavigator({
  SampleForm: { screen: Form },
  SampleSummary: { screen: Summary },
  SampleStatus: { screen: Status },
})
/**
 * Carries the router of `Flow`, so that the outer stack can nest the flow's routes below
 * `SampleFlow` although other components are mounted around it.
 */
const Content = Object.assign(
  function Content() {
    return (
      <>
        <DBackHandlerContainer />
        <Flow />
        <DConfirmationSelectorContainer />
      </>
    )
  },
  { router: Flow.router },
)
const navigator = createStackNavigator({ SampleFlow: { screen: Content } })

/**
 * A reply that asks for a confirmation before the order is carried out. `more` is spread last, so
 * a test can replace the types or add what a type needs.
 */
const asking = (transactionId: string, more?: object) => ({
  confirmation: {
    transactionId,
    confirmationTypes: ['validationOnly'],
    confirm: { path: 'confirm', method: 'POST' },
    ...more,
  },
})

/**
 * Brings the app to the summary of order `a`. The given replies come after the default one for
 * `POST a`, so a test can replace that as well.
 */
async function toSummary(replies: Replies) {
  // The spy has to be in place before the render, since the back listener is registered during it.
  const onBack = jest.spyOn(BackHandler, 'addEventListener')
  const app = await renderScreens(navigator, {
    state: loggedIn(),
    replies: { 'POST a': asking('a'), ...replies },
  })
  // The first listener registered is taken for the app's back handler, so nothing that adds one
  // may be mounted ahead of it.
  const pressBack = onBack.mock.calls[0]?.[1]
  const status = { routeName: 'SampleStatus' } as const
  async function send(url: string, summary: 'SampleSummary' | 'SampleElsewhere') {
    const meta = { summary: { routeName: summary }, status }
    await act(() => app.store.dispatch(transactional({ type: url, request: { url, method: 'POST' }, meta })))
    await settle()
  }
  // Typed before the order is sent, so that later an empty field can be told from one that was
  // never filled.
  await fireEvent.changeText(screen.getByTestId('amount'), '100')
  await send('a', 'SampleSummary')

  return {
    ...app,
    send,
    // Reads the store at the time of the call, as the route changes after this object is returned.
    route: () => getCurrentRoute(app.store.getState().nav).routeName,
    back: () => act(async () => void pressBack?.({ type: 'hardwareBackPress', timeStamp: 0 })),
    async confirm() {
      await fireEvent.press(screen.getByTestId('confirm'))
      await settle()
    },
  }
}

// The spies are restored, but `onWayOut` lives as long as the file: without clearing, its calls
// would add up across tests.
afterEach(() => {
  jest.restoreAllMocks()
  onWayOut.mockClear()
})

test('a summary shows its rows, and its status the result and the receipt', async () => {
  const { confirm } = await toSummary({ 'POST confirm': { number: '77', report: { path: 'r', method: 'GET' } } })
  // Anchored at both ends, so an extra row or a stray "false" fails the test. The amount 1.5 may
  // have a point or a comma, depending on the locale.
  expect(screen.getByTestId('summary')).toHaveTextContent(/^EXPENSES1[.,]50 EURNOTE-Confirm$/)
  await confirm()
  expect(screen.getByTestId('statusResult')).toHaveTextContent('Transfercompleted successfully')
  expect(screen.getByText('77')).toBeOnTheScreen()
  expect(screen.getByTestId('share')).toBeOnTheScreen()
})

test('a refusal says what is wrong and why, gives no receipt, and back leads to the summary', async () => {
  // The messages include a `null`, which must neither crash the warnings nor hide the text after
  // it.
  const error = { code: 2381, coreMessages: [null, 'E-17 destAcc'] }
  // The refusal does bring a report link, so the missing share button is due to the failure and
  // not to a missing link.
  const refusal = errorResponse({ error, report: { path: 'r' } })
  const { confirm, back, route } = await toSummary({ 'POST confirm': refusal })
  await confirm()
  expect(screen.getByText('IBAN or NIB are not supported')).toBeOnTheScreen()
  expect(screen.getByText('E-17 destAcc')).toBeOnTheScreen()
  expect(screen.queryByTestId('share')).toBeNull()
  await back()
  expect(route()).toBe('SampleSummary')
})

// The crashed status throws before its header can hand over a way out, hence 0 calls, yet back
// must still reach the form. An unknown outcome counts as finished here, unlike a refusal: going
// back to the summary would invite a second order.
test.each([
  { name: 'a success', reply: {}, waysOut: 1 },
  { name: 'a pending order', reply: { pending: {} }, waysOut: 1 },
  { name: 'an unknown outcome', reply: timeOut, waysOut: 1 },
  { name: 'a status that crashed', reply: { crashes: true }, waysOut: 0 },
])('back from $name leads to an empty form', async ({ reply, waysOut }) => {
  // React logs an error that a component throws, which would clutter the output of the crashing
  // case.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const { confirm, back, route } = await toSummary({ 'POST confirm': reply })
  await confirm()
  expect(screen.queryByTestId('share')).toBeNull()
  await back()
  expect(onWayOut).toHaveBeenCalledTimes(waysOut)
  expect(route()).toBe('SampleForm')
  expect(screen.getByTestId('amount')).toHaveDisplayValue('')
})

// The reply's own fields make up the outcome that must survive the crash. A one-time code has to
// be shown too, as the screen meant to show it is gone.
test.each([
  { name: 'a success', reply: { oneTimeCode: '123456789' }, tells: ['Your operation was carried out', '123456789'] },
  { name: 'a pending order', reply: { pending: {}, paymentId: {} }, tells: ['Your operation is pending'] },
  { name: 'an unknown outcome', reply: { error: { unknownOutcome: true } }, tells: [/is not known/] },
  { name: 'a batch', reply: { approvalStatus: [5] }, tells: [/is not known/] },
  { name: 'a refusal', reply: { error: { code: 2302 } }, tells: ['Service unavailable'] },
])('the status of $name tells the outcome when it crashes', async ({ reply, tells }) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const { confirm } = await toSummary({ 'POST confirm': { crashes: true, ...reply } })
  await confirm()
  for (const text of tells) expect(screen.getByText(text)).toBeOnTheScreen()
})

// The promise never settles, which keeps the order under way for the whole test.
test('back does nothing while the order is under way', async () => {
  const { confirm, back, route } = await toSummary({ 'POST confirm': () => new Promise(() => {}) })
  await confirm()
  await back()
  expect(route()).toBe('SampleSummary')
})

// Order `b` names another summary, so the one for `a` stays on screen while the parked
// confirmation is no longer its own. Pressing confirm must send nothing: the list of sent requests
// ends with `POST b`.
test("a summary does not confirm the order that has taken its own one's place", async () => {
  const { send, confirm, sent, store } = await toSummary({ 'POST b': asking('b') })
  await send('b', 'SampleElsewhere')
  await confirm()
  expect(sent.map(({ route }) => route)).toEqual(['POST a', 'POST b'])
  expect(store.getState().errors.global.message).toBe('This order is no longer open')
})

/**
 * Both parameters are `unknown`, so that malformed cards can be passed without casts.
 */
const card = (template: unknown, positions: unknown) => ({
  confirmationTypes: ['coordinatesCard'],
  coordinatesCard: { template, positions },
})

// Malformed or unfamiliar requests must clear the parked confirmation and leave one message, with
// the summary still standing. The last case has a string where a list of cells belongs, which
// makes the selector itself throw.
test.each([
  { name: 'null for its types', asks: { confirmationTypes: null } },
  { name: 'no types', asks: { confirmationTypes: undefined } },
  { name: 'a type that is new to it', asks: { confirmationTypes: ['otp', 'faceScan'] } },
  { name: 'a key without positions', asks: { confirmationTypes: ['otp', 'confirmationKey'], confirmationKey: null } },
  { name: 'a card without a template', asks: card(null, [{ row: 'A', column: '1', positions: [1] }]) },
  { name: 'a cell without positions', asks: card({ cellSize: 3 }, [{ row: 'A', column: '1', positions: null }]) },
  { name: 'what crashes the selector', asks: card({ cellSize: 3 }, 'A1'), crashes: true },
])('a confirmation with $name is given up, and costs nothing else', async ({ asks, crashes = false }) => {
  // Silences the log and also serves as evidence: an error may be logged in the crashing case and
  // in no other.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {})
  const { store } = await toSummary({ 'POST a': asking('a', asks) })
  expect(logged.mock.calls.length > 0).toBe(crashes)
  expect(getParkedConfirmation(store.getState())).toBeUndefined()
  expect(store.getState().errors.global.coreMessages).toHaveLength(1)
  expect(screen.getByTestId('summary')).toBeOnTheScreen()
})

/**
 * The order of the samples matters: `salary` is the first current account and `home` the second,
 * so the two can be told apart after the way on.
 */
const [salary, home] = accountsSample.current
const [deposit] = accountsSample.term
const toDeposits = { title: 'Deposits', to: { routeName: 'TermAccounts' } } as const
const reinforcement = { operationType: 'reinforce', accountType: 'term', termAccount: deposit } as const

// `left` is what was open in the accounts beforehand. It must not show again when the status leads
// there, so `shown` names the list and not the details or the form.
test.each([
  {
    name: "the movements of the account that paid, and not another's details",
    ways: { paidFrom: home.number },
    left: navigate('OrderAccountsDetails'),
    shown: 'OrderAccountsMovements',
  },
  {
    name: "the deposits, and not one's half-filled form",
    ways: { onward: toDeposits },
    left: navigate('TermAccountsOperations', reinforcement),
    shown: 'TermAccountsMovements',
  },
])('a status leads on to $name', async ({ ways, left, shown }) => {
  const SampleStatus = () => <StatusScreen message="Order" wayOut={{ title: 'Orders', onPress: onWayOut }} {...ways} />
  const screens = { SampleStatus: { screen: SampleStatus }, Accounts: { screen: AccountsRouter } }
  const { store } = await renderScreens(createDrawerNavigator(screens, { contentComponent: () => null }), {
    state: loggedIn(savedProfile({}, { permissions: ['getAccounts'] })),
    replies: { 'GET accounts': accountsSample },
  })
  // First leaves a screen behind in the accounts, then opens the status over it.
  for (const action of [left, navigate('SampleStatus', { status: 'success' })]) {
    await act(async () => void store.dispatch(action))
    await settle()
  }
  // Selects the account that did not pay. With `paidFrom` the selection must change to `home`, and
  // without it `salary` must remain.
  store.dispatch(setSelectedAccount(salary.number, 'current'))
  // The way out has no position and so stands at the left, which puts the second way at the right.
  await fireEvent.press(screen.getByTestId('transactionRight'))
  await settle()
  expect(onWayOut).toHaveBeenCalledTimes(1)
  expect(getCurrentRoute(store.getState().nav).routeName).toBe(shown)
  expect(getSelectedAccountId(store.getState(), 'current')).toBe(ways.paidFrom ?? salary.number)
})

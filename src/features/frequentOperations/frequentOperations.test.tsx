/*
 * Checks the saved operations through a mock store and through rendered screens. Each test gives a
 * customer some permissions and the bank some canned replies, keyed by method and path, then acts
 * and looks at the screen or at `sent`, which records the requests in order. Together they cover
 * what is asked for, what is sent on saving, who may delete, how refusals are told and where a
 * saved payment leads.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { type Permission, Permissions } from '@/api/Permissions'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { loggedIn, savedProfile, systemSpecsFixtures } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getPaymentsFrequentOperations, savedLists } from './actions'
import SavedPaymentsScreen from './SavedPaymentsScreen'
import SavedTransfersScreen from './SavedTransfersScreen'
import { SaveOperationButton } from './SaveOperationButton'
import { loadSavedPayments, reusePayment } from './savedPayments'
import TransfersFrequentOperationsScreen from './TransfersFrequentOperationsScreen'
import type { SavedPayment } from './types'

/**
 * A logged-in state in which the permissions are the part that a test varies.
 */
const holding = (...permissions: Permission[]) => loggedIn(savedProfile({}, { permissions }))

/**
 * The single entry has the id '1' in every list made here, so entries of two lists share an id, as
 * can happen at the bank. `fields` comes last and may replace the amount.
 */
const listOf = (description: string, fields: object) => ({
  frequentOperations: [{ id: '1', description, creationDate: '2020-02-14', fields: { amount: 1234.5, ...fields } }],
})
const refused = errorResponse({ error: { code: 2310 } })

/**
 * Puts the component on a route of its own, since the screens under test navigate.
 */
const show = (Sample: () => ReactNode, permissions: Permission[], replies: Replies) =>
  renderScreens(createSwitchNavigator({ Sample: { screen: Sample } }), { replies, state: holding(...permissions) })

/**
 * The permissions are read from the table under test, so the names aren't repeated here.
 */
const { internal, national, taxesTransfer } = savedLists
/**
 * Account 0002 is Marta's, so School shows her name, while Rent at 0001 matches no beneficiary and
 * shows its account.
 */
const transfers = {
  'GET transfers/internal/frequent': listOf('Rent', { destinationAccount: '0001' }),
  'GET transfers/national/frequent': listOf('School', { destinationAccount: '0002' }),
  'GET beneficiaries': { beneficiaries: [{ id: 7, name: 'Marta', reference: '0002' }] },
  'DELETE transfers/internal/frequent': {},
}
/**
 * International may not be listed, so it needs no reply. Deletion is granted for internal alone,
 * which leaves one delete button on the screen for the tests to press.
 */
const rights = [internal.permissions.list, national.permissions.list, internal.permissions.remove]

test('only the lists that the customer may see are asked for', async () => {
  const replies = { 'GET transfers/taxes/frequent': {} }
  // The customer may also list internal and national transfers, but those aren't among the
  // payments, so a single request is left.
  const { store, sent } = mockStore({ state: holding(taxesTransfer.permissions.list, ...rights), replies })
  await store.dispatch(getPaymentsFrequentOperations())
  expect(sent.map(({ route }) => route)).toEqual(['GET transfers/taxes/frequent'])
})

test.each([
  { kind: 'phonePayment', route: 'POST payments/phone-charges/frequent', amount: 20 },
  { kind: 'taxesTransfer', route: 'POST transfers/taxes/frequent', amount: 20 },
  { kind: 'international', route: 'POST transfers/international/frequent', amount: '20.00' },
] as const)('$kind saves the text "20.00" as $amount', async ({ kind, route, amount }) => {
  // The thirteen-letter kind aside, no permissions are set, as the request itself checks none.
  const { store, sent } = mockStore({ replies: { [route]: { id: '1' } } })
  await store.dispatch(savedLists[kind].save({ amount: '20.00' }, 'Rui'))
  expect(sent.map(({ body }) => body)).toEqual([{ description: 'Rui', fields: { amount } }])
})

// biome-ignore format: one line for each
test.each([
  { kind: 'service', lacks: '', asked: ['services/frequent', 'services/entities', 'charge-phone-account/frequent', 'charge-phone-account/entities', 'phone-charges/frequent', 'phone-charges/entities'] },
  { kind: 'service', lacks: 'getServiceEntities frequentPaymentsPhoneCharges', asked: ['services/frequent', 'charge-phone-account/frequent', 'charge-phone-account/entities'] },
  { kind: undefined, lacks: '', asked: ['charge-phone-account/frequent', 'phone-charges/frequent', 'taxes/frequent', 'transfers/taxes/frequent', 'services/frequent', 'phone-charges/entities', 'charge-phone-account/entities', 'services/entities'] },
  { kind: 'taxes', lacks: '', asked: ['taxes/frequent', 'transfers/taxes/frequent'] },
  { kind: 'taxes', lacks: 'listFrequentTransfersTaxes', asked: ['taxes/frequent'] },
  { kind: 'taxes', lacks: 'frequentTaxesPayments', asked: ['transfers/taxes/frequent'] },
] as const)('the $kind form asks in order for each list that may be seen, without "$lacks"', async ({ kind, lacks, asked }) => {
  // `lacks` holds names of permissions parted by spaces, and each is taken out of the full set.
  const permissions = Object.values(Permissions).filter(name => !lacks.split(' ').includes(name))
  // With both phone kinds among the service payments, the service form has to ask for their lists
  // as well.
  const system = { config: { api: systemSpecsFixtures.config.api, servicePayments: ['phonePayment', 'phoneAccount'] } }
  // 'taxes/frequent' becomes 'GET payments/taxes/frequent', while 'transfers/taxes/frequent' just
  // gains its method.
  const routes = asked.map(path => (path.startsWith('transfers') ? `GET ${path}` : `GET payments/${path}`))
  // Empty replies are enough: no list has rows, yet none is refused, so the loading succeeds.
  const replies = Object.fromEntries(routes.map(route => [route, {}]))
  const { store, sent } = mockStore({ state: { ...holding(...permissions), system }, replies })
  await store.dispatch(loadSavedPayments(kind))
  // Compares the order too, not just the set of routes.
  expect(sent.map(({ route }) => route)).toEqual(routes)
})

test('a saved transfer names its beneficiary, and is deleted by who may, after a question', async () => {
  const { sent } = await show(SavedTransfersScreen, rights, transfers)
  await screen.findByText('Marta')
  // Empties the array in place, because the store goes on writing to this same one.
  sent.length = 0
  await press('deleteFrequentOperation')
  // The press has opened the question, and nothing may be sent before the answer.
  expect(sent).toEqual([])
  await fireEvent.press(screen.getByText('Confirm'))
  // The deletion and then the two permitted lists again; the beneficiaries aren't asked for a
  // second time.
  await waitFor(() => expect(sent).toHaveLength(3))
  expect(sent[0]).toMatchObject({ route: 'DELETE transfers/internal/frequent', query: { id: '1' } })
})

test.each([
  { name: 'gone, also when the list cannot be loaded again', again: refused, left: ['School'] },
  { name: 'replaced by a new one with its id', again: listOf('Garage', {}), left: ['Garage', 'School'] },
])('a deleted transfer is $name', async ({ again, left }) => {
  // The first answer serves the opening of the screen, the second the reload after the deletion.
  const answers = [transfers['GET transfers/internal/frequent'], again]
  const replies = { ...transfers, 'GET transfers/internal/frequent': () => answers.shift() }
  await show(SavedTransfersScreen, rights, replies)
  await fireEvent.press(await screen.findByText('Rent'))
  await settle()
  // The panel's button, which deletes without a question.
  await press('delete')
  // Garage comes with the id '1' that Rent had, and must show all the same: a deletion may not go
  // on hiding whatever bears its id later. In the other case Rent has to go although its list was
  // refused.
  expect(screen.queryAllByText(/^(Rent|Garage|School)$/).map(text => text.children[0])).toEqual(left)
})

test('what a saved transfer lacks shows as a dash, and without its id it cannot be deleted', async () => {
  // The destination account is missing altogether, while the origin account is null; both must end
  // as a dash.
  const saved = { id: null, description: null, fields: { amount: 5, currency: 'EUR', originAccount: null } }
  await show(SavedTransfersScreen, [internal.permissions.list, internal.permissions.remove], {
    ...transfers,
    'GET transfers/internal/frequent': { frequentOperations: [saved] },
  })
  await fireEvent.press(await screen.findByText('-'))
  expect(screen.getByRole('heading', { name: '-' })).toBeOnTheScreen()
  // Two labels, so neither line was dropped for want of a value.
  expect(screen.getAllByText(/^(source|origin|destination) account$/i)).toHaveLength(2)
  // Hidden elements count too, so a button that merely waits behind the row would fail the test.
  expect(screen.queryAllByTestId(/^delete/, { includeHiddenElements: true })).toEqual([])
})

test('numbers in place of texts bring no list down, and name the same beneficiary', async () => {
  // The account and the reference are both the number 2002 and must still match, and the name 1908
  // has to be drawn as text.
  await show(SavedTransfersScreen, rights, {
    'GET transfers/internal/frequent': listOf('Rent', { originAccount: 1, destinationAccount: 2002 }),
    'GET transfers/national/frequent': { frequentOperations: [] },
    'GET beneficiaries': { beneficiaries: [{ id: 7, name: 1908, reference: 2002 }] },
  })
  expect(await screen.findByText('1908')).toBeOnTheScreen()
})

test('saved transfers of one list are drawn apart, also where one lacks its id', async () => {
  // React reports missing or equal keys through console.error, so silence there means that the
  // rows' keys differ.
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {})
  // With School, whose id is '1' as well, the keys are internal-1, internal-at 1 and national-1.
  const frequentOperations = ['1', null].map(id => ({ id, fields: {} }))
  await show(SavedTransfersScreen, rights, { ...transfers, 'GET transfers/internal/frequent': { frequentOperations } })
  await screen.findByText('School')
  expect(complaints).not.toHaveBeenCalled()
})

test('inside the transfer form neither the row nor its panel deletes', async () => {
  // `rights` includes the deletion of internal transfers, so it is the form's `disableDelete` that
  // takes the buttons away.
  await show(TransfersFrequentOperationsScreen, rights, transfers)
  await fireEvent.press(await screen.findByText('Rent'))
  // Shows that the panel is open, without which the next check would prove nothing about it.
  expect(screen.getByTestId('reuse')).toBeOnTheScreen()
  expect(screen.queryAllByTestId(/^delete/, { includeHiddenElements: true })).toEqual([])
})

test.each([
  { name: 'is told beside the others', other: transfers['GET transfers/national/frequent'], shown: 'School' },
  { name: 'never reads as an empty list', other: { frequentOperations: [] }, shown: 'Try again' },
])('a refused list $name', async ({ other, shown }) => {
  const replies = { 'GET transfers/internal/frequent': refused, 'GET transfers/national/frequent': other }
  const { store } = await show(SavedTransfersScreen, rights, replies)
  await screen.findByText(shown)
  // Beside School the failure is a global message. With no rows at all it goes to the screen
  // itself, which offers to try again, and no global message is set.
  expect('message' in store.getState().errors.global).toBe(shown === 'School')
})

test('a tax transfer stands among the payments, and is deleted from its own list', async () => {
  // No payment permission is held, so the button can appear just by way of the entry's own kind.
  const { list, remove } = taxesTransfer.permissions
  const { sent } = await show(SavedPaymentsScreen, [list, remove], {
    'GET transfers/taxes/frequent': listOf('VAT', { destinationAccount: 'PT50' }),
    'DELETE transfers/taxes/frequent': {},
  })
  await fireEvent.press(await screen.findByTestId('deleteFrequentOperation'))
  // The first request was the list. The deletion follows the press directly, as payments ask no
  // question.
  await waitFor(() => expect(sent[1]?.route).toBe('DELETE transfers/taxes/frequent'))
})

test.each([
  { bank: {}, routeName: 'PhoneAccountPaymentsStepZero' },
  { bank: { system: { config: { servicePayments: ['phoneAccount'] } } }, routeName: 'ServicePaymentsStepZero' },
  { bank: { menu: { 'angola-payments': { result: ['phone-account-payments'] } } }, routeName: 'AngolaPaymentsTab' },
])('a saved phone bill is reused on $routeName', ({ bank, routeName }) => {
  // The menu and the configuration decide the tab, while the screen to open inside it stays the
  // same in all three cases.
  const { store, actions } = mockStore({ state: bank })
  const saved: SavedPayment = { id: '1', description: '', creationDate: '', fields: {}, paymentType: 'phoneAccount' }
  store.dispatch(reusePayment(saved, 'phoneAccount'))
  // Searches the action as text, so it doesn't matter how deep the two route names lie.
  expect(JSON.stringify(actions.at(-1))).toMatch(
    new RegExp(`"${routeName}".*"initialRouteName":"PhoneAccountPayments"`),
  )
})

test('a refused saving can be tried again, and a saved order not a second time', async () => {
  // The first saving is refused and the second accepted.
  const replies = [refused, { id: '1' }]
  const Screen = () => <SaveOperationButton kind="internal" fields={{ amount: 1 }} />
  const { sent } = await show(Screen, [internal.permissions.save], {
    'POST transfers/internal/frequent': () => replies.shift(),
  })
  for (const attempt of [1, 2]) {
    await press('bookmark')
    await fireEvent.changeText(await screen.findByPlaceholderText('Transfer name'), 'Rent')
    await fireEvent.press(screen.getByText('Confirm'))
    await settle()
    // One request for each confirmation: the refusal didn't lead to a repeat by itself, and the
    // button could be pressed again.
    expect(sent).toHaveLength(attempt)
  }
  await screen.findByText('Saved')
  // After the success the stage is 'saved', which keeps the button disabled.
  expect(screen.getByTestId('bookmark')).toBeDisabled()
})

/*
 * Runs the payment screens against canned bank replies and checks two things: what is posted, and
 * what the customer reads. `open` starts a screen with the common state, rights and replies, and
 * what a test passes in takes the place of the common reply for that request. From there the tests
 * type, tap and submit twice, once to reach the amount and once to pay. Many cases turn on timing,
 * with lists, products or categories that are late, refused or asked for again, since the form
 * works out the kind, product and amount from whatever has arrived.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setSelectedAccount } from '@/features/accounts/types'
import type { SavedPayment } from '@/features/frequentOperations/types'
import { askToConfirm, errorResponse, type Replies } from '@/mocks/cannedBank'
import { openPayments } from '@/mocks/openPayments'
import { fill, press, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getEntities, getPaymentRequests, getUserCategories, getValues } from '@/mocks/replies/payments'
import { systemSpecsFixtures } from '@/mocks/samples'
import type { RouteDescriptor } from '@/navigation/routes'
import { getPhoneChargesEntities } from '../actions'
import type { KindRoute } from '../paymentKinds'

const account = '03995184830003'
/**
 * The number 101 belongs to `mobile`, which stands in both phone lists below, so it is the one
 * whose kind a typed number leaves open. The others each stand in one list: 102 for `landline`,
 * 201, 202 and 301 for the services.
 */
const [mobile, landline, television, power, water] = getEntities.entities
/**
 * The codes are out of order on purpose of the table they end up in: an object keyed by code gives
 * whole numbers first and ascending, so these read 20, 101, A7. With no product chosen, 20 is
 * therefore the one that is paid.
 */
const products = { products: ['101', '20', 'A7'].map(code => ({ code, description: `Package ${code}` })) }
const refused = errorResponse({ error: { code: 2310, message: 'No', coreMessages: ['Not today'] } })

/**
 * A reply can be a plain body or a function, which is called for each request and so can answer
 * differently every time. Entity 202 has an empty product list and no values, because its amount
 * is typed without asking the bank for any.
 */
const bank: Replies = {
  'GET accounts': { current: accountsSample.current },
  'GET payments/services/entities': { entities: [television, power, water] },
  'GET payments/phone-charges/entities': { entities: [mobile] },
  'GET payments/charge-phone-account/entities': { entities: [landline, mobile] },
  'GET payments/services/entities/201/products': products,
  'GET payments/services/entities/202/products': { products: [] },
  'GET payments/services/entities/201/products/20/values': getValues,
  'GET payments/services/entities/201/products/101/values': getValues,
  'GET payments/phone-charges/entities/101/values': getValues,
  'GET payments/charge-phone-account/entities/101/values': getValues,
  'GET payments/charge-phone-account/entities/102/values': getValues,
  'POST payments/services': getPaymentRequests,
  'POST payments/phone-charges': getPaymentRequests,
  'POST payments/charge-phone-account': getPaymentRequests,
}

/**
 * Tests about a particular right call `openPayments` with their own list instead, as these would
 * hide the difference.
 */
const permissions = [
  'getServiceEntities',
  'getAccounts',
  'getPhoneChargesEntities',
  'getChargePhoneAccountEntities',
  'addFrequentPhoneCharge',
]
/**
 * This setting puts the phone kinds among the services. Without it, number 101 typed on the
 * service screens is paid as a service.
 */
const system = { config: { api: systemSpecsFixtures.config.api, servicePayments: ['phoneAccount', 'phonePayment'] } }
const menu = { 'angola-payments': { entities: {}, result: ['phone-account-payments', 'phone-payments'] } }

/**
 * The replies of the test are spread last, so the same key replaces the common one and the rest
 * stays.
 */
const open = (start: RouteDescriptor, replies?: Replies) =>
  openPayments(start, { state: { system, menu }, replies: { ...bank, ...replies }, permissions })

const services = { routeName: 'ServicePayments' } as const

/**
 * Each call makes a new object, and the form takes in a saved payment whenever the object differs
 * from the one before. Going to this route from an open form therefore fills it again.
 */
const reuse = (
  paymentType: SavedPayment['paymentType'],
  fields: SavedPayment['fields'],
  routeName: `${KindRoute}StepZero` = 'ServicePaymentsStepZero',
): RouteDescriptor => ({
  routeName,
  params: { frequentOperation: { id: '1', description: 'Saved', creationDate: '', paymentType, fields } },
})

/** A reply that comes when the test says so. */
function held() {
  // A promise runs its executor at once, so the real `resolve` is in place before anyone can call
  // `release`. The empty function only gives the variable a value until then.
  let answer = (_body: unknown) => {}
  const reply = new Promise(resolve => {
    answer = resolve
  })
  async function release(body: unknown) {
    // Resolving inside `act` lets the state changes that follow reach the screen before the test
    // goes on. A promise settles once, so a second release would change nothing.
    await act(async () => answer(body))
    await settle()
  }
  // Every request for the key gets the same promise, so one release answers them all.
  return { reply: () => reply, release }
}

/**
 * With `from` the entity is tapped on that kind's own screens; without it the number is typed
 * among the services. `typed` holds the digits of an amount, for an entity that has no values to
 * offer.
 */
type Case = { name: string; from?: KindRoute; entity: string; typed?: string; path: string; rest: object }

// biome-ignore format: one line for each
test.each<Case>([
  { name: 'a product', entity: '201', path: 'services', rest: { amount: 5, reference: '42', product: '20' } },
  { name: 'an entity whose products are none', entity: '202', typed: '5000', path: 'services', rest: { amount: '50.00', reference: '42', product: null } },
  { name: 'a phone account among the services', entity: '102', path: 'charge-phone-account', rest: { amount: 5, reference: '42' } },
  { name: 'an entity of both phone lists among the services', entity: '101', path: 'phone-charges', rest: { amount: 5 } },
  { name: 'the same on the phone-account screens', from: 'PhoneAccountPayments', entity: '101', path: 'charge-phone-account', rest: { amount: 5, reference: '42' } },
])('$name goes to the endpoint of its kind', async ({ from, entity, path, rest, typed }) => {
  const { posted, sent, go } = await open(services)
  if (from) await go({ routeName: from })
  // A typed number carries no kind, so the lists decide: 101 is found as a phone charge before a
  // phone account, while 102 is only a phone account.
  await (from ? press(`entity-${entity}`) : fill({ entityId: entity }))
  // A phone charge has no reference field, so its absence must not fail the test here.
  if (screen.queryByLabelText('Reference')) await fill({ reference: '42' })
  await press('submit')
  // The digits count as cents: 5000 becomes 50.00. Without them the amount stays at 5, the one
  // offered at first.
  if (typed) await fill({ amount: typed })
  await press('submit')

  // An amount the bank offered is sent as a number and a typed one as text with two decimals. The
  // comparison is of the whole body, so a reference sent along with a phone charge would fail it.
  expect(posted()).toEqual([[`POST payments/${path}`, { account, entity, ...rest }]])
  expect(sent.filter(({ route }) => route.endsWith('/values'))).toHaveLength(typed ? 0 : 1)
  expect(screen.getByText(getPaymentRequests.paymentId)).toBeOnTheScreen()
})

// biome-ignore format: one line for each
test.each([
  { name: 'a service', instead: 'phonePayment', named: 'Tolls', path: 'services' },
  { name: 'a phone charge', instead: 'service', named: mobile.name, path: 'phone-charges' },
] as const)('$name is found and paid in place of a saved $instead with the same number', async ({ instead, named, path }) => {
  // The water entity gets the number of the phone company, and the phone-account list is emptied,
  // so exactly two payees of different kinds share 101.
  const { posted, go } = await open(services, {
    'GET payments/services/entities': { entities: [{ ...water, id: mobile.id, name: 'Tolls' }] },
    'GET payments/charge-phone-account/entities': { entities: [] },
  })
  // The form starts on the other kind. Choosing the same number must still count as a change,
  // which is why `select` compares the kind as well as the id.
  await go(reuse(instead, { account, entity: mobile.id, reference: '1', amount: 12 }))
  await press('search')
  await fireEvent.press(screen.getByText(named))
  await settle()
  // The query throws if two boxes are checked, so this also proves that the twin with the same
  // number is not marked.
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName(`${named}, ${mobile.id}`)
  expect(screen.getByText(named)).toBeOnTheScreen()
  // The saved reference went with its payee, so a service needs a new one.
  if (path === 'services') await fill({ reference: '42' })
  await press('submit')
  if (path === 'services') await fill({ amount: '500' })
  await press('submit')
  expect(posted()).toMatchObject([[`POST payments/${path}`, { entity: mobile.id }]])
})

test('a typed number is a service where phone charges are not on offer, also once their list is known', async () => {
  // Starting on the phone screens loads the phone charges into the store before the services are
  // opened. The number is then known there, yet not among the payees of the service screens, so
  // its kind falls back to that of the screens.
  const { posted, go } = await openPayments(
    { routeName: 'PhonePayments' },
    { state: { menu }, replies: bank, permissions },
  )
  await go(services)
  await fill({ entityId: mobile.id, reference: '42' })
  await press('submit')
  await fill({ amount: '500' })
  await press('submit')
  expect(posted()).toMatchObject([['POST payments/services', { entity: mobile.id }]])
})

test('the service screens ask for the permitted lists in order, then for the balances, and offer accounts in euros', async () => {
  const { sent } = await openPayments(services, {
    state: { system },
    replies: bank,
    permissions,
  })
  // The whole list is compared, so a request too many or in another order fails.
  expect(sent.map(({ route }) => route)).toEqual([
    'GET payments/services/entities',
    'GET payments/phone-charges/entities',
    'GET payments/charge-phone-account/entities',
    'GET accounts',
  ])
  await press('accountBanner')
  expect(screen.getAllByTestId(/^account-/)).toHaveLength(2)
})

test.each<KindRoute>(['ServicePayments', 'PhonePayments', 'PhoneAccountPayments', 'TaxesPayments'])(
  '%s tells who has no account to pay from, in place of the form',
  async routeName => {
    // The common replies have no tax requests, so the rows share these two for the sake of the tax
    // screens.
    const taxes = { 'GET transfers/taxes': { accounts: [] }, 'GET users/settings/details': {} }
    await open({ routeName }, { ...taxes, 'GET accounts': { current: [] } })
    expect(screen.getByText('There are no available current accounts')).toBeOnTheScreen()
    expect(screen.queryByLabelText(/Entity|reference/)).toBeNull()
  },
)

test.each([
  { bank: { currency: 'EUR' }, text: 'None of your current accounts can be used for this' },
  { bank: {}, text: 'Select an entity or enter its number' },
])('who has only foreign accounts reads "$text" at the bank $bank', async ({ bank: own, text }) => {
  // No account is left where the bank's currency is EUR. Where the currency isn't known, nothing
  // is filtered out and the form appears.
  const dollars = accountsSample.current.map(each => ({ ...each, currency: 'USD' }))
  // The currency of the row was renamed to `own`, so `bank` still means the common replies here.
  const replies = { ...bank, 'GET accounts': { current: dollars } }
  await openPayments(services, { state: { bank: own }, replies, permissions })
  // There is a button only in the second case. Pressing it with no entity brings up the text that
  // the row expects.
  if (screen.queryByTestId('submit')) await press('submit')
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test.each<KindRoute>(['ServicePayments', 'TaxesPayments'])(
  '%s keeps its debit account while another one is looked at',
  async routeName => {
    const { store } = await open(
      { routeName },
      { 'GET transfers/taxes': { accounts: [] }, 'GET users/settings/details': {} },
    )
    // The selection changes in the store and not on the payment screen, as it would when another
    // account is opened elsewhere. The payment must not silently move to that account.
    await act(() => store.dispatch(setSelectedAccount('03995184830004', 'current')))
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(account, { exact: false })
  },
)

test('a phone charge among the services is summed up, named and saved as one, without the reference typed before', async () => {
  // The reply function reads this variable at each request, so the first payment asks for
  // confirmation and the one after the reassignment goes through.
  let reply: object = askToConfirm()
  const { posted, path, go } = await open(services, {
    'POST payments/phone-charges': () => reply,
    'POST payments/phone-charges/frequent': { id: '9' },
  })
  await fill({ reference: '424242', entityId: '101' })
  await press('submit')
  await press('submit')
  // The texts of the summary are joined without spaces, so a reference shown between the amount
  // and the button would break the match.
  expect(screen.getByTestId('summary')).toHaveTextContent(/101Onda MóvelAMOUNT5.00 EURConfirm$/)

  // Back leads to the amount, from where the payment is sent a second time. That is why only the
  // last request is looked at below.
  await press('back')
  reply = getPaymentRequests
  await press('submit')
  expect(screen.getByTestId('statusResult')).toHaveTextContent(/^Phone charge/)
  await press('bookmark')
  await fill({ alertInput: 'Mine' })
  await press('alertAccept')
  // The fields are those of a phone charge although the payment began among the services, and the
  // 424242 typed at first is not among them.
  expect(posted().at(-1)).toEqual([
    'POST payments/phone-charges/frequent',
    { description: 'Mine', fields: { account, entity: '101', amount: 5 } },
  ])

  await press('transactionRight')
  expect(path()).toEqual(['OrderAccounts'])
  // Coming back must open an empty first step, or the payment just made would still be filled in.
  await go({ routeName: 'Payments' })
  expect(path().at(-1)).toBe('ServicePaymentsStepZero')
  expect(screen.getByLabelText('Entity')).toHaveDisplayValue('')
})

test('an amount must lie within its interval, also after the lists were loaded again', async () => {
  const { posted, store } = await open({ routeName: 'PhonePayments' })
  await press('entity-101')
  await press('submit')
  // The amounts offered come first; the field opens for typing only after the entry `amount-1` is
  // chosen.
  expect(screen.getByLabelText('Amount')).toBeDisabled()
  await fireEvent.press(screen.getByRole('combobox'))
  await settle()
  await press('amount-1')
  // Loading the entities again must not lose the interval that came with the values.
  await act(() => store.dispatch(getPhoneChargesEntities()))
  // These are 0.00 and 100.01, one on each side of the interval. The 10000 typed below is 100.00,
  // which is still allowed.
  for (const digits of ['0', '10001']) {
    await fireEvent.changeText(screen.getByLabelText('Amount'), digits)
    await press('submit')
    expect(screen.getByText('Must be in the range')).toBeOnTheScreen()
  }
  await fireEvent.changeText(screen.getByLabelText('Amount'), '10000')
  await press('submit')
  // A single request shows that neither refused amount was sent.
  expect(posted()).toEqual([['POST payments/phone-charges', { account, entity: '101', amount: '100.00' }]])
})

test.each(['ServicePayments', 'AngolaPayments'] as const)(
  'an amount typed on %s stays for its reference, and for no other',
  async routeName => {
    await open({ routeName })
    await press('entity-102')
    // Each round leaves 9.00 typed and goes back. The second finds it again under reference 42,
    // and the third starts from 5.00 because 43 is another reference.
    for (const [reference, shown] of [
      ['42', /^5.00$/],
      ['42', /^9.00$/],
      ['43', /^5.00$/],
    ] as const) {
      await fill({ reference })
      await press('submit')
      expect(screen.getByLabelText('Amount')).toHaveDisplayValue(shown)
      await fireEvent.press(screen.getByRole('combobox'))
      await settle()
      await press('amount-1')
      await fireEvent.changeText(screen.getByLabelText('Amount'), '900')
      await press('back')
    }
  },
)

test('an amount is typed freely where the bank refuses its rules, but not where they could not be loaded', async () => {
  // Each request takes the next answer: first a failure that may pass, which offers another try
  // and no field, then a refusal, after which any amount can be typed.
  const answers = [errorResponse({ error: { code: 999 } }, 500), refused]
  const values = 'GET payments/phone-charges/entities/101/values'
  const { posted } = await open({ routeName: 'PhonePayments' }, { [values]: () => answers.shift() })
  await press('entity-101')
  await press('submit')
  expect(screen.getByText('The information could not be loaded')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Amount')).toBeNull()
  await fireEvent.press(screen.getByText('Try again'))
  await settle()
  await fill({ amount: '7000' })
  await press('submit')
  expect(posted()).toEqual([['POST payments/phone-charges', { account, entity: '101', amount: '70.00' }]])
})

test('a double tap on an entity chooses it, and a later tap takes it back', async () => {
  await open(services)
  // This tap is fired without waiting for the screen to settle, so that the next one follows as
  // the second half of a double tap. Taken as two separate taps, they would choose the entity and
  // take it back.
  await fireEvent.press(screen.getByTestId('entity-202'))
  await press('entity-202')
  expect(screen.getByTestId('entity-202')).toBeChecked()
  await press('entity-202')
  expect(screen.getByTestId('entity-202')).not.toBeChecked()
})

test('entities that could not be loaded can be asked for again, but not searched', async () => {
  const lists = [refused, { entities: [mobile] }]
  await open({ routeName: 'PhonePayments' }, { 'GET payments/phone-charges/entities': () => lists.shift() })
  // A failed list blocks the search, whereas one that is merely empty does not.
  expect(screen.getByTestId('search')).toBeDisabled()
  await press('retryList')
  expect(screen.getByTestId('search')).toBeEnabled()
})

test.each([
  { lacks: 'the accounts', refusedList: 'GET accounts', holds: 'getServiceEntities' },
  { lacks: 'the entities', refusedList: 'GET payments/services/entities', holds: 'getAccounts' },
])('who has no right to $lacks is told so, and not to try again', async ({ refusedList, holds }) => {
  const replies = { ...bank, [refusedList]: refused }
  // The only right held is for the other list. The accounts are cleared from the state so that
  // none are there from the start.
  await openPayments(services, { state: { accounts: undefined }, replies, permissions: [holds] })
  expect(screen.getByText('You have no access to this information')).toBeOnTheScreen()
  expect(screen.queryByTestId('retryList')).toBeNull()
  // Under what is there, it would read as if it were about that.
  expect(screen.queryAllByTestId(/^entity-/)).toEqual([])
})

test('an empty list can be searched, since its categories load more', async () => {
  // Only a request with a category gets an entity, so the first list is empty and 101 can be
  // reached through the search alone.
  const { posted } = await open(
    { routeName: 'PhonePayments' },
    {
      'GET payments/phone-charges/entities': ({ query }) => ({ entities: query.category ? [mobile] : [] }),
      'GET payments/categories': getUserCategories,
    },
  )
  await press('search', 'CC', 'entity-101')
  await press('submit', 'submit')
  expect(posted()).toMatchObject([['POST payments/phone-charges', { entity: '101' }]])
})

test('a failure of the products takes the entity back, unless another number was typed meanwhile', async () => {
  const late = held()
  await open(services, {
    'GET payments/services/entities/201/products': late.reply,
    'GET payments/services/entities/202/products': refused,
  })
  await fill({ entityId: '201' })
  // The products are still undefined, and going on now would pay without one.
  expect(screen.getByTestId('submit')).toBeDisabled()
  await fill({ entityId: '2019' })
  // The number has changed since, so the failure belongs to an entity that is no longer present.
  // Without that check it would wipe out the 2019 just typed.
  await late.release(refused)
  expect(screen.getByLabelText('Entity')).toHaveDisplayValue('2019')
  expect(screen.queryByRole('alert')).toBeNull()

  await fill({ entityId: '202' })
  // This failure is for the entity still in the field, so the number is emptied and the bank's own
  // text says why.
  expect(screen.getByLabelText('Entity')).toHaveDisplayValue('')
  expect(screen.getByText('Not today')).toBeOnTheScreen()
})

describe('a saved payment', () => {
  // biome-ignore format: one line for each
  test.each([
    { from: 'ServicePayments', holds: 'frequentPaymentsPhoneCharges', bookmarks: 1 },
    { from: 'ServicePayments', holds: 'frequentTaxesPayments', bookmarks: 0 },
    { from: 'PhonePayments', holds: 'frequentPaymentsPhoneCharges', bookmarks: 1 },
    { from: 'PhonePayments', holds: 'listFrequentServicesPayments', bookmarks: 0 },
    { from: 'TaxesPayments', holds: 'listFrequentTransfersTaxes', bookmarks: 1 },
    { from: 'TaxesPayments', holds: 'getRUPEAccounts', bookmarks: 0 },
  ] as const)('has $bookmarks bookmarks on $from for who holds $holds', async ({ from, holds, bookmarks }) => {
    // The one right held decides the count. Saved phone charges count on the service screens too,
    // as these pay them as well.
    await openPayments({ routeName: from }, { state: { system }, replies: bank, permissions: [holds] })
    expect(screen.queryAllByTestId('frequent')).toHaveLength(bookmarks)
  })

  test('can be deleted neither from its row nor from its panel inside the form', async () => {
    const frequentOperations = [{ id: '1', description: 'Water', fields: { account, entity: '301', amount: 9 } }]
    // The right to delete is held, so a missing button can only come from the list being opened
    // inside the form.
    await openPayments(services, {
      replies: { ...bank, 'GET payments/services/frequent': { frequentOperations } },
      permissions: ['getServiceEntities', 'listFrequentServicesPayments', 'removeFrequentServicePayments'],
    })
    await press('frequent')
    await fireEvent.press(screen.getByText('Water'))
    expect(screen.getByTestId('reuse')).toBeOnTheScreen()
    // Hidden elements are searched too, since a delete button could be there without being in
    // view.
    expect(screen.queryAllByTestId(/^delete/, { includeHiddenElements: true })).toEqual([])
  })

  test('keeps its kind and its rules without the entity list', async () => {
    // The list is never released, so the kind can come only from the saved payment. The saved 7000
    // lies beyond the 100.00 allowed, so the offered 5 is paid instead.
    const { posted } = await open(reuse('phonePayment', { account, entity: '101', amount: 7000 }), {
      'GET payments/phone-charges/entities': held().reply,
    })
    await press('submit')
    await press('submit')
    expect(posted()).toEqual([['POST payments/phone-charges', { account, entity: '101', amount: 5 }]])
    // The rights are those under which another test bookmarks a phone charge. Here the values come
    // from a saved payment, which needs no second saving.
    expect(screen.queryByTestId('bookmark')).toBeNull()
  })

  test('can be used again when the list lacks its payee, whose rules the bank refuses', async () => {
    // Number 999 is in no list and its values are refused, so there is nothing to check the 7
    // against and it goes out as it was saved.
    const fields = { account, entity: '999', amount: 7 }
    const { posted } = await open(reuse('phonePayment', fields, 'PhonePaymentsStepZero'), {
      'GET payments/phone-charges/entities/999/values': refused,
    })
    expect(screen.getByLabelText('Entity')).toHaveDisplayValue('999')
    await press('submit', 'submit')
    expect(posted()).toEqual([['POST payments/phone-charges', fields]])
  })

  test('goes without the blanks in its reference, which no field takes', async () => {
    const fields = { account, entity: '301', amount: 12 }
    const { posted } = await open(reuse('service', { ...fields, reference: '123 456 789' }))
    await press('submit')
    await press('submit')
    expect(posted()).toMatchObject([['POST payments/services', { reference: '123456789' }]])
  })

  test('takes its reference along when another entity is chosen, but not one that was typed for no entity yet', async () => {
    // What decides is where the payee came from: a reference typed on a blank form is kept, while
    // one restored from a saved payment belongs to its payee and goes with it.
    const { go } = await open(services)
    await fill({ reference: '42' })
    await press('entity-202')
    expect(screen.getByLabelText('Reference')).toHaveDisplayValue('42')
    await go(reuse('service', { account, entity: '301', reference: '7', amount: 12 }))
    await press('entity-202')
    expect(screen.getByLabelText('Reference')).toHaveDisplayValue('')
  })

  test('gets its product when the list arrives, and keeps what was changed meanwhile', async () => {
    const list = held()
    // The account is not the one a new payment would start with, so the request also shows that
    // the saved account is used.
    const fields = { account: '03995184830004', entity: '201', product: '101', reference: '1', amount: 12 }
    const { posted } = await open(reuse('service', fields), { 'GET payments/services/entities': list.reply })
    // Until the list says that 201 sells products, product 101 can't be found and counts as lost.
    // It must not be paid without it.
    expect(screen.getByTestId('submit')).toBeDisabled()
    await fill({ reference: '2' })
    // Now the products are asked for and 101 is matched. The saved amount of 12 returns with it,
    // and the reference typed in the meantime stays.
    await list.release(getEntities)
    await press('submit')
    await press('submit')
    expect(posted()).toEqual([['POST payments/services', { ...fields, reference: '2' }]])
  })

  test('is not paid without its product because the list was refused', async () => {
    const lists = [refused, getEntities]
    const fields = { account, entity: '201', product: '101', reference: '1', amount: 12 }
    await open(reuse('service', fields), { 'GET payments/services/entities': () => lists.shift() })
    expect(screen.getByTestId('submit')).toBeDisabled()
    await fireEvent.press(screen.getByText('Try again'))
    await settle()
    // It has to be the saved 101 and not 20, which would stand in for a product that isn't found.
    expect(screen.getByTestId('product')).toHaveTextContent('Package 101')
    expect(screen.getByTestId('submit')).toBeEnabled()
  })

  test('loses its amount with its product, whose codes are listed as numbers first', async () => {
    await open(reuse('service', { account, entity: '201', product: '101', reference: '1', amount: 12 }))
    await press('product')
    expect(screen.getByTestId('product-0')).toHaveTextContent('Package 20')
    // Choosing a product clears the amount, so the saved 12 gives way to the 5.00 offered for the
    // new one.
    await press('product-0')
    await press('submit')
    expect(screen.getByLabelText('Amount')).toHaveDisplayValue(/^5.00$/)
  })
})

test.each([
  { reply: { paymentId: '7', pending: { type: 'externalService' } }, told: /not confirmed.*reference: 7$/ },
  { reply: { paymentId: '7', pending: { type: 'bank' } }, told: /^Phone charge/ },
])('a payment that waits for $reply.pending.type says so', async ({ reply, told }) => {
  // Only a payment waiting for the outside service is told as not confirmed, with its number. One
  // waiting for the bank reads like any other phone charge.
  await open({ routeName: 'PhonePayments' }, { 'POST payments/phone-charges': reply })
  await press('entity-101')
  await press('submit')
  await press('submit')
  expect(screen.getByTestId('statusResult')).toHaveTextContent(told)
})

test('a payment from a tab stays in the grouped stack and returns to its tab, also by way of the movements', async () => {
  const { path, go } = await open({ routeName: 'AngolaPaymentsTab', params: { initialRouteName: 'PhonePayments' } })
  await press('entity-101')
  await press('submit')
  await press('submit')
  // The status opens on top of the grouped payments, not in the stack of the single kind, so the
  // way back can lead to the tabs.
  expect(path()).toEqual(['Payments', 'AngolaPayments', 'PhonePaymentsStatus'])
  await press('transactionRight')
  await go({ routeName: 'Payments' })
  expect(path().at(-1)).toBe('AngolaPaymentsTab')
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('PHONE CHARGE')
  expect(screen.getByLabelText('Entity')).toHaveDisplayValue('')
})

test("the search shows a category's own entities once they have come, however late, and selects the one chosen", async () => {
  const late = held()
  // The key is the category asked for, and undefined stands for the plain list. The first category
  // holds a promise, so its answer comes later than that of one tapped after it.
  const lists = new Map<string | undefined, unknown>([
    [undefined, { entities: [power, water] }],
    ['Carregamentos', late.reply()],
    ['Serviços especiais', refused],
    ['Pagamentos por referência', { entities: [water] }],
  ])
  const shown = () => screen.getAllByTestId(/^entity-/).map(({ props }) => props.testID)
  const { sent } = await openPayments(services, {
    state: { system },
    replies: {
      'GET payments/categories': getUserCategories,
      'GET payments/services/entities': ({ query }) => lists.get(query.category),
    },
  })
  // The category's answer is still held, so the entities that were there remain on show.
  await press('entity-301', 'search', 'CC')
  expect(shown()).toEqual(['entity-202', 'entity-301'])
  await press('EEP')
  // Another category is open by now, so the late answer must not replace its entities.
  await late.release({ entities: [mobile] })
  expect(shown()).toEqual(['entity-301'])
  await press('EEE')
  // Below a long list, nobody would see it.
  expect(screen.getAllByTestId(/^(retryList|entity-)/).map(({ props }) => props.testID)).toEqual([
    'retryList',
    'entity-301',
  ])
  // This number was already chosen before the search. Tapping it again on the form would take it
  // back, but choosing it here keeps it.
  await press('entity-301')
  expect(screen.getByLabelText('Entity')).toHaveDisplayValue('301')
  // Who may not see the phone companies isn't refused for them.
  expect(sent.filter(({ route }) => /phone/.test(route))).toEqual([])
})

test('what the bank leaves without its words is still named, and what it leaves without its id is left out', async () => {
  await open(services, {
    'GET payments/services/entities': { entities: [television, { ...water, id: null }, { ...power, id: '' }] },
    'GET payments/services/entities/201/products': { products: [{ code: 'A7', description: null }] },
    'GET payments/categories': { categories: [null, { name: null, acronym: 'XX' }, { name: 'Home', acronym: null }] },
  })
  // An entity kept without its id would show up as one of these two names.
  expect(screen.queryByTestId(/^entity-(undefined)?$/)).toBeNull()
  await press('entity-201')
  expect(screen.getByTestId('product')).toHaveTextContent('A7')
  await press('search')
  // A category without an acronym goes by its name. One without a name is dropped, because the
  // name is what the request for its entities needs.
  expect(screen.getByTestId('Home')).toHaveTextContent('Home')
  expect(screen.queryByText('XX')).toBeNull()
})

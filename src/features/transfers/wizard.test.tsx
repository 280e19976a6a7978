import { act, fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { Permissions } from '@/api/Permissions'
import { getAccounts } from '@/features/accounts/actions'
import { setSelectedAccount } from '@/features/accounts/types'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import { askToConfirm, errorResponse, type Replies } from '@/mocks/cannedBank'
import { fill, press, renderScreens } from '@/mocks/renderScreens'
import { getBeneficiaries } from '@/mocks/replies/beneficiaries'
import { getPeriods, getTransferRequests, getValidateNationalTransfer } from '@/mocks/replies/transfers'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { navigate, navigateTo } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { setSystemSpecs } from '@/reducers/system'
import { today } from '@/ui/dates/days'
import { defaultSchedule } from '@/ui/dates/schedule'
import { optionalNames } from './fields'
import { TransfersRouter } from './Transfers'

const navigator = createStackNavigator({ Transfers: { screen: TransfersRouter } })

const [rui, , tiago] = getBeneficiaries.beneficiaries
const IBAN = 'PT50099800010000000000011'
const first = { number: '1', name: 'First', currency: 'EUR', balance: 900, isDefault: true }
const current = [first, ...['2', '3'].map(number => ({ ...first, number, name: `No. ${number}`, isDefault: false }))]

async function open(replies?: Replies, permissions: string[] = Object.values(Permissions)) {
  const app = await renderScreens(navigator, {
    state: { ...loggedIn(savedProfile({}, { permissions })), bank: { currency: 'EUR' } },
    replies: {
      'GET accounts': { current },
      'GET beneficiaries': getBeneficiaries,
      [`GET beneficiaries/${rui.id}`]: rui,
      [`GET beneficiaries/${tiago.id}`]: tiago,
      'GET transfers/2/type': { type: 'internal', destinationAccount: '2', isOwnAccount: true },
      [`GET transfers/${rui.reference}/type`]: { type: 'internal', destinationAccount: rui.reference },
      [`GET transfers/${tiago.reference}/type`]: { type: 'national', destinationAccount: tiago.reference },
      [`GET transfers/${IBAN}/type`]: { type: 'national', destinationAccount: IBAN },
      'GET transfers/1/internal': getPeriods,
      'GET transfers/1/national/validate': getValidateNationalTransfer,
      'POST transfers/1/internal': askToConfirm(getTransferRequests),
      'POST transfers/1/national': askToConfirm(),
      ...replies,
    },
  })
  await screen.findByTestId('accountBanner')
  const dispatch = (action: { type: string }) => act(async () => void (await app.store.dispatch(action)))

  return {
    ...app,
    dispatch,
    route: () => getCurrentRoute(app.store.getState().nav),
    /** As a list of entries, so that their order counts. */
    body: () => Object.entries(app.sent.findLast(({ route }) => route.startsWith('POST transfers'))?.body ?? {}),
    reuse: (fields: SavedTransfer['fields']) =>
      dispatch(
        navigate('TransfersContainer', {
          frequentOperation: { id: 's', description: 'Rent', creationDate: '', transferType: 'national', fields },
        }),
      ),
  }
}

async function toNationalStepTwo({ isUrgent = false } = {}) {
  await fill({ InputAccountSelection: IBAN })
  await press('submit')
  await fill({ amount: '1250' })
  await press(...(isUrgent ? ['isUrgent'] : []), 'submit')
  await fill({ beneficiaryName: 'Eva', beneficiaryAddress: 'Porto' })
}

const rent = {
  originAccount: '1',
  destinationAccount: IBAN,
  amount: 300,
  beneficiaryName: 'Landlord',
  beneficiaryAddress: 'Faro',
  description: 'Rent',
  destinationEmail: 'landlord@example.com',
  category: 'HEYY',
  motive: 'HEYY',
}

describe('the first screen', () => {
  test('says under the field why a destination is of no use', async () => {
    const refuse = (error: object) => errorResponse({ error })
    const { sent } = await open(
      {
        'GET transfers/9/type': refuse({ code: 2300 }),
        'GET transfers/8/type': refuse({ code: 7777, message: 'This account was closed' }),
        'GET transfers/7/type': refuse({ code: 7777, coreMessages: ['This account is blocked'] }),
        'GET transfers/6/type': { type: null, destinationAccount: '6' },
      },
      [],
    )
    for (const [text, message] of [
      ['PT50-1', 'This field only accepts alpha-numeric characters'],
      ['9', 'Missing or invalid field(s)'],
      ['8', 'This account was closed'],
      ['7', 'This account is blocked'],
      ['6', 'Could not finish request. Please try again later'],
      ['2', 'You are not allowed to make this type of transfer'],
    ] as const) {
      await fill({ InputAccountSelection: text })
      await press('submit')
      expect(screen.getByText(message)).toBeVisible()
    }
    expect(sent.map(({ route }) => route)).toEqual([
      'GET accounts',
      ...['9', '8', '7', '6', '2'].map(number => `GET transfers/${number}/type`),
    ])
    expect(screen.queryByTestId('beneficiaries')).toBeNull()
  })

  test('leads to the scheduled transfers whatever the rights', async () => {
    const { store, dispatch } = await open({}, [Permissions.InternalBankTransfer])
    const { biometrics, config } = store.getState().system
    await dispatch(setSystemSpecs({ biometrics, config: { ...config, features: { scheduledTransfers: true } } }))
    expect(screen.getByTestId('schedules')).toBeOnTheScreen()
  })

  test.each([
    { by: 'a beneficiary in groups', written: 'PT50 0998 0001 0000 0000 0001 1', sent: IBAN },
    { by: 'a beneficiary of this bank', written: '0041.2655.31', sent: '0041.2655.31' },
  ])('asks about $by as the bank takes it', async ({ written, sent: number }) => {
    const replies = {
      'GET beneficiaries': { beneficiaries: [{ ...tiago, reference: written }] },
      [`GET transfers/${number}/type`]: { type: 'national', destinationAccount: number },
    }
    const { reuse, route } = await open(replies)
    await press('beneficiaries', `beneficiary-${tiago.id}`, 'addBeneficiary', 'submit')
    expect(route().params).toMatchObject({ creditAccount: { number } })
    await press('back')
    await reuse({ ...rent, destinationAccount: written })
    await press('submit')
    expect(route().params).toMatchObject({ creditAccount: { number }, beneficiary: { id: tiago.id }, reusing: true })
  })

  test("takes an own account's number as the bank writes it", async () => {
    const dotted = { ...first, number: '0041.28', isDefault: false }
    const { sent } = await open({ 'GET accounts': { current: [first, dotted] } })
    await fireEvent(screen.getByTestId('InputAccountSelection'), 'focus')
    await press('selectCreditAccount', 'account-0041.28', 'submit')
    expect(sent.at(-1)?.route).toBe('GET transfers/0041.28/type')
  })

  test('keeps its debit account over a reload and a selection elsewhere, and offers the others as destinations', async () => {
    const { dispatch, reuse } = await open()
    await dispatch(setSelectedAccount('2', 'current'))
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(/First/)

    await reuse({ ...rent, originAccount: '3' })
    await dispatch(getAccounts())
    await reuse({ ...rent, originAccount: 'closed', destinationAccount: '77' })
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(/No. 3/)
    expect(screen.getByTestId('InputAccountSelection')).toHaveDisplayValue('77')

    await fill({ InputAccountSelection: '' })
    await fireEvent(screen.getByTestId('InputAccountSelection'), 'focus')
    await press('selectCreditAccount')
    expect(screen.getAllByTestId(/^account-/).map(row => row.props.testID)).toEqual(['account-1', 'account-2'])
  })

  test('stays as it was filled in when the accounts fail to load elsewhere', async () => {
    const lists = [{ current }, errorResponse({ error: { code: 2310 } })]
    const { store } = await open({ 'GET accounts': () => lists.shift() })
    await press('accountBanner', 'account-2')
    await fill({ InputAccountSelection: '77' })
    await act(() => store.dispatch(getAccounts('current')).catch(() => {}))
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(/No. 2/)
    expect(screen.getByTestId('InputAccountSelection')).toHaveDisplayValue('77')
  })

  test('hands a saved transfer on, until another destination is typed', async () => {
    const { reuse, route } = await open()
    await reuse(rent)
    await press('submit')
    expect(route().params).toMatchObject({
      amount: '300',
      hasOptional: true,
      beneficiaryName: 'Landlord',
      reusing: true,
    })

    await press('back')
    await fill({ InputAccountSelection: '2' })
    await press('submit')
    expect(route().params).toMatchObject({ type: 'internal', amount: undefined, hasOptional: false, reusing: false })
  })

  test('a saved transfer starts from its own values, whatever was typed for another to the same payee', async () => {
    const { reuse } = await open({ 'GET transfers/1/national': getPeriods })
    await reuse(rent)
    await press('submit')
    await fill({ amount: '900000' })
    await press('openModal', 'Mensal', 'scheduleTransfer', 'submit')
    await fill({ description: 'Typed' })
    await press('back')
    await fill({ amount: '800000' })
    await press('submit')
    expect(screen.getByTestId('description')).toHaveDisplayValue('Typed')

    await press('back', 'back')
    await reuse(rent)
    await press('submit')
    expect(screen.getByTestId('amount')).toHaveDisplayValue(/^300.00$/)
    expect(screen.getByTestId('openModal')).not.toHaveTextContent(/Mensal/)
    await press('submit')
    expect(screen.getByTestId('description')).toHaveDisplayValue('Rent')
  })

  test.each([
    { type: 'internal', destinationAccount: rui.reference },
    { type: 'national', destinationAccount: IBAN },
  ] as const)('a saved $type transfer brings all its texts to the order and to the summary', async saved => {
    const { reuse, body } = await open()
    const texts = Object.fromEntries(optionalNames(saved.type).map(name => [name, `${name}@example.com`]))
    await reuse({ ...rent, ...texts, destinationAccount: saved.destinationAccount, isUrgent: true })
    await press('submit', 'submit', saved.type === 'internal' ? 'submit' : 'continue')
    const summary = await screen.findByTestId('summary')
    expect(Object.fromEntries(body())).toMatchObject(texts)
    for (const text of Object.values(texts)) expect(summary).toHaveTextContent(new RegExp(text))
  })

  test("a beneficiary takes the place of a saved transfer's payee, and keeps its amount, purpose and the payer's texts", async () => {
    const { reuse, body } = await open()
    await reuse(rent)
    await press('beneficiaries', `beneficiary-${tiago.id}`, 'addBeneficiary', 'submit')
    await screen.findByTestId('amount')
    await press('submit')
    expect(await screen.findByTestId('beneficiaryAddress')).toHaveDisplayValue('')
    await fill({ beneficiaryAddress: 'Porto' })
    await press('continue')

    expect(Object.fromEntries(body())).toMatchObject({
      amount: 300,
      description: 'Rent',
      ...{ category: 'HEYY', motive: 'HEYY' },
      destinationAccount: tiago.reference,
      beneficiaryName: tiago.name,
      destinationEmail: tiago.email,
    })
  })
})

describe('an internal transfer', () => {
  async function toStepTwo() {
    await press('beneficiaries', `beneficiary-${rui.id}`, 'addBeneficiary', 'submit')
    await fill({ amount: '1250' })
    await press('submit')
    await screen.findByTestId('optional')
  }
  const always = { amount: 12.5, currency: 'EUR', destinationAccount: rui.reference, isRecurring: false }

  test('neither checks, sends nor shows a closed section, and sends all of an open one', async () => {
    const beneficiaries = [{ ...rui, email: 'no address' }]
    const { body } = await open({ 'GET beneficiaries': { beneficiaries } })
    await toStepTwo()
    await press('submit')
    expect(await screen.findByTestId('summary')).not.toHaveTextContent(/email/i)
    expect(body()).toEqual(Object.entries(always))

    await press('back', 'optional', 'submit')
    expect(screen.queryByTestId('summary')).toBeNull()
    await fill({ destinationEmail: rui.email })
    await press('submit')
    expect(await screen.findByText(rui.email)).toBeVisible()
    const texts = { originEmail: '', destinationEmail: rui.email, originDescription: '', destinationDescription: '' }
    expect(body()).toEqual(Object.entries({ optional: true, ...texts, ...always }))
  })

  test('to an own account sends none of the e-mail addresses that came with a saved transfer or a beneficiary', async () => {
    const beneficiaries = [{ ...rui, reference: '2' }]
    const { reuse, body } = await open({ 'GET beneficiaries': { beneficiaries } })
    await reuse({ ...rent, destinationAccount: '2', originDescription: 'Pocket money', originEmail: 'ana@example.com' })
    await press('submit', 'submit', 'submit')
    const texts = { originDescription: 'Pocket money', originEmail: '', destinationEmail: '' }
    expect(Object.fromEntries(body())).toMatchObject(texts)
  })

  test('a second summary shows nothing of the first reply', async () => {
    const answers = [askToConfirm({ ...getTransferRequests, executionDateStatus: 'S' }), askToConfirm()]
    await open({ 'POST transfers/1/internal': () => answers.shift() })
    await toStepTwo()
    await press('submit')
    expect(await screen.findByTestId('summary')).toHaveTextContent(
      /20\/10\/2019.*cannot be executed.*1\.50 EUR.*Rui Matos/,
    )
    await press('back', 'submit')
    expect(await screen.findByTestId('summary')).not.toHaveTextContent(/2019|cannot be executed|1\.50|Rui Matos/)
  })
})

describe('a national transfer', () => {
  const payee = { beneficiaryName: 'Eva', beneficiaryAddress: 'Porto' }
  const money = { currency: 'EUR', destinationAccount: IBAN, amount: 12.5 }

  test("goes with the chosen category's first motive, and not with a category that has none", async () => {
    const categories = [...getValidateNationalTransfer.categories, { id: 'NONE', description: 'Empty', motives: [] }]
    const { body, sent } = await open({
      'GET transfers/1/national/validate': { ...getValidateNationalTransfer, categories },
    })
    await toNationalStepTwo()
    expect(sent.at(-1)?.query).toEqual({ amount: '12.50', isUrgent: 'false' })
    await press('motive', 'motive-1', 'category', 'category-2')
    expect(screen.getByTestId('continue')).toBeDisabled()

    await press('category', 'category-1', 'continue')
    expect(await screen.findByTestId('summary')).toHaveTextContent(/Particulares.*Renda/)
    expect(body()).toEqual(Object.entries({ isUrgent: false, ...payee, category: 'HEYY', motive: 'XX123', ...money }))
  })

  test('offers no nameless period, category or motive, and none that could not be sent', async () => {
    const offered = (id: string, more?: object) => [
      { id: null, description: 'Lost' },
      { id, description: null, ...more },
    ]
    const categories = offered('CASH', { motives: offered('SALA') })
    const { body, store } = await open({
      'GET transfers/1/national': { recurringTypes: offered('M') },
      'GET transfers/1/national/validate': { ...getValidateNationalTransfer, categories },
    })
    await toNationalStepTwo()
    expect(store.getState().transfers.recurringTypes).toEqual({ 1: [{ id: 'M', description: 'M' }] })
    await press('continue')
    expect(await screen.findByTestId('summary')).toHaveTextContent(/CASH.*SALA/)
    expect(Object.fromEntries(body())).toMatchObject({ category: 'CASH', motive: 'SALA' })
  })

  test.each([
    { by: 'the customer', isUrgent: true, validation: getValidateNationalTransfer },
    { by: 'the bank', isUrgent: false, validation: { fields: getValidateNationalTransfer.fields, categories: null } },
  ])('made urgent by $by goes without a category', async ({ isUrgent, validation }) => {
    const { body } = await open({ 'GET transfers/1/national/validate': validation })
    await toNationalStepTwo({ isUrgent })
    expect(screen.queryAllByText('URGENT TRANSFER')).toHaveLength(isUrgent ? 1 : 0)
    await press('continue')
    expect(await screen.findByTestId('summary')).toHaveTextContent(/URGENT TRANSFER/)
    expect(body()).toEqual(Object.entries({ isUrgent: true, ...payee, ...money }))
  })

  test('that is no longer urgent keeps what was typed, but not the details that it now hides', async () => {
    const { body } = await open()
    await toNationalStepTwo({ isUrgent: true })
    await press('optional')
    await fill({ description: 'Gift', paymentDetails: 'Hurry' })
    await press('back', 'isUrgent', 'submit', 'continue')
    expect(Object.fromEntries(body())).toMatchObject({ ...payee, description: 'Gift', paymentDetails: '' })
  })
})

test.each([
  { form: 'list', expenses: getTransferRequests.expenses, shown: /comissão1.50 EURimposto do selo0.06 EUR/i },
  { form: 'total', expenses: { amount: 2.5, currency: 'EUR' }, shown: /2.50 EUR/ },
])('charges of the form $form stand on the summary of either kind of transfer', async ({ expenses, shown }) => {
  const reply = askToConfirm({ expenses })
  const { reuse } = await open({ 'POST transfers/1/internal': reply, 'POST transfers/1/national': reply })
  await reuse({ ...rent, destinationAccount: '2' })
  await press('submit', 'submit', 'submit')
  expect(screen.getByTestId('summary')).toHaveTextContent(shown)
  await press('back', 'back', 'back')
  await reuse(rent)
  await press('submit', 'submit', 'continue')
  expect(screen.getByTestId('summary')).toHaveTextContent(shown)
})

const start = {
  debitAccount: first,
  creditAccount: { number: IBAN },
  destinationAccount: IBAN,
  optional: {},
  hasOptional: false,
  reusing: false,
  amount: '250.00',
}

test.each([
  {
    type: 'internal',
    routeName: 'TransfersInternalStepTwo',
    button: 'submit',
    ending: { isRecurring: true, startDate: today(), endDate: '2999-01-04', recurringFrequency: 'M' },
  },
  {
    type: 'national',
    routeName: 'TransfersExternalStepTwo',
    button: 'continue',
    ending: { dueDate: '2999-01-04', transferFrequency: 'M' },
  },
] as const)(
  'a recurring $type transfer names its period in its own words',
  async ({ type, routeName, button, ending }) => {
    const { dispatch, body, route } = await open({ [`POST transfers/1/${type}/recurring`]: {} })
    const schedule = { ...defaultSchedule(), periodId: 'M', endDate: '2999-01-04' }
    const national = { beneficiaryName: 'Eva', beneficiaryAddress: 'Porto', nationalFields: {}, isUrgent: true }
    await dispatch(navigateTo({ routeName, params: { ...start, ...national, type, schedule } }))
    await screen.findByTestId('optional')
    await press(button)

    const expected = Object.entries({ transferDate: today(), ...ending })
    expect(body().slice(-expected.length)).toEqual(expected)
    const fields = { ...Object.fromEntries(body()), originAccount: '1' }
    expect(route().params).toMatchObject({ status: 'success', isRecurring: true, fields })
  },
)

test.each([
  { name: 'for today', presses: [], dates: {} },
  { name: 'for a day that has come', presses: ['day-2026-06-18'], dates: {} },
  { name: 'for a later day', presses: ['day-2026-06-22'], dates: { transferDate: '2026-06-22' } },
  { name: 'from today on', presses: ['Mensal'], dates: { transferDate: '2026-06-19', startDate: '2026-06-19' } },
])('a transfer $name stays so while midnight passes over each of its steps', async ({ presses, dates }) => {
  const nextDay = () => jest.setSystemTime(dayjs().add(1, 'day').toDate())
  const { body } = await open({ 'POST transfers/1/internal/recurring': askToConfirm() })
  await fill({ InputAccountSelection: '2' })
  await press('submit')
  await fill({ amount: '1250' })
  await press('openModal', ...presses, 'scheduleTransfer', 'back')
  nextDay()
  await press('submit', 'submit')
  nextDay()
  await press('submit')
  const { transferDate, startDate } = Object.fromEntries(body())
  expect({ transferDate, startDate }).toEqual(dates)
})

test('an international transfer needs a bank by code or by name, and sends every value of its form', async () => {
  const { dispatch, body } = await open({ 'POST transfers/1/international': askToConfirm({ expenses: { amount: 9 } }) })
  const saved = { swift: 'BANKDEFF', optional: { expensesDetails: 'none', beneficiaryName: 'Lena' } }
  await dispatch(navigate('TransfersInternational', { ...start, ...saved, type: 'international' }))
  await screen.findByTestId('amount')
  await press('submit')
  expect(await screen.findByTestId('swift')).toHaveDisplayValue('BANKDEFF')
  await press('useSwift', 'submit')
  expect(body()).toEqual([])

  await fill({ bankName: 'Hafenbank', bankAddress: 'Hamburg' })
  await press('submit')
  expect(await screen.findByTestId('summary')).toHaveTextContent(/Sender.*Hafenbank.*Hamburg.*9\.00/)
  expect(body()).toEqual(
    Object.entries({
      ...{ currency: 'EUR', destinationAccount: IBAN, amount: 250, hasOptional: false, expensesDetails: 'OUR' },
      ...{ useSwift: false, swift: '', bankName: 'Hafenbank', bankAddress: 'Hamburg', beneficiaryName: 'Lena' },
      ...{ beneficiaryAddress: '', observations: '', paymentDetails: '' },
    }),
  )
})

const plainReport = ['reportNationalBankTransfer', 'insertNationalTransferFrequentOperation']

// biome-ignore format: a table, one case to a line
test.each([
  { params: { status: 'success', executionDateStatus: 'F' }, says: /scheduled successfully/, offers: ['share', 'bookmark'] },
  { params: { status: 'pending', executionDateStatus: 'S' }, says: /is pending/, offers: ['share', 'bookmark'] },
  { params: { status: 'error', executionDateStatus: 'F' }, says: /not successful/, offers: [] },
  { params: { status: 'success', isRecurring: true }, says: /scheduled successfully/, offers: ['bookmark'] },
  { params: { status: 'success', isRecurring: true, executionDateStatus: 'D' }, says: /first was made today/, offers: ['bookmark'] },
  { params: { status: 'success', reusing: true }, says: /completed successfully/, offers: ['share'] },
])('the status of $params', async ({ params, says, offers }) => {
  const { dispatch } = await open({}, plainReport)
  const outcome = { type: 'national', fields: {}, report: { path: 'report', method: 'GET' }, ...params }
  await dispatch(navigateTo({ routeName: 'TransfersStatus', params: outcome }))
  expect(await screen.findByTestId('statusResult')).toHaveTextContent(says)
  expect(['share', 'bookmark'].filter(testID => screen.queryByTestId(testID))).toEqual(offers)
})

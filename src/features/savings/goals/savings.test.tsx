import { screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import type { Permission } from '@/api/Permissions'
import type { GoalSavingDetails } from '@/api/records/savings'
import { DConfirmationSelectorContainer } from '@/features/orders/confirmation/ConfirmationSelectorContainer'
import { askToConfirm, errorResponse, noConnection, type Replies, timeOut } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getSavingsInfo, getSavingsList, getTotalSavings } from '@/mocks/replies/savings'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { dayText } from '@/utils/dateUtils'
import { createSaving, updateSaving } from './actions'
import { Savings } from './Savings'

const [salary] = accountsSample.current
const inMonths = (count: number) => dayText(dayjs().date(1).add(count, 'month'))
const manual = { ...getSavingsList.savings[0], currentAmount: 150.75 }
const empty = { ...manual, currentAmount: 0 }
const automatic = {
  ...getSavingsList.savings[1],
  objectiveDate: inMonths(9),
  nextTransferDate: inMonths(1).replace(/01$/, '05'),
}
const refused = errorResponse({ error: { code: 2310, message: 'Refused', coreMessages: ['Not today'] } })

const everything: Permission[] = [
  'getSavingsDetails',
  'createSaving',
  'updateSaving',
  'updateSavingsStatus',
  'reinforceSaving',
  'mobilizeSaving',
  'savingTransfers',
  'terminateSavingToAccount',
  'terminateSavingToSaving',
]

const Screen = Object.assign(
  () => (
    <>
      <Savings />
      <DConfirmationSelectorContainer />
    </>
  ),
  { router: Savings.router },
)

type Scene = { goals?: GoalSavingDetails[]; replies?: Replies; permissions?: Permission[] }

async function open({ goals = [manual, automatic], replies, permissions = everything }: Scene = {}) {
  const state = loggedIn(savedProfile({}, { permissions }))
  const { sent } = await renderScreens(createSwitchNavigator({ Savings: { screen: Screen } }), {
    state: { ...state, bank: { currency: 'EUR' } },
    replies: {
      'GET accounts': accountsSample,
      'GET savings/informations': { ...getSavingsInfo, setupCompleted: true },
      'GET savings': { savings: goals },
      'GET savings/total': getTotalSavings,
      ...Object.fromEntries(goals.map(goal => [`GET savings/${goal.id}`, goal])),
      ...replies,
    },
  })
  await settle()
  // As texts, so that the order of a body's members counts.
  const orders = () =>
    sent.filter(({ route }) => !route.startsWith('GET')).map(({ route, body }) => `${route} ${JSON.stringify(body)}`)
  return { sent, orders }
}

/** Presses each test id, and types where one is followed by "=" and a text. */
async function walk(...steps: string[]) {
  for (const step of steps) {
    const [testID = '', text] = step.split('=')
    if (text === undefined) await press(testID)
    else await fill({ [testID]: text })
  }
}

const expectText = (text: string | RegExp) => expect(screen.getByText(text)).toBeOnTheScreen()
const expectResult = (text: RegExp) => expect(screen.getByTestId('statusResult')).toHaveTextContent(text)

describe('the first screen', () => {
  test('asks for the information, the accounts, the active goals and their total', async () => {
    const { sent } = await open()
    expect(sent.map(({ route }) => route)).toEqual([
      'GET savings/informations',
      'GET accounts',
      'GET savings',
      'GET savings/total',
    ])
    expect(sent[2]?.query).toMatchObject({ filter: 'active' })
    expect(screen.getByTestId('saving-2')).toHaveTextContent(`Férias2001,000100.00 per month${automatic.objectiveDate}`)
  })

  test.each<[string, Replies]>([
    ['information', { 'GET savings/informations': refused }],
    ['list', { 'GET savings': refused }],
    ['accounts, before the setup', { 'GET savings/informations': getSavingsInfo, 'GET accounts': refused }],
  ])('offers a new try when the bank refuses the %s', async (_, replies) => {
    await open({ replies })
    expect(screen.getByTestId('emptyStateLink')).toHaveTextContent('Try again')
  })

  test("offers no setup without an account in the bank's currency", async () => {
    await open({
      replies: {
        'GET savings/informations': getSavingsInfo,
        'GET accounts': { current: [{ ...salary, currency: 'USD' }] },
      },
    })
    expectText(/^Start saving/)
    expect(screen.queryByTestId('emptyStateLink')).toBeNull()
  })

  test("takes the goal's own currency when the total is missing", async () => {
    await open({ goals: [manual, { ...automatic, currency: 'CHF' }], replies: { 'GET savings/total': refused } })
    expect(screen.getByTestId('savingsTotal')).toHaveTextContent('-')
    await walk('saving-2', 'suspendReactivate')
    expect(screen.getByTestId('summary')).toHaveTextContent(/CHF/)
  })

  test('shows no old total for goals that have come anew', async () => {
    const totals = [getTotalSavings, refused]
    await open({ replies: { 'GET savings/total': () => totals.shift() } })
    expect(screen.getByTestId('savingsTotal')).not.toHaveTextContent('-')
    await walk('newSavings', 'back')
    expect(screen.getByTestId('savingsTotal')).toHaveTextContent('-')
  })

  test('tells beside a daily transfer what is left for each calendar day', async () => {
    await open({ goals: [{ ...automatic, recurringFrequency: 'daily', recurringValue: 7, nextRecurringValue: 7 }] })
    await press('saving-2')
    expect(screen.getByTestId('savingDetails')).toHaveTextContent(
      /7\.00 per day.*DAILY AMOUNT7\d+\.\d\d per dayNEXT TRANSFER/,
    )
  })

  test('has words for a frequency that is newer than the application', async () => {
    const goal: object = { ...automatic, recurringFrequency: 'yearly', recurringValue: 7 }
    await open({ goals: [goal as GoalSavingDetails] })
    expect(screen.getByTestId('saving-2')).toHaveTextContent(`Férias2001,0007.00${automatic.objectiveDate}`)
    await press('saving-2')
    expect(screen.getByTestId('savingDetails')).toHaveTextContent(/AMOUNT.*NEXT TRANSFER/)
    await press('suspendReactivate')
    expect(screen.getByTestId('summary')).not.toHaveTextContent(/yearly/i)
  })

  const toGoal: Permission[] = ['getSavingsDetails', 'terminateSavingToSaving']

  test.each<[string, GoalSavingDetails[], Permission[], string[]]>([
    ['an automatic goal', [automatic], everything, ['edit', 'reinforce', 'mobilize', 'suspendReactivate', 'finish']],
    ['an empty manual one', [empty], everything, ['edit', 'reinforce', 'finish']],
    ['few permissions', [automatic], ['getSavingsDetails', 'terminateSavingToAccount'], ['finish']],
    ['the way into another goal', [manual, automatic], toGoal, ['finish']],
    ['no other goal', [manual], toGoal, []],
    ['nothing for the other goal', [empty, automatic], toGoal, []],
    ['no right to the details', [automatic], ['updateSaving'], []],
  ])('offers what is allowed: %s', async (_, goals, permissions, offered) => {
    await open({ goals, permissions })
    await press(`saving-${goals[0]?.id}`)
    const buttons = screen.queryAllByTestId(/^(edit|reinforce|mobilize|suspendReactivate|finish)$/)
    expect(buttons.map(({ props }) => props.testID)).toEqual(offered)
  })
})

describe('a new goal', () => {
  const named = ['newSavings', 'savingsName= Car ']
  const noPlan = '"name":"Car","amount":1000,"transferAmount":null,"lastTransferAmount":null'
  const plan = (amount: number) =>
    `"name":"Car","amount":1000,"transferFrequency":"monthly","numberOfTransfers":10,"transferAmount":${amount},"lastTransferAmount":${amount},` +
    `"objectiveDate":"${inMonths(10)}","transferDay":1,"transferMonth":${dayjs().month() + 1}`

  // biome-ignore format: a table
  test.each([
    ['manual', ['No', 'submit', 'amount=1000', 'submit', 'confirm'], noPlan, /^Manual savings creation/],
    ['manual, starting with 0', ['submit', 'amount=1000', 'submit', 'submit', 'confirm'], noPlan, /^Manual savings creation/],
    ['automatic', ['Automatic', 'No', 'submit', 'amount=1000', 'submit', 'continue', 'confirm'], plan(100), /^Automatic savings creation/],
    ['automatic, starting with 200', ['Automatic', 'submit', 'amount=1000', 'submit', 'initialAmount=200', 'submit', 'continue'], `${plan(80)},"initialAmount":200`, /^Savings creation/],
  ])('%s', async (_, steps, body, result) => {
    const { orders } = await open({ replies: { 'POST savings': {} } })
    await walk(...named, ...steps)
    expect(orders()).toEqual([`POST savings {${body}}`])
    expectResult(result)
  })

  test('the first one names its account, counts the setup, and starts with the least amount or more', async () => {
    const { orders } = await open({
      replies: { 'GET savings/informations': getSavingsInfo, 'POST savings': askToConfirm() },
    })
    await walk('emptyStateLink', 'continue', 'continue')
    expectText('2/6')
    await walk('hasReadContent', 'continue', 'savingsName=  ', 'Automatic', 'submit')
    expectText('3/7')
    expect(screen.queryByTestId('No')).toBeNull()
    await walk('savingsName=Car', 'Manual', 'submit', 'amount=1000', 'submit', 'initialAmount=4', 'submit')
    expectText(/more or equal to 5$/)
    await walk('initialAmount=5', 'submit')
    expectText('6/6')
    expect(screen.getByTestId('summary')).toHaveTextContent(`${salary.number}${salary.name}`, { exact: false })
    expect(orders()).toEqual([`POST savings {"account":"${salary.number}",${noPlan},"initialAmount":5}`])
  })

  test('keeps its plan over a step back, and proposes a new one when an amount has changed', async () => {
    await open()
    await walk(...named, 'Automatic', 'submit', 'amount=1000', 'submit', 'initialAmount=1000', 'submit')
    expectText(/less than 1000$/)
    await walk('initialAmount=200', 'submit', 'weekly', 'back', 'submit')
    expectText('WEEKLY AMOUNT')
    await walk('back', 'initialAmount=500', 'submit')
    expectText('MONTHLY AMOUNT')
    expect(screen.getByTestId('selectAmount')).toHaveTextContent('50')
  })
})

const typed = { amount: '1500.00', transferAmount: '100', lastTransferAmount: '' }

test.each([
  {
    order: createSaving({ savingsName: 'Car', initialAmount: '25.50', ...typed }),
    data: { name: 'Car', amount: 1500, transferAmount: 100, lastTransferAmount: null, initialAmount: 25.5 },
  },
  {
    order: updateSaving({ id: 1, name: 'Car', discardTransfers: true, ...typed }),
    data: { id: 1, name: 'Car', discardTransfers: true, transferAmount: 100, total: 1500 },
  },
])('$order.type sends amounts as numbers, also when they come as they were typed', ({ order, data }) => {
  expect(JSON.parse(JSON.stringify(order.request))).toMatchObject({ data })
})

test('the result of a new goal is titled by its plan where its kind is left out', () => {
  const { meta } = createSaving({ savingsName: 'Car', transferFrequency: 'weekly', ...typed })
  expect(meta).toMatchObject({ status: { params: { savingsType: 'automatic' } } })
})

describe('a plan that stands open over midnight', () => {
  beforeEach(() => jest.setSystemTime(new Date('2026-06-30T23:59')))

  async function sleep() {
    jest.setSystemTime(new Date('2026-07-01T00:00'))
    await settle()
  }

  test.each([
    ['newSavings savingsName=Car Automatic No submit amount=1000 submit continue', 'POST savings', '2027-05-01'],
    ['saving-1 edit Automatic submit submit continue', 'PUT savings', '2027-05-01'],
  ])('shows and sends the plan that follows from the new day: %s', async (steps, route, objectiveDate) => {
    const { sent } = await open({ replies: { [route]: {} } })
    await walk(...steps.split(' '))
    expect(screen.getByTestId('summary')).toHaveTextContent(/NEXT TRANSFER01\/07\/2026/)
    await sleep()
    expect(screen.getByTestId('summary')).toHaveTextContent(/END DATE01\/05\/2027.*NEXT TRANSFER01\/08\/2026/)
    await press('confirm')
    expect(sent.at(-1)).toMatchObject({ route, body: { objectiveDate, transferDay: 1, transferMonth: 7 } })
  })

  test('the step that orders a goal with some money shows the new plan, too', async () => {
    const { sent } = await open({ replies: { 'POST savings': {} } })
    await walk('newSavings', 'savingsName=Car', 'Automatic', 'submit', 'amount=1000', 'submit')
    await walk('initialAmount=200', 'submit')
    expect(screen.getByTestId('selectDate')).toHaveTextContent('01/04/2027')
    await sleep()
    expect(screen.getByTestId('selectDate')).toHaveTextContent('01/05/2027')
    await press('continue')
    expect(sent.at(-1)).toMatchObject({ route: 'POST savings', body: { objectiveDate: '2027-05-01' } })
  })

  test('keeps the plan that was sent before', async () => {
    await open({ replies: { 'POST savings': askToConfirm() } })
    await walk('newSavings', 'savingsName=Car', 'Automatic', 'submit', 'amount=1000', 'submit')
    await walk('initialAmount=200', 'submit', 'continue')
    await sleep()
    expect(screen.getByTestId('summary')).toHaveTextContent(/END DATE01\/04\/2027.*NEXT TRANSFER01\/07\/2026/)
  })
})

describe('an operation', () => {
  const account = `"${salary.number}"`
  const newPlan = (amount: number, last: number, total: number) =>
    `"recurringFrequency":"monthly","firstTransferDate":"${inMonths(1)}","numberOfTransfers":10,"transferDay":1,` +
    `"transferMonth":${dayjs().month() + 1},"objectiveDate":"${inMonths(10)}","transferAmount":${amount},"total":${total},"lastTransferAmount":${last}`

  // biome-ignore format: a table
  test.each<[string, string, string, string, GoalSavingDetails[]?]>([
    ['saving-1 reinforce continue amount=25 submit', 'POST savings/reinforce', `"id":1,"value":25,"originAccount":${account}`, 'reinforcement'],
    ['saving-2 reinforce amount=25 submit', 'POST savings/reinforce', `"id":2,"value":25,"originAccount":${account}`, 'reinforcement', [empty, automatic]],
    ['saving-1 reinforce savings continue amount=201 submit amount=200 submit confirm', 'POST savings/transfers', '"originId":2,"destinationId":1,"value":200', 'reinforcement'],
    ['saving-1 mobilize mobilization submit', 'POST savings/mobilize', `"id":1,"value":150.75,"destinationAccount":${account}`, 'mobilization', [manual]],
    ['saving-1 mobilize mobilization amount=123 submit', 'POST savings/mobilize', `"id":1,"value":123,"destinationAccount":${account}`, 'mobilization', [manual]],
    ['saving-1 mobilize savings continue mobilization submit confirm', 'POST savings/transfers', '"originId":1,"destinationId":2,"value":150.75', 'mobilization'],
    ['saving-1 finish submit', 'POST savings/terminate-saving/account', `"originId":1,"destinationAccount":${account}`, 'mobilization', [manual]],
    ['saving-1 finish savings continue submit confirm', 'POST savings/terminate-saving/saving', '"originId":1,"destinationId":2', 'mobilization'],
    ['saving-1 finish confirm', 'POST savings/terminate-saving/account', '"originId":1', 'finished', [empty, automatic]],
    ['saving-2 suspendReactivate confirm', 'PUT savings/status', '"id":2,"status":"suspended"', 'suspension'],
    ['saving-2 suspendReactivate confirm', 'PUT savings/status', '"id":2,"status":"active"', 'activation', [{ ...automatic, transferState: 'suspended' }]],
    ['saving-1 edit savingsName=Roof submit amount=150 submit amount=151 submit confirm', 'PUT savings', '"id":1,"name":"Roof","discardTransfers":false,"total":151', 'changes'],
    ['saving-1 edit Automatic submit submit continue confirm', 'PUT savings', `"id":1,"name":"Imprevistos","discardTransfers":false,${newPlan(185, 184.25, 2000)}`, 'changes'],
    ['saving-2 edit submit submit continue confirm', 'PUT savings', '"id":2,"name":"Férias","discardTransfers":false,"total":1000', 'changes'],
    ['saving-2 edit submit amount=1200 submit continue confirm', 'PUT savings', `"id":2,"name":"Férias","discardTransfers":true,${newPlan(100, 100, 1200)}`, 'changes'],
    ['saving-2 edit Manual submit submit confirm', 'PUT savings', '"id":2,"name":"Férias","discardTransfers":true,"total":1000', 'changes'],
  ])('%s: %s', async (...[steps, route, body, result, goals]) => {
    const { orders } = await open({ goals, replies: { [route]: {} } })
    await walk(...steps.split(' '))
    expect(orders()).toEqual([`${route} {${body}}`])
    expectResult(new RegExp(`^Savings ${result}`))
  })

  test.each<[flow: string, side: string, Permission[]]>([
    ['reinforce', 'account', ['reinforceSaving']],
    ['mobilize', 'account', ['mobilizeSaving']],
    ['finish', 'account', ['terminateSavingToAccount']],
    ['finish', 'savings', ['terminateSavingToSaving']],
  ])('to %s begins with the %s where nothing else is allowed', async (flow, side, permissions) => {
    await open({ permissions: ['getSavingsDetails', ...permissions] })
    await walk('saving-1', flow)
    expectText('1/2')
    expect(screen.getByTestId(`${side}Banner`)).toBeOnTheScreen()
  })

  test.each([
    { flow: 'reinforce', side: 'account' },
    { flow: 'mobilize', side: 'account' },
    { flow: 'finish', side: 'account' },
    { flow: 'mobilize', side: 'savings' },
  ])('keeps the $side that was chosen to $flow over a step back', async ({ flow, side }) => {
    const [, other] = accountsSample.current
    await open({ goals: [manual, automatic, { ...automatic, id: 3, name: 'Obras' }] })
    await walk('saving-1', flow, side, 'continue')
    const banner = `${side}Banner`
    await walk(banner, side === 'account' ? `account-${other.number}` : 'choice-3', 'back', 'continue')
    expect(screen.getByTestId(banner)).toHaveTextContent(side === 'account' ? other.name : 'Obras', { exact: false })
  })

  test('offers the default account first', async () => {
    const [, house] = accountsSample.current
    await open({ goals: [manual], replies: { 'GET accounts': { current: [house, salary] } } })
    await walk('saving-1', 'reinforce', 'accountBanner')
    const offered = screen.getAllByTestId(/^account-/).map(({ props }) => props.testID)
    expect(offered).toEqual([`account-${salary.number}`, `account-${house.number}`])
  })

  test('tells what the account holds now, also when the accounts failed to load with the goals', async () => {
    const lists = [{ current: [salary] }, refused, { current: [{ ...salary, balance: 5 }] }]
    await open({ goals: [manual], replies: { 'GET accounts': () => lists.shift() } })
    await walk('newSavings', 'back', 'saving-1', 'reinforce')
    expect(screen.getByTestId('accountBanner')).toHaveTextContent(/5\.00/)
  })

  test.each([
    ['by its name', 'Férias', 'Férias'],
    ['by its figures, too, where another one has its name', manual.name, `${manual.name} (200 / 1,000)`],
  ])('between two goals needs no account, tells the other one %s, and shows cents', async (_, name, told) => {
    await open({ goals: [manual, { ...automatic, name }], replies: { 'GET accounts': refused } })
    await walk('saving-1', 'finish', 'savings', 'continue')
    expect(screen.getByTestId('amount')).toHaveDisplayValue('150.75')
    await press('submit')
    expect(screen.getByTestId('summary')).toHaveTextContent(`TO${told}AMOUNT150.75`, { exact: false })
  })

  test('that empties a goal names it, and the account as the destination', async () => {
    await open({ goals: [manual] })
    await walk('saving-1', 'mobilize')
    for (const text of ['FROM', manual.name, 'TO']) expectText(text)
    await press('accountBanner')
    expectText('DESTINATION ACCOUNT')
  })

  test("with an account can't go on without one in the goal's currency, and leads back to the list", async () => {
    await open({ goals: [manual], replies: { 'GET accounts': { current: [{ ...salary, currency: 'USD' }] } } })
    await walk('saving-1', 'mobilize')
    expectText('None of your current accounts can be used for this')
    await press('back')
    expect(screen.getByTestId('saving-1')).toBeOnTheScreen()
  })

  test('that the bank wants confirmed counts the steps that were shown', async () => {
    await open({ goals: [manual], replies: { 'POST savings/reinforce': askToConfirm() } })
    await walk('saving-1', 'reinforce', 'amount=25', 'submit')
    expectText('2/2')
    expect(screen.getByTestId('summary')).toHaveTextContent(`${salary.number}${salary.name}AMOUNT25`, { exact: false })
  })

  test("whose confirmation got no reply doesn't say any longer what the goal held before", async () => {
    const lost = { 'POST savings/reinforce': askToConfirm(), 'POST confirm': noConnection }
    await open({ goals: [manual], replies: lost })
    await walk('saving-1', 'reinforce', 'amount=25', 'submit')
    expect(screen.getByTestId('summary')).toHaveTextContent(/SAVED150\.75/)
    await press('confirm', 'modalClose')
    expect(screen.getByTestId('summary')).not.toHaveTextContent(/SAVED/)
  })

  test('whose reply was lost shows the goal as it is now, also when only the accounts load at first', async () => {
    const lists = [{ savings: [manual] }, refused, { savings: [{ ...manual, currentAmount: 175.75 }] }]
    await open({ replies: { 'GET savings': () => lists.shift(), 'POST savings/reinforce': noConnection } })
    await walk('saving-1', 'reinforce', 'amount=25', 'submit', 'emptyStateLink')
    expectText('175.75')
    expect(screen.getByTestId('amount')).toHaveDisplayValue('25')
  })

  test.each([
    ['finished it', []],
    ['emptied it', [{ ...manual, currentAmount: 0 }]],
  ])('whose reply was lost, but which %s, leaves no form to repeat it', async (_, left) => {
    const lists = [[manual], left]
    const lost = { 'POST savings/terminate-saving/account': noConnection }
    await open({ replies: { 'GET savings': () => ({ savings: lists.shift() }), ...lost } })
    await walk('saving-1', 'finish', 'submit')
    expectText('This savings goal no longer allows this operation')
    expect(screen.queryByTestId('submit')).toBeNull()
  })

  test('into another goal starts from what an order in doubt has left', async () => {
    const listed = { savings: [manual, automatic] }
    const lists = [listed, refused, { savings: [{ ...manual, currentAmount: 50.75 }, automatic] }]
    await open({
      replies: { 'GET savings': () => lists.shift(), 'POST savings/terminate-saving/account': noConnection },
    })
    await walk('saving-1', 'finish', 'continue', 'submit', 'back', 'savings', 'continue')
    expect(screen.getByTestId('amount')).toHaveDisplayValue('50.75')
    await press('submit')
    expect(screen.getByTestId('summary')).toHaveTextContent(/SAVED50\.75.*AMOUNT50\.75/)
  })

  test.each([
    ['reinforce', `${salary.number}-AMOUNT`],
    ['mobilize', `TO${salary.number}AMOUNT`],
  ])('tells an account without a name by its number: %s', async (flow, row) => {
    const accounts = { current: [{ ...salary, name: null }] }
    await open({ goals: [manual], replies: { 'GET accounts': accounts, [`POST savings/${flow}`]: askToConfirm() } })
    await walk('saving-1', flow, 'amount=25', 'submit')
    expect(screen.getByTestId('summary')).toHaveTextContent(row, { exact: false })
  })

  test('that lets transfers go on promises none on a day that has passed', async () => {
    await open({ goals: [{ ...automatic, transferState: 'suspended', nextTransferDate: '2019-03-05' }] })
    await walk('saving-2', 'suspendReactivate')
    expect(screen.getByTestId('summary')).toHaveTextContent(/DAY OF THE MONTH1MONTHLY.*NEXT TRANSFER\d/)
    expect(screen.getByTestId('summary')).not.toHaveTextContent(/2019/)
  })

  test('tells the day of a suspended plan also in a month that lacks it', async () => {
    jest.setSystemTime(new Date('2027-02-10T12:00'))
    const suspended = { transferState: 'suspended', nextTransferDate: undefined, objectiveDate: '2027-11-30' } as const
    await open({ goals: [{ ...automatic, ...suspended }] })
    await walk('saving-2', 'suspendReactivate')
    expect(screen.getByTestId('summary')).toHaveTextContent(/DAY OF THE MONTH30MONTHLY.*NEXT TRANSFER01\/03\/2027/)
  })

  test('that a summary sends says so when its outcome is unknown', async () => {
    await open({ replies: { 'PUT savings/status': timeOut } })
    await walk('saving-2', 'suspendReactivate')
    expect(screen.getByTestId('summary')).toHaveTextContent(/DAY OF THE MONTH5MONTHLY/)
    await press('confirm')
    expectResult(/^Savings suspension.*before/)
  })
})

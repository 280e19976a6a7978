import { act, fireEvent, screen } from '@testing-library/react-native'
import { Permissions } from '@/api/Permissions'
import { errorResponse, type Replies, type SentRequest, timeOut } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getCardDetails, getCardMovements, getCards } from '@/mocks/replies/cards'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { navigateTo } from '@/navigation/actions'
import { Cards } from './Cards'
import { getCardsTabConfig, getData } from './list/tabConfig'
import { normalizer } from './normalizer'
import { operationRoutes } from './operations/operationRoutes'

const [DEBIT, OTHER_DEBIT, CREDIT] = ['5001001', '5001002', '5002001']
const refusal = errorResponse({ error: { code: 2310, message: 'No', coreMessages: ['Card is held'] } })

const open = (replies: Replies = {}, permissions: string[] = Object.values(Permissions), cards = {}) =>
  renderScreens(Cards, {
    state: { ...loggedIn(savedProfile({}, { permissions })), cards },
    replies: {
      'GET cards': getCards,
      [`GET cards/${DEBIT}`]: { debit: getCardDetails.debit },
      [`GET cards/${DEBIT}/movements`]: getCardMovements,
      ...replies,
    },
  })

async function openDetails(number: string, replies?: Replies) {
  const app = await open(replies)
  await press(`card-${number}`)
  await press(`card-${number}`)
  return app
}

async function pressButton(name: string) {
  await fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}

describe('the list', () => {
  test.each([
    ['ouro', { credit: ['5002001', '5002003'] }],
    ['VIAGEM', { prePaid: ['5003001'] }],
    ['1005', { debit: ['5001005'] }],
    ['nothing', {}],
  ])('is searched for "%s"', (search, found) => {
    const { entities, result } = normalizer.cards(getCards)
    const sections = getData(getCardsTabConfig(result), entities.cards, search)
    expect(Object.fromEntries(sections.map(({ title, data }) => [title, data.map(card => card.number)]))).toEqual(found)
  })

  test.each([
    ['no card', {}, 'There are no cards to display'],
    ['a refusal', refusal, /try again/i],
  ])('tells %s for what it is', async (_, reply, told) => {
    await open({ 'GET cards': reply })
    expect(screen.getAllByText(told)).not.toHaveLength(0)
    expect(screen.queryByTestId('tab-CardsAll')).toBeNull()
  })

  test('has tabs only for the types that have cards, and no bar for a single card', async () => {
    await open({ 'GET cards': { debit: [getCards.debit[0]], credit: [] } })
    expect(screen.getAllByRole('tab').map(tab => tab.props.testID)).toEqual(['tab-CardsAll', 'tab-Cardsdebit'])
    await press(`card-${DEBIT}`)
    expect(screen.queryByTestId('showAll')).toBeNull()
  })

  test('a card gets its first page unless it has one, and is paged by its own cursor', async () => {
    const pages =
      (id: string) =>
      ({ query }: SentRequest) =>
        query.offset
          ? { movements: [] }
          : { movements: [{ ...getCardMovements.movements[1], id }], offset: `after-${id}` }
    const { sent } = await open({
      [`GET cards/${DEBIT}/movements`]: pages('a'),
      [`GET cards/${OTHER_DEBIT}/movements`]: pages('b'),
    })
    const asked = () => sent.slice(1).map(({ route, query }) => [route.split('/')[1], query.offset])
    async function chooseFromAll(number: string) {
      await press('tab-CardsAll')
      await press(`card-${number}`)
    }

    await chooseFromAll(DEBIT)
    await chooseFromAll(OTHER_DEBIT)
    expect(screen.getByTestId('movement-b')).toBeOnTheScreen()
    await chooseFromAll(DEBIT)
    expect(screen.getByTestId('movement-a')).toBeOnTheScreen()
    await fireEvent(screen.getByTestId('cardMovements'), 'endReached')
    await settle()
    expect(asked()).toEqual([
      [DEBIT, undefined],
      [OTHER_DEBIT, undefined],
      [DEBIT, 'after-a'],
    ])

    await press('showAll')
    await press(`card-${OTHER_DEBIT}`)
    await act(() => screen.getByTestId('cardMovements').props.refreshControl.props.onRefresh())
    expect(asked().slice(3)).toEqual([
      [OTHER_DEBIT, undefined],
      [OTHER_DEBIT, undefined],
    ])
  })

  test('movements that come before the list that was asked for with them stay, until the next visit', async () => {
    const list = Promise.withResolvers()
    const lists = [getCards, list.promise]
    const { store } = await open({ 'GET cards': () => lists.shift() })
    await press(`card-${DEBIT}`)
    await act(async () => void store.dispatch({ type: 'ORDER_REJECTED', payload: { error: { unknownOutcome: true } } }))
    await settle()
    await act(async () => list.resolve(getCards))
    await settle()
    expect(screen.queryAllByTestId(/^movement-/)).not.toEqual([])

    // As if they had come only once the visit was over.
    const held = store.getState().cards
    await screen.unmount()
    const { sent } = await open({}, undefined, held)
    await press(`card-${DEBIT}`)
    expect(sent.map(({ route }) => route)).toContain(`GET cards/${DEBIT}/movements`)
  })

  test('a refused renewal is tried again, though the card has an earlier page', async () => {
    const route = `GET cards/${DEBIT}/movements`
    const replies = [getCardMovements, refusal, getCardMovements]
    const { sent } = await open({ [route]: () => replies.shift() })
    for (const testID of [`card-${DEBIT}`, 'showAll', `card-${OTHER_DEBIT}`, 'showAll', `card-${DEBIT}`]) {
      await press(testID)
    }
    expect(screen.queryAllByTestId(/^movement-/)).toEqual([])
    await press('retryList')
    expect(sent.filter(request => request.route === route)).toHaveLength(3)
    expect(screen.queryAllByTestId(/^movement-/)).not.toEqual([])
  })
})

describe('the details', () => {
  test('stay shut when they are refused, and the customer is told', async () => {
    const { store } = await openDetails(DEBIT, { [`GET cards/${DEBIT}`]: refusal })
    expect(screen.queryByText('Holder Name')).toBeNull()
    expect(JSON.stringify(store.getState().errors)).toContain('Card is held')
  })

  test('fetch the monthly closing without a body, though its link says "get"', async () => {
    const { sent } = await openDetails(CREDIT, { [`GET cards/${CREDIT}`]: { credit: getCardDetails.credit } })
    await press('monthlyReport')
    expect(sent.at(-1)).toMatchObject({ route: `GET ${getCardDetails.credit.monthlyReport.path}`, body: undefined })
  })

  test('offer no menu for operations that have no screen to start on', async () => {
    const availableOperations = ['cancel', 'recharge-schedule', 'recharge-cancel']
    await openDetails(DEBIT, { [`GET cards/${DEBIT}`]: { debit: { availableOperations } } })
    expect(screen.getByText('Cancel card')).toBeOnTheScreen()
    expect(screen.queryByText('Options')).toBeNull()
  })
})

test('a card that stands in two lists is of the type under which it was opened', async () => {
  const card = getCards.prePaid[0]
  await open({
    'GET cards': { debit: [card], prePaid: [card] },
    [`GET cards/${card.number}`]: { prePaid: { availableOperations: ['recharge'] } },
    [`GET cards/pre-paid/${card.number}`]: { charges: [] },
  })
  await press('tab-CardsprePaid')
  await press(`card-${card.number}`)
  await pressButton('Options')
  await press('previous-recharges')
  expect(screen.getByTestId('recharges')).toBeOnTheScreen()
})

describe('which card an operation is about', () => {
  const card = { ...getCards.debit[0], primaryAccountNumber: '40000*******7531' }

  test.each(Object.entries(operationRoutes))('stands where %s starts', async (operation, routeName) => {
    const { store } = await open({ 'GET accounts': accountsSample, 'GET cards/pre-paid/recurring/new': {} })
    await act(() => store.dispatch(navigateTo({ routeName, params: { card, cardType: 'debit', operation } })))
    await settle()
    expect(screen.getByText('4000 0*** **** 7531')).toBeOnTheScreen()
  })

  test.each(['Activate card', 'Cancel card'])('stands in the question of "%s"', async name => {
    const availableOperations = ['activate', 'cancel']
    await openDetails(DEBIT, {
      'GET cards': { ...getCards, debit: [card] },
      [`GET cards/${DEBIT}`]: { debit: { availableOperations } },
    })
    await pressButton(name)
    expect(screen.getByText(/^Débito Internacional \*7531 .*\?$/)).toBeOnTheScreen()
  })
})

describe('an operation', () => {
  async function start(operation: string, replies: Replies) {
    const app = await openDetails(DEBIT, replies)
    await pressButton('Options')
    await press(operation)
    return app
  }

  test('sends a typed limit as a number, and the details are loaded again after it', async () => {
    const route = `POST cards/debit/${DEBIT}/limit`
    const { sent } = await start('change-daily-limit', { [route]: {} })
    await fill({ newLimit: '250.00' })
    await press('submit')
    expect(sent.at(-1)).toMatchObject({ route, body: { newLimit: 250 } })
    await press('transactionLeft')
    expect(sent.at(-1)?.route).toBe(`GET cards/${DEBIT}`)
  })

  test.each([
    ['success', {}, false],
    ['unknown end', timeOut, false],
    ['refusal', refusal, true],
  ])('its %s leaves only details that still hold', async (_, reply, areShown) => {
    const details = [getCardDetails, getCardDetails, refusal, getCardDetails]
    const { store } = await start('block', {
      [`GET cards/${DEBIT}`]: () => details.shift(),
      [`POST cards/debit/${DEBIT}/block`]: reply,
    })
    await press('confirm')
    await press('transactionLeft')
    expect(screen.queryByText('Ativo') !== null).toBe(areShown)
    expect(JSON.stringify(store.getState().errors.global).includes('Card is held')).toBe(areShown)
    if (areShown) return
    await fireEvent.press(screen.getByText('Try again'))
    await settle()
    expect(screen.getByText('Ativo')).toBeOnTheScreen()
  })

  test.each([
    ['a refusal', refusal, /Card blocking\swas not successful/],
    ['a time-out', timeOut, /check whether it took effect/],
  ])('ends on its status after %s', async (_, reply, told) => {
    const route = `POST cards/debit/${DEBIT}/block`
    const { sent } = await start('block', { [route]: reply })
    await press('confirm')
    expect(sent.at(-1)).toMatchObject({ route, body: undefined })
    expect(screen.getByTestId('statusResult')).toHaveTextContent(told)
    if (reply === timeOut) expect(screen.queryByText(/not successful/)).toBeNull()
  })

  const report = { path: 'receipt', method: 'GET' }
  const recharged = { operationNumber: '71', scheduleNumber: '82', expenses: 1500, currency: 'EUR', report }
  const everyRow = /^(71|82|.* EUR)$/

  test.each([
    { operation: 'recharge', reply: recharged, rows: ['71', '82', '1,500.00 EUR'], shares: true },
    { operation: 'recharge', reply: { report }, held: [], rows: [], shares: false },
    { operation: 'recharge-schedule', reply: recharged, rows: [], shares: false },
    { operation: 'cash-advance', reply: { ...recharged, expenseAmount: 0 }, rows: ['71', '0.00 EUR'], shares: true },
    { operation: 'block', reply: { expensesAmount: 0, expensesCurrency: 'EUR', report }, rows: [], shares: false },
    { operation: 'unblock', reply: { expensesAmount: 2, expensesCurrency: 'EUR' }, rows: ['2.00 EUR'], shares: false },
  ])('the status of $operation shows $rows', async ({ operation, reply, held, rows, shares }) => {
    const { store } = await open({}, held)
    const params = { card: getCards.debit[0], operation, ...reply, status: 'success' }
    await act(() => store.dispatch(navigateTo({ routeName: 'CardsStatus', params })))
    await settle()
    expect(screen.getByText(DEBIT)).toBeOnTheScreen()
    expect(screen.queryAllByText(everyRow).map(row => row.children.join(''))).toEqual(rows)
    expect(screen.queryByTestId('share') !== null).toBe(shares)
  })
})

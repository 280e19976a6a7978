import type { RequestAction } from '@/api/requestAction'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { cardsFixtures } from '@/mocks/features/cardsFixtures'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn } from '@/mocks/samples'
import { clear } from '@/reducers/clear'
import * as actions from './actions'
import { normalizer } from './normalizer'
import { initialState } from './reducer'
import { getCard, getCardImage } from './selectors'

const cards = cardsFixtures.getCards.raw

async function withCards(replies: Replies = {}) {
  const bank = mockStore({ state: loggedIn(), replies: { 'GET cards': cards, ...replies } })
  await bank.store.dispatch(actions.getCards())
  return bank
}

test.each<[RequestAction, string]>([
  [actions.refreshCardMovements({ cardNumber: '1' }), 'GET cards/1/movements {"limit":"20"}'],
  [actions.getRecharges('1', 5, 'B'), 'GET cards/pre-paid/1 {"limit":"5","offset":"B"}'],
  [
    actions.getScheduledRecharges('1', undefined, 'B', 'all'),
    'GET cards/pre-paid/1/schedule {"limit":"20","type":"all","offset":"B"}',
  ],
  [actions.getCardsProducts('1/2'), 'GET cards/products/1%2F2 {}'],
  [actions.activateCard('1', {}), 'PUT cards/1 {} {}'],
  [
    actions.activateCard('1', {}, true, '351', '910000001'),
    'PUT cards/1 {} {"is3DSecure":true,"countryCode":"351","phoneNumber":"910000001"}',
  ],
  [actions.cancelCard('1', {}), 'DELETE cards/1 {} {}'],
  [actions.cancelCard('1', {}, 'L', 'Lost'), 'DELETE cards/1 {} {"actionCode":"L","reason":"Lost"}'],
  [actions.unblockDebitCard('1', {}), 'POST cards/debit/1/unblock {}'],
  [
    actions.cardAccountPayment('1', 'C', 'A', 2.5, {}),
    'POST cards/credit/1/payment {} {"creditAccountCardNumber":"C","amount":2.5,"accountNumber":"A"}',
  ],
  [
    actions.requestCashAdvance('1', 20, 'Trip', {}),
    'POST cards/credit/1/cash-advance {} {"amount":20,"accountDescription":"Trip","cardDescription":"Trip"}',
  ],
  [
    actions.cancelScheduledRecharge('1', '77', 2, {}),
    'DELETE cards/pre-paid/1/charge {} {"operationNumber":"77","scheduleSequence":2}',
  ],
])('request %# goes out as the bank expects it', async (action, expected) => {
  const { store, sent } = mockStore({ state: loggedIn() })
  await store.dispatch(action).catch(() => {})
  const written = sent.map(({ route, query, body }) => [route, JSON.stringify(query), JSON.stringify(body)])
  expect(written.map(parts => parts.join(' ').trim())).toEqual([expected])
})

test('a card without a picture of its own takes the default one, and a missing list is empty', async () => {
  const { store } = await withCards({ 'GET cards': { ...cards, credit: null, defaultImage: 'default' } })
  expect(getCardImage(store.getState(), { component: 'CARD_IND' })).toBe(cards.cardImages[1].image)
  expect(getCardImage(store.getState(), { component: 'CARD_JOV' })).toBe('default')
  expect(store.getState().cards.result.credit).toEqual([])
})

test("a card's details renew what the list told of it, but not its number nor what they leave empty", async () => {
  const [listed] = cards.debit
  const details = { number: '0000', situation: 'Suspenso', holderName: '', currentLimit: 5 }
  const { store } = await withCards({ [`GET cards/${listed.number}`]: { debit: details } })
  await store.dispatch(actions.getCardDetails(listed.number, 'debit'))
  expect(getCard(store.getState(), listed.number)).toEqual({ ...listed, situation: 'Suspenso', details })
})

test('each card has its own movements and cursor, until money may have moved', async () => {
  const page = (offset: string, amount: number) => ({ movements: [{ id: '1', amount }], offset })
  const { store } = await withCards({
    'GET cards/5001001/movements': page('A', 10),
    'GET cards/5001002/movements': page('B', 20),
    'GET cards/9/movements': page('C', 30),
    'POST cards/credit/5002001/cash-advance': {},
  })
  const held = (number: string) => getCard(store.getState(), number)?.movements
  for (const cardNumber of ['5001001', '5001002', '9'])
    await store.dispatch(actions.refreshCardMovements({ cardNumber }))
  expect(held('5001001')).toMatchObject({ offset: 'A', entities: { 1: { amount: 10 } } })
  expect(held('5001002')).toMatchObject({ offset: 'B', entities: { 1: { amount: 20 } } })
  expect(getCard(store.getState(), '9')).toBeUndefined()

  await store.dispatch(actions.requestCashAdvance('5002001', 5, '', {}))
  expect(held('5001001')).toBeUndefined()
})

test('a list that is refused takes nothing away, and the logout leaves nothing', async () => {
  const lists = [cards, errorResponse({})]
  const { store } = await withCards({ 'GET cards': () => lists.shift() })
  const held = store.getState().cards
  await store.dispatch(actions.getCards()).catch(() => {})
  expect(store.getState().cards).toEqual(held)
  store.dispatch(clear())
  expect(store.getState().cards).toEqual(initialState)
})

test('two products keep their own components of one id, and a type that is missing has no products', () => {
  const product = (id: string) => ({ id, components: [{ id: 'IND', description: id, currency: 'EUR', imageId: id }] })
  const { entities, result } = normalizer.cardSubscriptionProducts({
    debit: { title: 'Debit', description: '', products: [product('A'), product('B')] },
  })
  expect(result).toMatchObject({
    debit: { title: 'Debit', products: ['A', 'B'] },
    prePaid: { products: [] },
    branch: [],
  })
  expect(entities.debit.product.A?.components[0]?.description).toBe('A')
})

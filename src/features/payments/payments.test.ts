import { rupeTransfer } from '@/features/transfers/actions'
import { errorResponse } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import * as replies from '@/mocks/replies/payments'
import { rupeTransfer as transferBody } from '@/mocks/replies/transfers'
import { loggedIn } from '@/mocks/samples'
import { clear } from '@/reducers/clear'
import { getPhoneChargesPaymentValues, getServiceEntities, getServiceEntitiesProductsValues } from './actions'
import { getDstvFields, getDstvInformations, getDstvUpgradeDowngrade } from './bills/actions'
import { startingValues } from './entity/amountRules'
import { initialState } from './reducer'

test('entity lists only grow, and a category keeps its own ids', async () => {
  const [first, second, third] = replies.getEntities.entities
  const { store, sent } = mockStore({
    replies: {
      'GET payments/services/entities': ({ query }) =>
        query.category
          ? { entities: [third, { ...first, name: 'New' }] }
          : { entities: [first, second], defaultImage: 'x' },
    },
  })
  await store.dispatch(getServiceEntities())
  await store.dispatch(getServiceEntities('Home'))
  expect(store.getState().payments.entities).toMatchObject({
    payments: { service: { 101: { name: 'New' } } },
    defaultImages: { service: undefined },
  })
  await store.dispatch(getServiceEntities())
  expect(store.getState().payments.result).toMatchObject({
    service: ['101', '102', '201'],
    categories: { service: ['201', '101'] },
  })
  expect(sent.map(({ query }) => query)).toEqual([{}, { category: 'Home' }, {}])
})

test('an entity id or a product code stays one segment of its path', async () => {
  const { store, sent } = mockStore()
  await Promise.allSettled([
    store.dispatch(getServiceEntitiesProductsValues('1/2', 'a?b')),
    store.dispatch(getPhoneChargesPaymentValues('1/2')),
  ])
  expect(sent).toMatchObject([
    { route: 'GET payments/services/entities/1%2F2/products/a%3Fb/values', query: {} },
    { route: 'GET payments/phone-charges/entities/1%2F2/values', query: { entity: '1/2' } },
  ])
})

test("a refused tax transfer is the last outcome until a subscriber's information comes, and a logout empties all", async () => {
  const { store } = mockStore({
    state: loggedIn(),
    replies: {
      [`POST transfers/${transferBody.accountNumber}/taxes`]: errorResponse({ error: { code: 2310 } }),
      'GET payments/dstv/informations': { customerName: 'Ana', services: ['DUE_PAYMENT', 'RADIO', 'BOX_OFFICE'] },
      'GET payments/dstv/fields': ({ query }) =>
        query.type === 'boxOffice' ? errorResponse({ error: { code: 2310 } }) : replies.getDstvFields,
      'GET payments/dstv/upgradeDowngrade': replies.getDstvUpgradeDowngrade,
    },
  })
  await Promise.allSettled([store.dispatch(rupeTransfer(transferBody, {}))])
  expect(store.getState().payments.status).toMatchObject({ error: { code: 2310 } })

  const subscriber = { smartCard: '77' }
  await store.dispatch(getDstvInformations(subscriber))
  await store.dispatch(getDstvFields({ ...subscriber, type: 'upgradeDowngrade' }))
  await store.dispatch(getDstvUpgradeDowngrade({ ...subscriber, productId: '2', paymentType: 'anual' }))
  await Promise.allSettled([store.dispatch(getDstvFields({ ...subscriber, type: 'boxOffice' }))])
  expect(store.getState().payments.status).toEqual({})
  expect(store.getState().payments.dstv).toMatchObject({
    smartCard: '77',
    services: ['duePayment', 'boxOffice'],
    upgradeDowngrade: { ...replies.getDstvFields.upgradeDowngrade, amount: 15 },
    boxOffice: { error: { code: 2310 } },
  })

  store.dispatch(clear())
  expect(store.getState().payments).toEqual(initialState)
})

const five = { type: 'FIXED', value: 5 } as const
const ten = { type: 'FIXED', value: 10 } as const
const range = { type: 'INTERVAL', minValue: 5, maxValue: 100 } as const

test.each([
  { name: 'the first fixed value', rules: [five, range], saved: undefined, amount: 5, pickedVal: five },
  { name: 'nothing under an interval', rules: [range, five], saved: undefined, amount: 0, pickedVal: range },
  { name: 'a fixed rule before an interval', rules: [range, ten], saved: '10.00', amount: '10.00', pickedVal: ten },
  { name: 'the interval that holds it', rules: [five, range], saved: 100, amount: 100, pickedVal: range },
  { name: 'the fixed value in place of one not allowed', rules: [five, ten], saved: 7, amount: 5, pickedVal: five },
  { name: 'an amount not allowed under an interval', rules: [range, ten], saved: 101, amount: 101, pickedVal: range },
  { name: 'any amount without rules', rules: [], saved: 7, amount: 7, pickedVal: undefined },
])('the amount step opens with $name', ({ rules, saved, amount, pickedVal }) => {
  expect(startingValues(rules, saved)).toEqual({ amount, pickedVal })
})

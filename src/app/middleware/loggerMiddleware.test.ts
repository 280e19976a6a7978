import type { UnknownAction } from '@reduxjs/toolkit'
import { getMovementDetails } from '@/features/accounts/movements/actions'
import { approveOperations, rejectOperations } from '@/features/pendingOperations/actions'
import { reinforceSaving } from '@/features/savings/goals/actions'
import { errorResponse } from '@/mocks/cannedBank'
import { cardlessWithdrawalsFixtures } from '@/mocks/features/cardlessWithdrawalsFixtures'
import { cardsFixtures } from '@/mocks/features/cardsFixtures'
import { informationsFixtures } from '@/mocks/features/informationsFixtures'
import { paymentsFixtures } from '@/mocks/features/paymentsFixtures'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome } from '@/mocks/samples'
import { navigate } from '@/navigation/actions'
import { setupFingerprint } from '@/reducers/profiles/actions'
import type { LogLevel } from '@/utils/constants'

async function logOf(actions: UnknownAction[], logLevel?: LogLevel, state: object = loggedIn()) {
  const entries: unknown[] = []
  const { store, sent } = mockStore({
    state: { ...state, system: { config: { logLevel } } },
    replies: {
      'PUT pin': {},
      // A log that can't be written disturbs nothing.
      'POST system/logs': ({ body }) => {
        entries.push(JSON.parse(Object(body).body))
        return errorResponse('', 500)
      },
    },
  })
  for (const action of actions) await Promise.allSettled([store.dispatch(action)])
  await jest.advanceTimersByTimeAsync(0)
  expect(store.getState().errors.global).toEqual({})
  return { entries, sent }
}

const meta = { confirm: { pendingAction: { type: 'WITHDRAWAL' } } }
const changePin = { type: 'PIN', request: { url: 'pin', method: 'PUT', data: { oldPin: 'SECRET', newPin: 'SECRET' } } }

test.each<{ level?: LogLevel; state?: object; types: string[] }>([
  { types: [] },
  { level: 'warn', types: [] },
  { level: 'trace', state: {}, types: [] },
  { level: 'info', types: ['PIN', 'PIN_FULFILLED'] },
  { level: 'debug', types: ['PIN', 'PIN_PENDING', 'PIN_FULFILLED', 'Navigation/NAVIGATE'] },
])('level $level in the state $state logs $types', async ({ level, state, types }) => {
  const { entries } = await logOf([changePin, navigate('Cards')], level, state)
  expect(entries).toMatchObject(types.map(type => ({ type })))
})

test.each([
  {
    action: approveOperations(['a', 'b'], {}),
    request: { url: 'operations/pending/bulk', method: 'PUT', data: { ids: ['a', 'b'] } },
    meta: { ids: ['a', 'b'] },
  },
  {
    action: rejectOperations('a', {}),
    request: { url: 'operations/pending/single/a', method: 'DELETE' },
    meta: { id: 'a' },
  },
  {
    action: reinforceSaving({ id: 1, value: 50, originAccount: '2' }, {}),
    request: { url: 'savings/reinforce', method: 'POST', data: { id: 1, value: 50, originAccount: '2' } },
  },
  {
    action: getMovementDetails({ accountNumber: '1', movementId: 'm' }),
    request: { url: 'accounts/1/movements/m', method: 'GET' },
  },
])('the log tells what $action.type has asked for', async ({ action, ...asked }) => {
  expect((await logOf([action], 'info')).entries[0]).toMatchObject({ type: action.type, ...asked })
})

test('no secret is logged, in whatever action and at whatever depth, and the bank still gets it', async () => {
  const actions = [
    changePin,
    loginOutcome({ token: 'SECRET' }),
    navigate('SampleSummary', { anything: 'SECRET' }),
    setupFingerprint('ana', true, 'SECRET'),
    { type: 'SUBMIT_CONFIRMATION_FULFILLED', payload: { secretCode: 'SECRET', list: [{ code: 'SECRET' }] }, meta },
    { type: 'ANYTHING', payload: { password: 'SECRET', deviceId: 'SECRET', signature: 'SECRET' } },
    { type: 'ANYTHING', payload: { otp: 'SECRET', confirmationKey: ['SECRET'], coordinatesCard: ['SECRET'] } },
    { type: 'ANYTHING', payload: { values: { anyNewMethod: 'SECRET' } } },
  ]
  const { entries, sent } = await logOf(actions, 'trace')
  expect(entries.length).toBeGreaterThan(actions.length)
  expect(JSON.stringify(entries)).not.toContain('SECRET')
  expect(sent).toContainEqual(expect.objectContaining({ body: { oldPin: 'SECRET', newPin: 'SECRET' } }))
})

test.each([
  ['GET_REPORT_FULFILLED', 'report'],
  ['GET_CREDIT_FINANCIAL_REPORT_FULFILLED', 'report'],
  ['GET_SAVINGS_CONDITIONS_FULFILLED', 'file'],
])('only at trace the document of %s is logged whole', async (type, name) => {
  const fetched = { type, payload: { [name]: 'A'.repeat(5000) }, meta: {} }
  const lengthAt = async (level: LogLevel) => Object(await logOf([fetched], level)).entries[0].payload[name].length
  expect([await lengthAt('debug'), await lengthAt('trace')]).toEqual([24, 5000])
})

test.each([
  ['GET_ADS_IMAGES_FULFILLED', informationsFixtures.ads],
  ['GET_ONBOARD_IMAGES_FULFILLED', informationsFixtures.onboard],
  ['GET_NEWS_FULFILLED', informationsFixtures.newsList],
  ['GET_CARDS_FULFILLED', cardsFixtures.getCards],
  ['GET_WITHDRAWAL_CARDS_FULFILLED', cardlessWithdrawalsFixtures.getCards],
  ['GET_PAYMENT_SERVICES_ENTITIES_FULFILLED', paymentsFixtures.getEntities],
])('the pictures of %s are logged at trace only, wherever its normaliser puts them', async (type, { normalized }) => {
  const picture = 'A'.repeat(100)
  const payload = JSON.parse(JSON.stringify(normalized).replace(/"(data:image|image;data)[^"]*"/g, `"${picture}"`))
  const logged = async (level: LogLevel) => JSON.stringify((await logOf([{ type, payload, meta: {} }], level)).entries)
  expect(await logged('trace')).toContain(picture)
  expect(await logged('info')).not.toContain(picture)
})

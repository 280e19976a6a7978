import { messages } from '@/i18n/messages'
import { mockStore } from '@/mocks/mockStore'
import { GET_BANK_CONFIG } from './bank'
import { getApiParams } from './system'

test.each([
  { types: ['A_PENDING', 'A_PENDING', 'A_REJECTED'], waiting: ['A'] },
  { types: ['GET_A_PENDING', 'A_FULFILLED'], waiting: ['GET_A'] },
  { types: ['X_PENDING_OPERATIONS'], waiting: [] },
])('after $types the customer waits for $waiting', ({ types, waiting }) => {
  const { store } = mockStore()
  for (const type of types) store.dispatch({ type })
  expect(store.getState().requests).toEqual(waiting)
})

test.each([
  { defaultLanguage: 'pt', locale: 'PT' },
  { defaultLanguage: 'FR', locale: 'EN' },
  { defaultLanguage: undefined, locale: 'EN' },
] as const)("a bank's configuration sets its database, and the language $defaultLanguage gives $locale", row => {
  const { store } = mockStore()
  store.dispatch({ type: GET_BANK_CONFIG.FULFILLED, payload: row, meta: { database: '2' } })
  expect(getApiParams(store.getState())?.coreVersion).toBe('2')
  expect(store.getState().locales.locale).toBe(row.locale)
  expect(store.getState().locales.messages).toMatchObject({
    'error.title': messages[row.locale]['error.title'],
    movementsTypes: messages[row.locale].movementsTypes,
  })
})

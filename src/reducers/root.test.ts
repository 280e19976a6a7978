import { getInformations } from '@/features/checks/selectors'
import { messages } from '@/i18n/messages'
import { mockStore } from '@/mocks/mockStore'
import { checksInformations } from '@/mocks/replies/checks'
import { loggedIn, loginReply } from '@/mocks/samples'
import { GET_BANK_CONFIG } from './bank'
import { getApiParams } from './system'

test.each([
  { types: ['A_PENDING', 'A_PENDING', 'A_REJECTED'], waiting: ['A'] },
  { types: ['GET_A_PENDING', 'A_FULFILLED'], waiting: ['GET_A'] },
  { types: ['X_PENDING_OPERATIONS', 'KEEP_ALIVE_PENDING', 'SEND_LOG_PENDING'], waiting: [] },
])('after $types the customer waits for $waiting', ({ types, waiting }) => {
  const { store } = mockStore()
  for (const type of types) store.dispatch({ type })
  expect(store.getState().requests).toEqual(waiting)
})

test('an action that brings only its type, or little else, does its work', () => {
  const { store } = mockStore({ state: loggedIn() })
  store.dispatch({ type: 'UPDATE_PASSWORD_FULFILLED' })
  expect(store.getState().profiles.entities.ana?.passwordExpired).toBe(false)
  store.dispatch({ type: 'KEEP_ALIVE_REJECTED' })
  expect(store.getState().session).toMatchObject({ user: 'ana', token: null })
  store.dispatch({ type: 'GET_MENU_FULFILLED', payload: { 'main-menu': [{ id: 'cards', title: 'Cards' }] } })
  expect(store.getState().menuWeb.menus).toMatchObject({ 'main-menu': [{ path: '/cards' }], 'footer-menu': [] })
  const offer = { checkTypes: checksInformations.checkTypes, branches: [] }
  store.dispatch({ type: 'GET_CHECKS_INFORMATIONS_FULFILLED', payload: offer })
  expect(getInformations(store.getState(), 'any account')).toMatchObject(offer)
  const current = { result: ['A'], entities: { accounts: {} } }
  store.dispatch({ type: 'GET_ACCOUNTS_FULFILLED', payload: { current } })
  expect(store.getState().accounts.result.current).toEqual(['A'])
  const greeting = { result: { name: 'Ana' }, entities: {} }
  store.dispatch({ type: 'WELCOME_PROFILE_FULFILLED', payload: greeting, meta: { accountType: 'current' } })
  expect(store.getState().accounts).toMatchObject({ result: { current: [] }, entities: {} })
  store.dispatch({ type: 'GET_REPORT_FULFILLED', payload: { report: 'JVBE' } })
  expect(store.getState().reports).toEqual({ report: 'JVBE' })
  // Without the database that was asked for, what is configured stays.
  store.dispatch({ type: 'GET_BANK_CONFIG_FULFILLED', payload: { currency: 'USD', fingerprint: true } })
  expect(store.getState().bank.currency).toBe('USD')
  expect(getApiParams(store.getState())?.coreVersion).toBe('9994')
  store.dispatch({ type: 'AUTH_BY_PIN_FULFILLED', payload: { result: 'ana' }, meta: { userId: 'ana' } })
  expect(store.getState().profiles.showSetupPrompt).toBe(true)
  store.dispatch({ type: 'REMOVE_PROFILE', payload: 'ana' })
  expect(store.getState().profiles.items).toEqual([])
  store.dispatch({ type: 'SET_SYSTEM_SPECS', payload: { config: {} } })
  const entities = { profile: { rui: loginReply({ username: 'rui', photo: 'p' }) } }
  store.dispatch({ type: 'AUTH_BY_PASSWORD_FULFILLED', payload: { result: 'rui', entities } })
  expect(store.getState().profiles.entities.rui?.lastLogin).toBe(new Date().toISOString())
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

import { changeLocale } from '@/reducers/locales'
import { mockInitialState } from './mockStore'
import { mockResponse, mockSupport } from './mockSupport'
import { systemSpecsFixtures } from './samples'

const { mockStore } = mockSupport
const { successResponse, errorResponse } = mockResponse

test('a given state is merged over the defaults at every depth, and changes none of them', () => {
  const { system, session, locales } = mockInitialState({ system: { config: { paginationLimit: 50 } } })
  expect(system.config).toEqual({ ...systemSpecsFixtures.config, paginationLimit: 50 })
  expect(session.token).toBeFalsy()
  expect(locales.locale).toBe('EN')
  expect(mockInitialState().system.config.paginationLimit).toBe(20)
})

test('clearing the record of actions returns to the first state', () => {
  const { store, actions, clearActions } = mockStore({ session: { token: 'secret-token' } })
  store.dispatch({ type: 'LOG_REQUEST' })
  store.dispatch(changeLocale('PT'))
  expect(actions).toEqual([changeLocale('PT')])
  clearActions()
  expect([actions, store.getState().locales.locale]).toEqual([[], 'EN'])
  expect(store.getState().session.token).toBe('secret-token')
})

test('a given reducer takes the place of a slice', () => {
  const { store } = mockStore({}, { reducers: { locales: () => ({ locale: 'PT', messages: {} }) } })
  store.dispatch(changeLocale('EN'))
  expect(store.getState().locales).toEqual({ locale: 'PT', messages: {} })
})

test('a canned reply runs by itself and as the answer of the bank', async () => {
  await expect(successResponse('body')()).resolves.toEqual({ status: 200, data: 'body' })
  await expect(errorResponse('body', 404)()).rejects.toEqual({ status: 404, data: 'body' })

  const { store, actions } = mockStore(undefined, {
    replies: { 'GET good': successResponse({ id: 1 }), 'GET bad': () => errorResponse({ error: { code: 2222 } }) },
  })
  await store.dispatch({ type: 'GOOD', request: { url: 'good', method: 'GET' } })
  expect(actions.at(-1)).toMatchObject({ type: 'GOOD_FULFILLED', payload: { id: 1 } })
  await expect(store.dispatch({ type: 'BAD', request: { url: 'bad', method: 'GET' } })).rejects.toMatchObject({
    error: { code: 2222 },
  })
})

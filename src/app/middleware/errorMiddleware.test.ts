import type { ApiError } from '@/api/apiError'
import { sendLogError } from '@/api/logActions'
import { keepAlive } from '@/features/access/session/keepAlive'
import { alertTextsOf, getErrorMessages, reasonsOf, refusalText, textsOf } from '@/i18n/errorMessages'
import { messages } from '@/i18n/messages'
import { errorResponse } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn } from '@/mocks/samples'

const texts: Record<string, string> = Object.assign({}, messages.EN, getErrorMessages('EN'))
const offline = { message: 'Network Error' }

function reject(type: string, error?: ApiError, status?: number) {
  const { store, actions } = mockStore({ state: loggedIn() })
  store.dispatch({ type: `${type}_REJECTED`, payload: { error, status }, meta: {}, error: true })
  return { raised: actions.slice(0, -1).map(action => action.type), passedOn: actions.at(-1), ...store.getState() }
}

test.each([
  { type: 'GET_CARDS', error: { code: 2302 }, raised: [] },
  { type: 'GET_CARDS', error: { code: 999 }, raised: ['GLOBAL_ERROR'] },
  { type: 'GET_CARDS', error: { code: 2430 }, raised: ['GLOBAL_ERROR'] },
  { type: 'GET_BANK_CONFIG', error: { code: 999 }, raised: [] },
  { type: 'WELCOME_PROFILE', error: { code: 999 }, raised: [] },
  { type: 'AUTH_BY_PASSWORD', error: { code: 2430 }, raised: [] },
  { type: 'AUTH_BY_FINGERPRINT', error: { code: 2302 }, raised: ['GLOBAL_ERROR'] },
  { type: 'AUTH_BY_FINGERPRINT', error: { code: 2335 }, raised: [] },
  { type: 'AUTH_BY_FINGERPRINT', error: { code: 2301 }, raised: ['SESSION_TIMEOUT'] },
  { type: 'AUTH_BY_FINGERPRINT', error: offline, raised: ['UPDATE_OFFLINE_STATUS'] },
  { type: 'GET_CARDS', error: {}, status: 401, raised: ['SESSION_TIMEOUT'] },
  { type: 'GET_CARDS', error: undefined, status: 401, raised: ['SESSION_TIMEOUT'] },
  { type: 'LOGOUT', error: { code: 2301 }, raised: [] },
])('$type failing with $error raises $raised', ({ type, error, status, raised }) => {
  expect(reject(type, error, status).raised).toEqual(raised)
})

test.each([999, 2430, 2302])('a heartbeat or log record that is refused with %i goes unnoticed', async code => {
  const refuse = errorResponse({ error: { code } }, code === 999 ? 500 : 503)
  const { store, actions } = mockStore({
    state: loggedIn(),
    replies: { 'GET system/keep-alive': refuse, 'POST system/logs': refuse },
  })
  const requests = [store.dispatch(sendLogError('stack')), store.dispatch(keepAlive())]
  expect(store.getState().requests).toEqual([])
  await Promise.allSettled(requests)
  const types = ['SEND_LOG_PENDING', 'KEEP_ALIVE_PENDING', 'SEND_LOG_REJECTED', 'KEEP_ALIVE_REJECTED']
  expect(actions.map(({ type }) => type)).toEqual(types)
})

test('an HTTP status of 401 alone does not end the session', async () => {
  const replies = { 'GET cards': errorResponse({ error: { code: 2346 } }, 401) }
  const { store } = mockStore({ state: loggedIn(), replies })
  await store.dispatch({ type: 'GET_CARDS', request: { url: 'cards', method: 'GET' } }).catch(() => {})
  expect(store.getState().session.token).toBeTruthy()
})

test.each<{ name: string; error: ApiError; told?: string; alone?: string; alert?: string }>([
  { name: 'the text of its code', error: { code: 2346, message: 'Raw' }, told: texts[2346] },
  { name: "else the bank's own", error: { code: 2302, message: 'Raw' }, told: 'Raw' },
  { name: 'else the general one', error: {}, told: texts[999] },
  { name: "the bank's own without any code", error: { message: 'Raw' }, told: 'Raw' },
  {
    name: 'the general one for a fault of our own, whatever its code',
    error: { code: 'ERR_BAD_OPTION', message: 'x is undefined', isOurOwn: true },
    told: texts[999],
  },
  { name: 'no connection', error: offline, told: texts['offline.message'] },
  {
    name: "the text of its code, and the bank's reasons below it, each once",
    error: { code: 2346, message: 'Raw', coreMessages: ['Blocked', 'Call us', 'Blocked'] },
    told: `${texts[2346]}\nBlocked\nCall us`,
    alone: 'Blocked\nCall us',
    alert: texts[2346],
  },
  {
    name: "the bank's reasons where its code has no text",
    error: { code: 2302, message: 'Raw', coreMessages: ['Blocked', 'Call us'] },
    told: 'Blocked\nCall us',
  },
  {
    name: "the bank's reasons in place of a general text",
    error: { code: 2310, message: 'Raw', coreMessages: ['Blocked'] },
    told: 'Blocked',
  },
  {
    name: "the general one where the server failed, and not as the server's exception",
    error: { code: 999, message: 'Raw', coreMessages: ['java.sql.SQLException: timeout'] },
    told: texts[999],
  },
])('a failure reads as $name', ({ error, told, alone = told, alert = told }) => {
  const localised = reject('UPDATE_PASSWORD', error).errors.authentication
  const tellings = [textsOf, reasonsOf, alertTextsOf].map(tell => tell(localised).join('\n'))
  expect(tellings).toEqual([told, alone, alert])
  expect(refusalText(error, texts)).toBe(told)
})

test.each([
  { name: "the text of the request's type", type: 'GET_OPEN_ACCOUNT_GPRD', code: 2346 },
  { name: 'else that of its code', type: 'GET_CARDS', code: 2430 },
])('an alert has the general title over $name, and the status of an order has it, too', ({ type, code }) => {
  const { errors, passedOn } = reject(type, { code, coreMessages: ['Closed'] })
  const text = texts[`${type}_REJECTED`] ?? texts[code]
  expect(errors.global).toMatchObject({ message: texts['error.title'], coreMessages: [text] })
  expect(passedOn).toMatchObject({ payload: { error: { message: text, coreMessages: ['Closed'] } } })
})

test('a wish for confirmation is no authentication error', () => {
  expect(reject('UPDATE_PASSWORD', { code: 2335 }).errors.authentication).toEqual({})
  expect(reject('UPDATE_PASSWORD', { code: 2346 }).errors.authentication.message).toBe(texts[2346])
})

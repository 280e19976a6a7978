/*
 * Dispatches the account actions to a mock store with canned replies, then checks the state and
 * what the selectors make of it. Most tests begin with `loaded`, which has already fetched
 * `first`, so the replies a test passes in answer the requests it makes itself. The last one
 * bypasses requests and feeds the web reducer directly.
 */
import { welcomeProfile } from '@/features/access/profiles/welcomeProfile'
import { errorResponse, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loginOutcome, savedProfile, withProfiles } from '@/mocks/samples'
import { transactional } from '@/reducers/confirmations'
import { getAccountDetails, getAccounts, personalizeAccount } from './actions'
import { getAccountsByCurrency, getAccountType, getSelectedAccount, getSelectedAccountByCurrency } from './selectors'
import { setSelectedAccount } from './types'
import { GET_ACCOUNTS_WEB } from './webReducer'

/**
 * The name repeats the number and the balance is 1 unless `more` says otherwise.
 */
const account = (number: string, more = {}) => ({ number, name: number, currency: 'EUR', balance: 1, ...more })
/**
 * The default account stands second, so a selection of '2' shows that `isDefault` was followed and
 * not the position.
 */
const first = { current: [account('9'), account('2', { isDefault: true })], term: [account('T')] }

/** A store that has loaded `first`. Later lists and transfers are answered in turn. */
async function loaded(...later: object[]) {
  // Lists and transfers draw on this one queue, so replies must be given in the order of the
  // requests. With `loaded(reply, first)`, the initial load takes the built-in `first`, the
  // transfer takes `reply`, and the reload takes the last.
  const lists = [first, ...later]
  const mocked = mockStore({
    state: { bank: { currency: 'AKZ' } },
    replies: {
      'GET accounts': () => lists.shift(),
      'POST transfers': () => lists.shift(),
      'GET accounts/T': { term: { name: 'T' } },
      'PUT accounts/T': {},
    },
  })
  await mocked.store.dispatch(getAccounts())
  return { ...mocked.store, sent: mocked.sent }
}

// The selection is '2' in each row, even where the new list no longer holds it.
test.each<{ name: string; reply: object; list: string[]; selected: string }>([
  { name: 'keeps a selection that has left it', reply: { current: [account('C')] }, list: ['C'], selected: '2' },
  { name: 'that is missing counts as empty', reply: { current: null, term: [] }, list: [], selected: '2' },
  { name: 'loses an account without a number', reply: { current: [{ name: 'C' }] }, list: [], selected: '2' },
  { name: 'that is refused stays', reply: errorResponse({ error: { code: 2310 } }), list: ['9', '2'], selected: '2' },
])('a list $name, and other types stay', async ({ reply, list, selected }) => {
  const { dispatch, getState, sent } = await loaded(reply)
  expect(getState().accounts.result.current).toEqual(['9', '2'])

  // The refused row rejects here. The error is swallowed because the check is on the state it
  // leaves behind.
  await dispatch(getAccounts('current')).catch(() => {})
  // The second request asks for current accounts only, which is why the term list and its
  // selection must come through untouched.
  expect(sent.map(request => request.query)).toEqual([{}, { type: 'current' }])
  expect(getState().accounts).toMatchObject({
    result: { current: list, term: ['T'] },
    selectedAccount: { current: selected, term: 'T' },
  })
  // The type follows from the lists, so an account that has left them has none, though it is still
  // selected.
  expect(getAccountType(getState(), '2')).toBe(list.includes('2') ? 'current' : undefined)
})

test.each([undefined, 'current'] as const)("a greeting's accounts don't pass for a refused list (%s)", async type => {
  const { store } = mockStore({
    state: withProfiles(savedProfile()),
    replies: { 'GET users/welcome': { accounts: first.current }, 'GET accounts': errorResponse({}) },
  })
  await store.dispatch(welcomeProfile('ana'))
  store.dispatch(loginOutcome())
  store.dispatch(setSelectedAccount('2', 'current'))
  // Shows that the greeting's accounts outlive the login. Without this, the empty list expected
  // below could simply mean that they never arrived.
  expect(store.getState().accounts.result.current).toEqual(['9', '2'])

  await store.dispatch(getAccounts(type)).catch(() => {})
  // A list that was really loaded survives a refusal, as the table above shows. One known only
  // from the greeting is dropped together with its selection.
  expect(store.getState().accounts).toMatchObject({ result: { current: [] }, selectedAccount: { current: '' } })
})

test.each([
  { name: 'an order that may have been carried out', reply: timeOut, balances: [undefined, undefined, undefined] },
  { name: 'a refused one', reply: errorResponse({ error: { code: 2310 } }), balances: [1, 1, 1] },
])('after $name the balances are $balances until they are loaded again', async ({ reply, balances }) => {
  const { dispatch, getState } = await loaded(reply, first)
  // Takes in the accounts of all types, here '9', '2' and 'T', hence three balances in each row.
  const held = () => Object.values(getState().accounts.entities).map(({ balance }) => balance)
  const request = { url: 'transfers', method: 'POST' } as const
  // 'ORDER' is not one of the feature's own action types, so the effect on the balances cannot
  // hang on a particular order.
  await dispatch(transactional({ type: 'ORDER', request })).catch(() => {})
  expect(held()).toEqual(balances)
  await dispatch(getAccounts())
  expect(held()).toEqual([1, 1, 1])
})

test("a new name reaches a deposit's details, which are unknown from the next request for them", async () => {
  const { dispatch, getState } = await loaded(first)
  await dispatch(getAccountDetails('T', 'term'))
  // The canned reply to the renaming is empty, so the new name can only come from the action
  // itself.
  await dispatch(personalizeAccount('Férias', 'term', 'T'))
  expect(getSelectedAccount(getState(), 'term')).toMatchObject({ name: 'Férias', details: { name: 'Férias' } })

  // Not awaited, so the next check sees the state while the request is under way: the details are
  // gone, but the record keeps its new name.
  dispatch(getAccountDetails('T', 'term'))
  expect(getSelectedAccount(getState(), 'term')).toEqual(account('T', { name: 'Férias' }))
})

test("a selected account in another currency gives way to the first in the bank's own", async () => {
  const own = ['K1', 'K2'].map(number => account(number, { currency: 'AKZ' }))
  const { dispatch, getState } = await loaded({ current: [...first.current, ...own] })
  // The bank's currency is AKZ and both current accounts are in EUR, so none qualifies yet.
  expect(getSelectedAccountByCurrency(getState(), 'current')).toBeUndefined()

  await dispatch(getAccounts('current'))
  expect(getAccountsByCurrency(getState(), 'current')).toEqual(['K1', 'K2'])
  // The reload leaves '2' selected, as in the table above, but it is in EUR, so the selector
  // passes over it to the first AKZ account.
  expect(getSelectedAccountByCurrency(getState(), 'current')?.number).toBe('K1')
})

test("the web front-end's lists survive an empty reply, and only the type asked for keeps its selection", async () => {
  const { dispatch, getState } = await loaded()
  dispatch({ type: GET_ACCOUNTS_WEB.FULFILLED, payload: first })
  // The payload brings no lists, and the meta names only the current type. The lists of the
  // dispatch before stay whole, while the term selection ends up as an empty string.
  dispatch({ type: GET_ACCOUNTS_WEB.FULFILLED, payload: {}, meta: { accountType: 'current' } })
  expect(getState().accountsWeb).toMatchObject({ accounts: first, selectedAccount: { current: '2', term: '' } })
})

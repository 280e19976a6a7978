import { mockStore } from '@/mocks/mockStore'
import { loggedIn } from '@/mocks/samples'
import { logout } from './logout'

const never = { 'POST logout': () => new Promise(() => {}) }
const signedIn = loggedIn()

test.each([
  { name: 'with the old token', session: {}, authorization: 'Bearer secret-token', saved: ['ana'] },
  { name: 'without a header after a lost session', session: { token: null }, saved: ['ana'] },
  { name: 'and forgets a guest', session: { anonymous: true }, authorization: 'Bearer secret-token', saved: [] },
])('logout tells the bank $name', async ({ session, authorization, saved }) => {
  const state = { ...signedIn, session: { ...signedIn.session, ...session } }
  const { store, sent } = mockStore({ state, replies: never })
  store.dispatch(logout())
  await jest.advanceTimersByTimeAsync(0)
  expect(sent).toMatchObject([{ route: 'POST logout', authorization }])
  expect(store.getState().profiles.items).toEqual(saved)
})

test("the customer's data is gone at once, without waiting for the bank", () => {
  const slices = ['accounts', 'movements', 'cards', 'transfers', 'pendingOperations', 'reports', 'menu', 'menuWeb']
  const filled = Object.fromEntries(slices.map(slice => [slice, { private: 'of Ana' }]))
  const { store } = mockStore({ state: { ...signedIn, ...filled }, replies: never })
  store.dispatch(logout())
  expect(JSON.stringify(store.getState())).not.toMatch(/of Ana|secret-token/)
})

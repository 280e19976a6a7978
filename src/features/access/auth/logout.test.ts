import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome, savedProfile, withProfiles } from '@/mocks/samples'
import { logout } from './logout'

const never = { 'POST logout': () => new Promise(() => {}) }
const signedIn = loggedIn()

test.each([
  { name: 'with the old token', session: {}, authorization: 'Bearer secret-token' },
  { name: 'without a header after a lost session', session: { token: null }, authorization: undefined },
])('logout tells the bank $name', async ({ session, authorization }) => {
  const state = { ...signedIn, session: { ...signedIn.session, ...session } }
  const { store, sent } = mockStore({ state, replies: never })
  store.dispatch(logout())
  await jest.advanceTimersByTimeAsync(0)
  expect(sent).toMatchObject([{ route: 'POST logout', authorization }])
})

test.each([
  { name: 'a guest leaves the device', state: {}, left: [] },
  { name: 'a saved customer who came as a guest stays', state: withProfiles(savedProfile()), left: ['ana'] },
])('at the logout $name', ({ state, left }) => {
  const { store } = mockStore({ state, replies: never })
  store.dispatch(loginOutcome({}, { anonymous: true }))
  expect(store.getState().profiles.items).toEqual(['ana'])
  store.dispatch(logout())
  expect(store.getState().profiles.items).toEqual(left)
})

test("the customer's data is gone at once, without waiting for the bank", () => {
  const slices = ['accounts', 'movements', 'cards', 'transfers', 'pendingOperations', 'reports', 'menu', 'menuWeb']
  const filled = Object.fromEntries(slices.map(slice => [slice, { private: 'of Ana' }]))
  const { store } = mockStore({ state: { ...signedIn, ...filled }, replies: never })
  store.dispatch(logout())
  expect(JSON.stringify(store.getState())).not.toMatch(/of Ana|secret-token/)
})

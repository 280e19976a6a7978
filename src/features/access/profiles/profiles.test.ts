import { waitFor } from '@testing-library/react-native'
import type { WelcomeReply } from '@/api/records/users'
import { getQuickBalances } from '@/features/accounts/selectors'
import { errorResponse } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome, savedProfile, withProfiles } from '@/mocks/samples'
import { clear } from '@/reducers/clear'
import { removeProfile } from '@/reducers/profiles/actions'
import { updateUserPhoto } from './actions'
import { welcomeProfile } from './welcomeProfile'

const ana = savedProfile()
const rui = savedProfile({ username: 'rui', name: 'Rui Costa' })

// Both hold the same account, so that its number can't tell whose reply is shown.
const welcome = (name: string, balance: number): WelcomeReply => ({
  name,
  lastLogin: '2026-05-21T10:00:00Z',
  photo: `photo of ${name}`,
  accounts: [{ number: '001', name: 'Joint', currency: 'EUR', balance }],
})

/** A bank that answers each welcome request only when told to. */
function slowBank() {
  const waiting: ((reply: unknown) => void)[] = []
  const { store } = mockStore({
    state: withProfiles(ana, rui),
    replies: { 'GET users/welcome': () => new Promise(resolve => waiting.push(resolve)) },
  })
  async function ask(userId: string) {
    const outcome = store.dispatch(welcomeProfile(userId)).catch(() => {})
    await waitFor(() => expect(waiting).toHaveLength(1))
    const answer = waiting.pop()
    return (reply: unknown) => {
      answer?.(reply)
      return outcome
    }
  }
  const balances = (userId: string) => getQuickBalances(store.getState(), userId).map(({ balance }) => balance)
  return { store, ask, balances }
}

test("one user's balances are never another's, before, during or after the other's request", async () => {
  const { ask, balances } = slowBank()
  await (await ask('ana'))(welcome('Ana', 10))
  expect([balances('ana'), balances('rui')]).toEqual([[10], []])

  const answerRui = await ask('rui')
  expect(balances('rui')).toEqual([])
  await answerRui(welcome('Rui', 20))
  expect([balances('ana'), balances('rui')]).toEqual([[], [20]])
})

test.each([
  { name: 'reply', late: welcome('Ana', 10) },
  { name: 'failure', late: errorResponse({}, 500) },
])('a late $name for the user shown before leaves the present one alone', async ({ late }) => {
  const { store, ask, balances } = slowBank()
  const answerAna = await ask('ana')
  await (await ask('rui'))(welcome('Rui', 20))
  await answerAna(late)
  expect(balances('rui')).toEqual([20])
  expect(store.getState().profiles.entities.rui).toMatchObject({ welcomeName: 'Rui', image: 'photo of Rui' })
})

test('a greeting that has waited for the device keys until after a login is not asked for', async () => {
  const { store, sent } = mockStore({ state: withProfiles(ana, rui) })
  const greeting = store.dispatch(welcomeProfile('ana'))
  store.dispatch(loginOutcome({ username: 'rui' }))
  await greeting
  expect(sent.map(({ route }) => route)).not.toContain('GET users/welcome')
})

test.each([
  { name: 'their removal', action: removeProfile('ana') },
  { name: "another's login", action: loginOutcome({ username: 'rui' }) },
  { name: 'a logout', action: clear() },
])("a user's accounts go with $name, and a late reply does not bring them back", async ({ action }) => {
  const { store, ask } = slowBank()
  await (await ask('ana'))(welcome('Ana', 10))
  const answer = await ask('ana')
  store.dispatch(action)
  await answer(welcome('Ana', 11))
  expect(store.getState().accounts.entities).toEqual({})
})

test('a new reply replaces the balance of the same account, and a failure leaves no old one standing', async () => {
  const { ask, balances } = slowBank()
  await (await ask('ana'))(welcome('Ana', 10))
  await (await ask('ana'))(welcome('Ana', 4))
  expect(balances('ana')).toEqual([4])
  await (await ask('ana'))(errorResponse({}, 500))
  expect(balances('ana')).toEqual([])
})

test('a photo goes to the bank, but not into its log', async () => {
  const { store, sent } = mockStore({
    state: { ...loggedIn(), system: { config: { logLevel: 'trace' } } },
    replies: { 'PUT users/settings/photo': {}, 'POST system/logs': {} },
  })
  await store.dispatch(updateUserPhoto('data:portrait'))
  await waitFor(() => expect(JSON.stringify(sent)).toContain('UPLOAD_PROFILE_IMAGE_FULFILLED'))
  const carriers = sent.filter(({ body }) => JSON.stringify(body).includes('portrait'))
  expect(carriers.map(({ route }) => route)).toEqual(['PUT users/settings/photo'])
})

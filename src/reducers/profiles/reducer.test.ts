import type { UnknownAction } from '@reduxjs/toolkit'
import { loginOutcome } from '@/mocks/samples'
import { addSearchHistory, removeProfile, setAdsPermission } from './actions'
import { profilesReducer } from './reducer'

const after = (...actions: UnknownAction[]) =>
  actions.reduce(profilesReducer, profilesReducer(undefined, { type: 'START' }))
const login = (username: string) => loginOutcome({ username })

test.each([
  { name: 'the first user is the default', actions: [login('a'), login('b')], items: ['a', 'b'], default: 'a' },
  {
    name: 'one name in two databases is two users',
    actions: [login('a'), loginOutcome({ username: 'a' }, { database: { id: '2', name: 'Second', release: '1' } })],
    items: ['a', 'a2'],
    default: 'a',
  },
  { name: 'any name is a name', actions: [login('constructor')], items: ['constructor'], default: 'constructor' },
  {
    name: 'the next one inherits the default',
    actions: [login('a'), login('b'), login('c'), removeProfile('a')],
    items: ['b', 'c'],
    default: 'b',
  },
  { name: 'the last one leaves nothing', actions: [login('a'), removeProfile('a')], items: [], default: '' },
  { name: 'a stranger removes nobody', actions: [login('a'), removeProfile('b')], items: ['a'], default: 'a' },
])('$name', ({ actions, items, default: first }) => {
  const profiles = after(...actions)
  expect(profiles).toMatchObject({ items, default: first })
  expect(Object.keys(profiles.entities)).toEqual(items)
})

test('a removal clears the selection, unless it is made in a session', () => {
  const both = [login('a'), login('b')]
  expect(after(...both, removeProfile('a')).selected).toBeNull()
  expect(after(...both, removeProfile('a', { keepSelection: true })).selected).toBe('b')
})

test("another login refreshes what the bank says, and keeps the customer's own choices", () => {
  const again = loginOutcome({ name: 'Ana Lopes', passwordExpired: true, hasPin: true })
  expect(after(loginOutcome({ photo: 'p' }), setAdsPermission('ana', false), again).entities.ana).toMatchObject({
    name: 'Ana Lopes',
    passwordExpired: true,
    image: '',
    settings: { showAds: false, auth: { setup: { pin: false } } },
  })
})

test('the search history keeps the newest terms, each once', () => {
  const searches = ['a', 'b', 'a', 'c'].map(term => addSearchHistory('ana', term, 'movements', 2))
  expect(after(login('ana'), ...searches).entities.ana?.searches.movements).toMatchObject([{ id: 'c' }, { id: 'b' }])
})

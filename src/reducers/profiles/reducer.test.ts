/*
 * Replays sequences of logins and profile actions through `profilesReducer` and checks the state
 * they end in. Each test starts from a fresh initial state, so the order of the actions within one
 * sequence is all that matters.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { loginOutcome } from '@/mocks/samples'
import { addSearchHistory, disableLoginMethod, removeProfile, setAdsPermission } from './actions'
import { profilesReducer } from './reducer'

/**
 * The unknown type START makes the reducer return its initial state, which then seeds the fold.
 */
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
  // The map must hold the same ids as the list, in the same order, so a removal that forgot one of
  // the two fails here.
  expect(Object.keys(profiles.entities)).toEqual(items)
})

test('a removal clears the selection, unless it is made in a session', () => {
  const logins = [login('a'), login('b')]
  // The login of b came last, so b is selected. Removing a clears even that selection.
  expect(after(...logins, removeProfile('a')).selected).toBeNull()
  expect(after(...logins, removeProfile('a', { keepSelection: true })).selected).toBe('b')
})

test("another login refreshes what the bank says, and keeps the customer's own choices", () => {
  const again = loginOutcome({ name: 'Ana Lopes', passwordExpired: true, confirmationType: 'coordinatesCard' })
  // The second login brings no photo, so the image 'p' gives way to an empty one, while `showAds`
  // lies in the settings, which this refresh leaves alone.
  expect(after(loginOutcome({ photo: 'p' }), setAdsPermission('ana', false), again).entities.ana).toMatchObject({
    name: 'Ana Lopes',
    passwordExpired: true,
    confirmationType: 'coordinatesCard',
    image: '',
    settings: { showAds: false },
  })
})

const both = (isOn: boolean) => ({ hasPin: isOn, showPreLoginBalance: isOn })

test.each([
  { name: 'switched on elsewhere', before: {}, now: both(true), isOn: true },
  { name: 'switched off elsewhere', before: both(true), now: both(false), isOn: false },
  { name: 'not spoken of', before: both(true), now: {}, isOn: true },
])('PIN and quick balance follow the bank at a login by password: $name', ({ before, now, isOn }) => {
  // The first login creates the profile and the second finds it saved, so both ways of taking over
  // the bank's flags are run.
  const { entities } = after(loginOutcome(before), loginOutcome(now))
  expect(entities.ana?.settings.auth).toMatchObject({ setup: { pin: isOn }, disabled: { pin: !isOn, balance: !isOn } })
})

test('who has a PIN and chose not to log in by it keeps that choice', () => {
  const login = loginOutcome({ hasPin: true })
  // The second login reports the PIN that is already recorded. Without a difference `followBank`
  // skips its PIN branch, and the flag set in between survives.
  const { entities } = after(login, disableLoginMethod('ana', 'pin', true), login)
  expect(entities.ana?.settings.auth).toMatchObject({ setup: { pin: true }, disabled: { pin: true } })
})

test('the search history keeps the newest terms, each once', () => {
  // With a limit of 2 the list goes [a], [b, a], unchanged for the repeated a, then [c, b, a] cut
  // to [c, b]. Had the repeat moved a to the front, b would have been lost instead.
  const searches = ['a', 'b', 'a', 'c'].map(term => addSearchHistory('ana', term, 'movements', 2))
  expect(after(login('ana'), ...searches).entities.ana?.searches.movements).toMatchObject([{ id: 'c' }, { id: 'b' }])
})

import type { LoginReply } from '@/api/records/login'
import { AUTH_BY_PASSWORD, type Login, type LoginMeta } from '@/reducers/authTypes'
import { createProfile } from '@/reducers/profiles/createProfile'
import type { Profile } from '@/reducers/profiles/types'
import type { SystemSpecs } from '@/reducers/system'
import { BASE_URL } from './cannedBank'

export const biometricsSamples = {
  unavailable: { available: false },
  available: { available: true, type: 'Fingerprint' },
} satisfies Record<string, SystemSpecs['biometrics']>

export const systemSpecsFixtures: SystemSpecs & { environment: string } = {
  environment: 'development',
  biometrics: biometricsSamples.unavailable,
  config: {
    api: { baseUrl: BASE_URL, timeout: 30_000, params: { channel: 'INT', coreVersion: '9994' } },
    paginationLimit: 20,
    creditPaginationLimit: 2,
    searchHistoryLimit: 5,
    scheduledPaymentLimit: { amount: 3, unit: 'month' },
    exchangeRate: {
      types: [
        { name: 'foreign', type: 'C' },
        { name: 'notes', type: 'N' },
      ],
    },
    bank: { name: 'Quelmo' },
  },
}

export const loginReply = (fields?: Partial<LoginReply>): LoginReply => ({
  token: 'Bearer secret-token',
  username: 'ana',
  name: 'Ana Ferreira',
  sessionTimeout: 30_000,
  contract: 'private',
  passwordExpired: false,
  confirmationKeyExpired: false,
  isDeviceAssociated: true,
  movementSearchPeriod: 90,
  ...fields,
})

/** The action that reports a good login by password. */
export function loginOutcome(fields?: Partial<LoginReply>, meta: LoginMeta = {}): Login {
  const reply = loginReply(fields)
  const entities = { profile: { [reply.username]: reply } }
  return { type: AUTH_BY_PASSWORD.FULFILLED, payload: { result: reply.username, entities }, meta }
}

/** A saved profile whose id is its user name. */
export function savedProfile(reply?: Partial<LoginReply>, fields?: Partial<Profile>): Profile {
  const login = loginReply(reply)
  return { ...createProfile(login, { userId: login.username, lastLogin: '2026-05-20T09:30:00.000Z' }), ...fields }
}

/** The state of a device on which these profiles are saved and the first is selected. */
export const withProfiles = (first: Profile, ...others: Profile[]) => ({
  profiles: {
    default: first.userId,
    selected: first.userId,
    items: [first, ...others].map(profile => profile.userId),
    entities: Object.fromEntries([first, ...others].map(profile => [profile.userId, profile])),
  },
})

/** The state in which this profile is saved and logged in. */
export const loggedIn = (profile = savedProfile()) => ({
  ...withProfiles(profile),
  session: { user: profile.userId, token: loginReply().token, timeout: profile.sessionTimeout },
})

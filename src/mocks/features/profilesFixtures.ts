import { normalizeWelcome } from '@/features/access/profiles/normalizeWelcome'
import type { Profile } from '@/reducers/profiles/types'
import { large } from '../replies/avatars'
import { permissionsSample } from '../replies/permissions'
import { getUsersDetails, getWelcome } from '../replies/profiles'
import { savedProfile, withProfiles } from '../samples'
import { bankFixtures } from './bankFixtures'

const demoProfile = (
  username: string,
  name: string,
): Profile & { currency: string; hasPin: boolean; showPreLoginBalance: boolean } => ({
  ...savedProfile({ username, name }),
  currency: 'EUR',
  hasPin: true,
  showPreLoginBalance: true,
  database: bankFixtures.startup.coreVersions[0],
  image: large,
  settings: {
    showAds: true,
    auth: {
      setup: { balance: false, pin: false, fingerprint: false, image: false, completed: false },
      skip: { balance: false, pin: false, fingerprint: false },
      disabled: { balance: false, pin: true, fingerprint: true },
    },
  },
  lastLogin: getWelcome.lastLogin,
  permissions: permissionsSample.permissions.map(({ operationId }) => operationId),
  inputTypes: [
    { type: 'credit', includeClosedAccounts: false },
    { type: 'term', includeClosedAccounts: false },
    { type: 'current', includeClearedAccounts: true },
  ],
})

export const profilesFixtures = {
  getWelcome: { raw: getWelcome, normalized: normalizeWelcome(getWelcome) },
  getProfiles: {
    ...withProfiles(demoProfile('ana', 'Ana Ferreira'), demoProfile('rui', 'Rui Matos')).profiles,
    selected: 'rui',
  },
  welcomeProfile: getWelcome,
  getUsersDetails: { raw: getUsersDetails },
  getPermissions: { raw: permissionsSample },
}

import type { CoreVersion } from '@/api/records/configuration'
import type { LoginReply } from '@/api/records/login'
import type { Profile } from './types'

/** The profile of a customer's first login on this device. */
export function createProfile(
  { token: _, photo, hasPin = false, showPreLoginBalance = false, ...reply }: LoginReply,
  { userId, lastLogin, database }: { userId: string; lastLogin: string; database?: CoreVersion },
): Profile {
  return {
    ...reply,
    userId,
    lastLogin,
    database,
    image: photo ?? '',
    permissions: [],
    searches: { movements: [] },
    settings: {
      showAds: true,
      auth: {
        setup: { pin: hasPin, fingerprint: false, balance: showPreLoginBalance, completed: false, image: !!photo },
        skip: { pin: false, fingerprint: false, balance: false },
        disabled: { pin: !hasPin, fingerprint: true, balance: !showPreLoginBalance },
      },
    },
  }
}

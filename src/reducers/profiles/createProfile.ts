import type { LoginReply } from '@/api/records/login'
import type { Profile } from './types'

/** The profile of a customer's first login on this device. */
export function createProfile(
  { token: _, photo, hasPin, showPreLoginBalance, ...reply }: LoginReply,
  local: Pick<Profile, 'userId' | 'lastLogin' | 'database' | 'isGuest'>,
  isSetupComplete = false,
): Profile {
  const profile: Profile = {
    ...reply,
    ...local,
    image: photo ?? '',
    permissions: [],
    searches: { movements: [] },
    settings: {
      showAds: true,
      auth: {
        setup: { pin: false, fingerprint: false, balance: false, completed: isSetupComplete, image: !!photo },
        skip: { pin: false, fingerprint: false, balance: false },
        disabled: { pin: true, fingerprint: true, balance: true },
      },
    },
  }
  followBank(profile, { hasPin, showPreLoginBalance })
  return profile
}

/**
 * The bank knows what was changed on another phone, or here by a request whose reply was lost. A customer who has a PIN
 * and chose not to log in by it keeps that choice.
 */
export function followBank(profile: Profile, { hasPin, showPreLoginBalance, confirmationType }: Partial<LoginReply>) {
  const { setup, skip, disabled } = profile.settings.auth
  if (showPreLoginBalance !== undefined) {
    setup.balance ||= showPreLoginBalance
    disabled.balance = !showPreLoginBalance
  }
  if (hasPin !== undefined && hasPin !== setup.pin) {
    setup.pin = hasPin
    skip.pin = false
    disabled.pin = !hasPin
  }
  if (confirmationType) profile.confirmationType = confirmationType
}

import { asyncActionType } from '@/api/asyncActionType'
import type { CoreVersion } from '@/api/records/configuration'
import type { LoginReply } from '@/api/records/login'
import type { AccountInputType, ProfileDetails } from '@/api/records/users'

export const WELCOME_PROFILE = asyncActionType('WELCOME_PROFILE')
export const GET_USER_PERMISSIONS = asyncActionType('GET_USER_PERMISSIONS')
export const GET_PROFILE_DETAILS = asyncActionType('GET_PROFILE_DETAILS')
export const EDIT_PROFILE_DETAILS = asyncActionType('EDIT_PROFILE_DETAILS')
export const UPLOAD_PROFILE_IMAGE = asyncActionType('UPLOAD_PROFILE_IMAGE')
export const DELETE_PROFILE_IMAGE = asyncActionType('DELETE_PROFILE_IMAGE')

export type LoginMethod = 'pin' | 'fingerprint' | 'balance'

export type AuthSettings = {
  setup: Record<LoginMethod | 'image' | 'completed', boolean>
  skip: Record<LoginMethod, boolean>
  disabled: Record<LoginMethod, boolean>
}

export type ProfilePermissions = { permissions: string[]; inputTypes?: AccountInputType[] }

/** A user who is saved on this device. It never holds the session's token. */
export type Profile = Omit<LoginReply, 'token' | 'photo' | 'hasPin' | 'showPreLoginBalance' | 'lastLogin'> &
  ProfilePermissions & {
    userId: string
    image: string
    /** Absent until the first welcome reply. */
    welcomeName?: string
    lastLogin: string
    database?: CoreVersion
    searches: Record<string, { id: string; name: string }[]>
    settings: { showAds: boolean; auth: AuthSettings }
    /** What the finger opens at the login. Absent where that was switched on before there were locks: the next one makes it. */
    fingerprintLock?: string
    /** Made by a login that chose not to be saved: it leaves the device with that session. */
    isGuest?: boolean
  }

export type Profiles = {
  /** The profile that is shown when none is selected. */
  default: string | null
  selected: string | null
  /** In the order in which they were saved. */
  items: string[]
  entities: Record<string, Profile>
  details: ProfileDetails
  /** The reply or the failure of the last change of a credential or a detail. */
  status: object
  showSetupPrompt: boolean
}

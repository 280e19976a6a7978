import type { ValueOf } from '@/utils/valueOf'
import type { LoginLanguageEnum, SensitiveFieldTemplatesTypeEnum } from '../enumerations'
import type { BankContacts } from './contacts'

export type Language = ValueOf<typeof LoginLanguageEnum>

/** Which characters a secret may hold. */
export type InputType = ValueOf<typeof SensitiveFieldTemplatesTypeEnum>

/** What tells the back-end, before a login, who asks and of which database. */
export type ApiParams = { channel: string; coreVersion: string }

/** A database that the customer can log in to. */
export type CoreVersion = { name: string; id: string; release: string }

export type BankConfig = {
  pin: boolean
  fingerprint: boolean
  currency: string
  inputTypes: Record<'password' | 'confirmationKey' | 'coordinatesCard' | 'pin' | 'otp', InputType>
  coreVersions: CoreVersion[]
  recoveryContacts?: BankContacts
  defaultLanguage?: Language
}

export type SecretRule = { type: InputType; length: { min: number; max: number } }

export type CoordinatesLayout = { rows: number; columns: number; cellSize: number }

export type OtpRule = {
  length: number
  type: InputType
  /** Seconds for which a code sent by SMS holds. */
  expiration: number
  /** Seconds for which a code sent by e-mail holds. */
  emailExpiration?: number
  maxTries?: number
}

export type InputInfo = {
  password: SecretRule
  confirmationKey: SecretRule
  coordinatesCard: { type?: InputType; layout?: CoordinatesLayout }
  otp?: OtpRule
  otpByEmailAvailable?: boolean
}

/** `code` is the dialling code without its plus sign. */
export type CountryCode = { country?: string; code: string }

export type CountriesReply = { countries?: CountryCode[] }

/*
 * Types the login by password, PIN or fingerprint, its reply, and the registration of a device.
 * The three login bodies share one base and differ only in the proof they carry. The reply brings
 * the session's token and timeout together with flags, such as an expired password, that tell what
 * the customer may have to do next.
 */
import type { ValueOf } from '@/utils/valueOf'
import type { LoginResponseConfirmationTypeEnum, LoginResponseContractEnum } from '../enumerations'
import type { ApiParams, Language } from './configuration'

type LoginBody = ApiParams & { username: string; deviceId?: string; language: Language }

export type PasswordLoginBody = LoginBody & { password: string }

export type PinLoginBody = LoginBody & { pin: string }

/** `signature` signs the text of `random` with the device's private key. */
export type FingerprintLoginBody = LoginBody & { signature: string; random: string }

export type Contract = ValueOf<typeof LoginResponseContractEnum>

export type LoginReply = {
  /** With its scheme word: it goes back as `Authorization` unchanged. */
  token: string
  username: string
  name: string
  /** Milliseconds. */
  sessionTimeout: number
  contract: Contract
  passwordExpired: boolean
  confirmationKeyExpired: boolean
  isDeviceAssociated: boolean
  /** Days. */
  movementSearchPeriod: number
  photo?: string
  showPreLoginBalance?: boolean
  hasPin?: boolean
  hasFingerprint?: boolean
  lastLogin?: string
  channel?: string
  confirmationType?: ValueOf<typeof LoginResponseConfirmationTypeEnum>
  numberOfConfirmationDigits?: number
  renameUsername?: boolean
}

/**
 * `publicKey` is the counterpart of the private key that makes the `signature` in
 * `FingerprintLoginBody`; only this half is sent.
 */
export type AddDeviceBody = { publicKey: string; deviceId: string }

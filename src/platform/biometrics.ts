import * as LocalAuthentication from 'expo-local-authentication'
import { getItemAsync, setItemAsync } from 'expo-secure-store'
import { Platform } from 'react-native'
import { debugLog } from './debugLog'
import { inTime } from './inTime'
import { random } from './random'
import { thisDeviceOnly } from './secureStorage'

type SensorTexts = { description: string; cancelLabel: string }

/** A recognised finger gives the lock that it has opened, or that was made for it. */
type SensorAnswer = { lock: string } | 'cancelled' | 'outdated'

export type Biometrics = {
  /** The kind of the sensor, or nothing when there is no strong one or no finger or face is enrolled. */
  sensorType(): Promise<string | undefined>
  /**
   * Shows the system's dialog. Without a lock every finger or face counts that the phone knows. With one, only those count
   * that it knew when the lock was made: once it has learned another, the answer is "outdated", and nobody is asked.
   * Rejects when the sensor fails or has locked itself.
   */
  authenticate(texts: SensorTexts, lock?: string): Promise<SensorAnswer>
  /** Ends a read that is under way. The secure store's own dialog can't be ended. */
  release(): void
}

async function readSensorType() {
  if (!(await LocalAuthentication.hasHardwareAsync())) return
  // A weak sensor is one that a photograph can fool.
  if ((await LocalAuthentication.getEnrolledLevelAsync()) !== LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG) return
  if (Platform.OS === 'android') return 'Fingerprint'
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync()
  return types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'Face ID' : 'Touch ID'
}

/** The lock of a phone that can't tie an item to the enrolled fingers. Every finger opens it. */
const ANY_FINGER = 'any'

async function readAnyFinger({ description, cancelLabel }: SensorTexts): Promise<SensorAnswer> {
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage: description,
    cancelLabel,
    biometricsSecurityLevel: 'strong',
    disableDeviceFallback: true,
    fallbackLabel: '',
  })
  if (result.success) return { lock: ANY_FINGER }
  if (result.error.endsWith('_cancel')) return 'cancelled'
  throw new Error(result.error)
}

/** The system hands it out for the fingers that were enrolled when it was written, and drops it when another one is. */
const ITEM = 'zelbomobile.lock'

// The secure store's failures have to be told by their texts: a shrunk Android build renames the codes.
const isOf = (error: unknown, text: RegExp) => text.test(String(error))

/** 5 is Android's code for a dialog that ended because the application was left. */
function endDialog(error: unknown): SensorAnswer {
  if (isOf(error, /User canceled|\(code: 5\)/)) return 'cancelled'
  throw error
}

async function makeLock(texts: SensorTexts): Promise<SensorAnswer> {
  // Android asks for the finger when such an item is written, iOS only when it is read.
  const asked = Platform.OS === 'ios' ? await readAnyFinger(texts) : undefined
  if (asked === 'cancelled') return asked

  // A keychain of its own: one that has dropped an item may refuse the next, and other customers have theirs.
  const lock = random.uuid()
  const options = { ...thisDeviceOnly, keychainService: lock, authenticationPrompt: texts.description }
  try {
    await setItemAsync(ITEM, 'open', { ...options, requireAuthentication: true })
    return { lock }
  } catch (error) {
    if (isOf(error, /Could not authenticate/)) return endDialog(error)
    debugLog("This phone can't tie an item to the enrolled fingers", error)
    return asked ?? readAnyFinger(texts)
  }
}

async function openLock(texts: SensorTexts, lock: string): Promise<SensorAnswer> {
  try {
    const item = await getItemAsync(ITEM, { keychainService: lock, authenticationPrompt: texts.description })
    return item === null ? 'outdated' : { lock }
  } catch (error) {
    // Some phones find only here that the item is lost.
    return isOf(error, /Could not decrypt/) ? 'outdated' : endDialog(error)
  }
}

export const biometrics: Biometrics = {
  sensorType: () => inTime(readSensorType()),
  authenticate(texts, lock) {
    if (lock === undefined) return makeLock(texts)
    return lock === ANY_FINGER ? readAnyFinger(texts) : openLock(texts, lock)
  },
  release() {
    // iOS ends the read with its dialog.
    if (Platform.OS === 'android') LocalAuthentication.cancelAuthenticate().catch(() => {})
  },
}

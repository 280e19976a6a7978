import * as LocalAuthentication from 'expo-local-authentication'
import { Platform } from 'react-native'
import { inTime } from './inTime'

export type Biometrics = {
  /** The kind of the sensor, or nothing when there is no strong one or no finger or face is enrolled. */
  sensorType(): Promise<string | undefined>
  /** Shows the system's dialog. Rejects when the sensor fails or has locked itself. */
  authenticate(texts: { description: string; cancelLabel: string }): Promise<'recognised' | 'cancelled'>
  /** Ends a read that is under way. */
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

export const biometrics: Biometrics = {
  sensorType: () => inTime(readSensorType()),
  async authenticate({ description, cancelLabel }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: description,
      cancelLabel,
      biometricsSecurityLevel: 'strong',
      disableDeviceFallback: true,
      fallbackLabel: '',
    })
    if (result.success) return 'recognised'
    if (result.error.endsWith('_cancel')) return 'cancelled'
    throw new Error(result.error)
  },
  release() {
    // iOS ends the read with its dialog.
    if (Platform.OS === 'android') LocalAuthentication.cancelAuthenticate().catch(() => {})
  },
}

import * as LocalAuthentication from 'expo-local-authentication'
import { Platform } from 'react-native'

export type Biometrics = {
  /** The kind of the sensor, or nothing when there is none or no finger or face is enrolled. */
  sensorType(): Promise<string | undefined>
  /** Shows the system's dialog. Rejects when the sensor fails or has locked itself. */
  authenticate(texts: { description: string; cancelLabel: string }): Promise<'recognised' | 'cancelled'>
  /** Ends a read that is under way. */
  release(): void
}

export const biometrics: Biometrics = {
  async sensorType() {
    if (!(await LocalAuthentication.hasHardwareAsync()) || !(await LocalAuthentication.isEnrolledAsync())) return
    if (Platform.OS === 'android') return 'Fingerprint'
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync()
    return types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'Face ID' : 'Touch ID'
  },
  async authenticate({ description, cancelLabel }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: description,
      cancelLabel,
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

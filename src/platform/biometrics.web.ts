import type { Biometrics } from './biometrics'

export const biometrics: Biometrics = {
  sensorType: async () => undefined,
  authenticate: () => Promise.reject(new Error('A browser has no fingerprint sensor')),
  release() {},
}

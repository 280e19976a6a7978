// The native halves that Jest has no phone for.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-keyboard-controller', () => ({
  ...require('react-native-keyboard-controller/jest'),
  KeyboardContext: require('react').createContext(undefined),
}))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('expo-crypto', () => {
  const { createCipheriv, createDecipheriv, randomBytes, randomFillSync, randomUUID } = require('node:crypto')
  return {
    getRandomValues: randomFillSync,
    randomUUID,
    AESEncryptionKey: { import: async (key: string) => Buffer.from(key, 'hex') },
    // A nonce of 12 bytes, the encrypted ones, and a tag of 16.
    AESSealedData: { fromCombined: (text: string) => Buffer.from(text, 'base64') },
    async aesEncryptAsync(bytes: Uint8Array, key: Buffer) {
      const nonce = randomBytes(12)
      const cipher = createCipheriv('aes-256-gcm', key, nonce)
      const encrypted = [cipher.update(bytes), cipher.final()]
      return { combined: async () => Buffer.concat([nonce, ...encrypted, cipher.getAuthTag()]).toString('base64') }
    },
    async aesDecryptAsync(sealed: Buffer, key: Buffer) {
      const cipher = createDecipheriv('aes-256-gcm', key, sealed.subarray(0, 12)).setAuthTag(sealed.subarray(-16))
      return new Uint8Array(Buffer.concat([cipher.update(sealed.subarray(12, -16)), cipher.final()]))
    },
  }
})
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>()
  const getItem = (key: string) => items.get(key) ?? null
  const setItem = (key: string, value: string) => void items.set(key, value)
  /** Like Expo Go on iOS, it ties no item to the enrolled fingers. */
  async function setItemAsync(key: string, value: string, options?: { requireAuthentication?: boolean }) {
    if (options?.requireAuthentication) throw new Error('You must set `NSFaceIDUsageDescription`')
    setItem(key, value)
  }
  return {
    getItem,
    setItem,
    getItemAsync: jest.fn(async (key: string) => getItem(key)),
    setItemAsync: jest.fn(setItemAsync),
  }
})
jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true })),
}))
jest.mock('react-native-pager-view', () => {
  const { default: PagerView } = jest.requireActual('react-native-pager-view')
  return class extends PagerView {
    setPage = () => {}
    setPageWithoutAnimation = () => {}
  }
})
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }))
jest.mock('expo-notifications', () => {
  const scheduled = new Map<string, { identifier: string }>()
  return {
    SchedulableTriggerInputTypes: { DATE: 'date' },
    AndroidImportance: { HIGH: 6 },
    setNotificationChannelAsync: jest.fn(async () => null),
    setNotificationHandler() {},
    requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
    scheduleNotificationAsync: jest.fn(async request => void scheduled.set(request.identifier, request)),
    getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
    cancelScheduledNotificationAsync: jest.fn(async id => void scheduled.delete(id)),
  }
})
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }))
jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.4.0', getAndroidId: () => 'android-id' }))

process.env.EXPO_PUBLIC_STORAGE_KEY = require('node:crypto').randomBytes(32).toString('hex')
process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL = 'http://bank.test/remote-config'
console.debug = () => {}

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
  const { randomFillSync, randomUUID } = require('node:crypto')
  return { getRandomValues: randomFillSync, randomUUID }
})
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>()
  const getItem = (key: string) => items.get(key) ?? null
  const setItem = (key: string, value: string) => void items.set(key, value)
  return {
    getItem,
    setItem,
    getItemAsync: jest.fn(async (key: string) => getItem(key)),
    setItemAsync: jest.fn(async (key: string, value: string) => setItem(key, value)),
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
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler() {},
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  scheduleNotificationAsync: jest.fn(async () => ''),
  cancelScheduledNotificationAsync: jest.fn(async () => {}),
}))
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }))
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => ({})) }))
jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.4.0', getAndroidId: () => 'android-id' }))

process.env.EXPO_PUBLIC_STORAGE_KEY = require('node:crypto').randomBytes(32).toString('hex')
process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL = 'http://bank.test/remote-config'
console.debug = () => {}

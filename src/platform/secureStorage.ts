import { getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store'
import type { KeyValueStorage } from './keyValueStorage'

/** No backup carries such an item to another phone. */
export const thisDeviceOnly = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }

/** The keychain on iOS, the keystore on Android. */
export const secureStorage: KeyValueStorage = {
  getItem: getItemAsync,
  setItem: (key, value) => setItemAsync(key, value, thisDeviceOnly),
}

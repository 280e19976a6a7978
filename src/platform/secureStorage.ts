import { getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store'
import { inTime } from './inTime'
import type { KeyValueStorage } from './keyValueStorage'

/** No backup carries such an item to another phone. */
export const thisDeviceOnly = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }

/** The keychain on iOS, the keystore on Android. */
export const secureStorage: KeyValueStorage = {
  getItem: key => inTime(getItemAsync(key)),
  setItem: (key, value) => inTime(setItemAsync(key, value, thisDeviceOnly)),
}

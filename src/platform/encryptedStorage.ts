import { cipher } from './cipher'
import { debugLog } from './debugLog'
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage'

// The build refuses to run without this setting: see app.config.
const KEY = process.env.EXPO_PUBLIC_STORAGE_KEY ?? ''

/** The key-value storage, encrypted. An item that can't be decrypted counts as absent. */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const stored = await keyValueStorage.getItem(key)
    if (stored === null) return null
    return cipher.decrypt(stored, KEY).catch(error => {
      debugLog(`The stored item "${key}" can't be decrypted and counts as absent`, error)
      return null
    })
  },
  setItem: async (key, value) => keyValueStorage.setItem(key, await cipher.encrypt(value, KEY)),
}

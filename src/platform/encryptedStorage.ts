import { cipher } from './cipher'
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage'

// The build refuses to run without this setting: see app.config.
const KEY = process.env.EXPO_PUBLIC_STORAGE_KEY ?? ''

/** The key-value storage, encrypted. Reading fails on an item that was made under another key, or changed. */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const stored = await keyValueStorage.getItem(key)
    return stored === null ? null : cipher.decrypt(stored, KEY)
  },
  setItem: async (key, value) => keyValueStorage.setItem(key, await cipher.encrypt(value, KEY)),
}

import { debugLog } from './debugLog'
import { encryptedStorage } from './encryptedStorage'
import type { KeyValueStorage } from './keyValueStorage'

/**
 * A browser has no keychain. The nearest thing is its storage under the build's key. An item that can't be decrypted
 * counts as absent, so that a build with another key can make its own.
 */
export const secureStorage: KeyValueStorage = {
  ...encryptedStorage,
  getItem: key =>
    encryptedStorage.getItem(key).catch(error => {
      debugLog(`The stored item "${key}" can't be read and counts as absent`, error)
      return null
    }),
}

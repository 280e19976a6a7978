import { encryptedStorage } from './encryptedStorage'
import type { KeyValueStorage } from './keyValueStorage'

/** A browser has no keychain. The nearest thing is its storage under the build's key. */
export const secureStorage: KeyValueStorage = encryptedStorage

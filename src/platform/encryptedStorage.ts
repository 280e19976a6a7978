import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { loadCipher } from './cipher'
import { debugLog } from './debugLog'
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage'
import { random } from './random'

const NONCE_LENGTH = 12

// The build refuses to run without this setting: see app.config.
const secret = () => hexToBytes(process.env.EXPO_PUBLIC_STORAGE_KEY ?? '')

/** The key-value storage under AES-256-GCM. An item that can't be decrypted counts as absent. */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const stored = await keyValueStorage.getItem(key)
    if (stored === null) return null
    const cipher = await loadCipher()
    try {
      const bytes = hexToBytes(stored)
      return bytesToUtf8(await cipher(secret(), bytes.subarray(0, NONCE_LENGTH)).decrypt(bytes.subarray(NONCE_LENGTH)))
    } catch (error) {
      debugLog(`The stored item "${key}" can't be decrypted and counts as absent`, error)
      return null
    }
  },
  async setItem(key, value) {
    const cipher = await loadCipher()
    const nonce = random.bytes(NONCE_LENGTH)
    const encrypted = await cipher(secret(), nonce).encrypt(utf8ToBytes(value))
    await keyValueStorage.setItem(key, bytesToHex(concatBytes(nonce, encrypted)))
  },
}

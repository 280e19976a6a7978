import { bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { loadCipher } from './cipher'
import { debugLog } from './debugLog'
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage'
import { random } from './random'

const NONCE_LENGTH = 12

// The build refuses to run without this setting: see app.config.
const secret = () => hexToBytes(process.env.EXPO_PUBLIC_STORAGE_KEY ?? '')

// As many as a call takes arguments.
const CHUNK = 8192

function toBase64(bytes: Uint8Array) {
  const chunks: string[] = []
  for (let at = 0; at < bytes.length; at += CHUNK) chunks.push(String.fromCharCode(...bytes.subarray(at, at + CHUNK)))
  return btoa(chunks.join(''))
}

const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0))

/** The key-value storage under AES-256-GCM. An item that can't be decrypted counts as absent. */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const stored = await keyValueStorage.getItem(key)
    if (stored === null) return null
    const cipher = await loadCipher()
    try {
      const bytes = fromBase64(stored)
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
    await keyValueStorage.setItem(key, toBase64(concatBytes(nonce, encrypted)))
  },
}

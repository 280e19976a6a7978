import { bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { gcm } from '@noble/ciphers/webcrypto.js'
import type { Cipher } from './cipher'
import { random } from './random'

const NONCE_LENGTH = 12

/** The browser's own, which it offers only to pages from HTTPS or localhost. Others download one. */
const loadGcm = async () => (crypto.subtle ? gcm : (await import('@noble/ciphers/aes.js')).gcm)

// As many as a call takes arguments.
const CHUNK = 8192

function toBase64(bytes: Uint8Array) {
  const chunks: string[] = []
  for (let at = 0; at < bytes.length; at += CHUNK) chunks.push(String.fromCharCode(...bytes.subarray(at, at + CHUNK)))
  return btoa(chunks.join(''))
}

const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0))

export const cipher: Cipher = {
  async encrypt(text, key) {
    const nonce = random.bytes(NONCE_LENGTH)
    const encrypted = await (await loadGcm())(hexToBytes(key), nonce).encrypt(utf8ToBytes(text))
    return toBase64(concatBytes(nonce, encrypted))
  },
  async decrypt(encrypted, key) {
    const bytes = fromBase64(encrypted)
    const nonce = bytes.subarray(0, NONCE_LENGTH)
    return bytesToUtf8(await (await loadGcm())(hexToBytes(key), nonce).decrypt(bytes.subarray(NONCE_LENGTH)))
  },
}

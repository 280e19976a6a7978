import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js'
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto'

/** AES-256-GCM between a text and Base64, under a key of 64 hexadecimal digits. */
export type Cipher = {
  encrypt(text: string, key: string): Promise<string>
  /** Fails on what was changed, or made under another key. */
  decrypt(encrypted: string, key: string): Promise<string>
}

export const cipher: Cipher = {
  async encrypt(text, key) {
    const sealed = await aesEncryptAsync(utf8ToBytes(text), await AESEncryptionKey.import(key, 'hex'))
    return sealed.combined('base64')
  },
  async decrypt(encrypted, key) {
    const sealed = AESSealedData.fromCombined(encrypted)
    return bytesToUtf8(await aesDecryptAsync(sealed, await AESEncryptionKey.import(key, 'hex')))
  },
}

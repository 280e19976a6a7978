import { gcm } from '@noble/ciphers/webcrypto.js'
import type { LoadCipher } from './cipher'

/** The browser's own, which it offers only to pages from HTTPS or localhost. Others download one. */
export const loadCipher: LoadCipher = async () => (crypto.subtle ? gcm : (await import('@noble/ciphers/aes.js')).gcm)

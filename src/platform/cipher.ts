import { gcm } from '@noble/ciphers/aes.js'

type Step = (bytes: Uint8Array) => Uint8Array | Promise<Uint8Array>

/** Gives AES-GCM, whose `decrypt` fails on bytes that were changed or made under another key. */
export type LoadCipher = () => Promise<(key: Uint8Array, nonce: Uint8Array) => { encrypt: Step; decrypt: Step }>

export const loadCipher: LoadCipher = async () => gcm

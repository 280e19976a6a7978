import type { Rsa } from './rsa'

const algorithm = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-1' }

const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)))

const toPem = (label: string, bytes: ArrayBuffer) =>
  `-----BEGIN ${label}-----\n${toBase64(bytes).replace(/.{1,64}/g, '$&\n')}-----END ${label}-----\n`

const fromPem = (pem: string) => Uint8Array.from(atob(pem.replace(/-----.+?-----/g, '')), byte => byte.charCodeAt(0))

/** Browsers offer this only to pages from HTTPS or localhost. Elsewhere it fails, and the device stays unregistered. */
export const rsa: Rsa = {
  async generateKeyPair(modulusLength) {
    const publicExponent = new Uint8Array([1, 0, 1])
    const pair = await crypto.subtle.generateKey({ ...algorithm, modulusLength, publicExponent }, true, ['sign'])
    return {
      private: toPem('PRIVATE KEY', await crypto.subtle.exportKey('pkcs8', pair.privateKey)),
      public: toPem('PUBLIC KEY', await crypto.subtle.exportKey('spki', pair.publicKey)),
    }
  },
  async sign(data, privateKey) {
    const key = await crypto.subtle.importKey('pkcs8', fromPem(privateKey), algorithm, false, ['sign'])
    return toBase64(await crypto.subtle.sign(algorithm, key, new TextEncoder().encode(data)))
  },
}

import { random } from './random'

/** Both in PEM: the private key as PKCS #8, the public one as SubjectPublicKeyInfo. */
export type KeyPair = { private: string; public: string }

export type Rsa = {
  generateKeyPair(bits: number): Promise<KeyPair>
  /** The "SHA1withRSA" signature of the text, in Base64. */
  sign(data: string, privateKey: string): Promise<string>
}

async function loadForge() {
  const [{ default: forge }] = await Promise.all([
    import('node-forge/lib/forge'),
    import('node-forge/lib/pki'),
    import('node-forge/lib/sha1'),
  ])
  // Left to itself it seeds from Math.random on a phone.
  Object.assign(forge.random, { seedFileSync: (count: number) => String.fromCharCode(...random.bytes(count)) })
  // It pauses through `setImmediate`, a microtask on a phone: nothing would be drawn until the key is found. A timer
  // would let each pause last until the next frame.
  Object.assign(forge.util, { setImmediate: (resume: () => void) => requestIdleCallback(resume) })
  return forge
}

export const rsa: Rsa = {
  async generateKeyPair(bits) {
    const { pki } = await loadForge()
    // The form with a callback works in slices, and the screen stays alive.
    return new Promise((resolve, reject) =>
      pki.rsa.generateKeyPair({ bits, workers: -1 }, (error, pair) => {
        if (error) return reject(error)
        resolve({
          private: pki.privateKeyInfoToPem(pki.wrapRsaPrivateKey(pki.privateKeyToAsn1(pair.privateKey))),
          public: pki.publicKeyToPem(pair.publicKey),
        })
      }),
    )
  },
  async sign(data, privateKey) {
    const { md, pki, util } = await loadForge()
    return util.encode64(pki.privateKeyFromPem(privateKey).sign(md.sha1.create().update(data, 'utf8')))
  },
}

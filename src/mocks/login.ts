import { generateKeyPairSync } from 'node:crypto'
import * as SecureStore from 'expo-secure-store'

/** The least that a bank answers to what follows a login. */
export const accessReplies = {
  'GET app/configuration/sensitive': {},
  'GET users/permissions': { permissions: [] },
  'GET app/menus': {},
}

/** Gives the device "phone-1" a new pair of keys, and returns the public one. */
export function storeDeviceKeys() {
  const pair = generateKeyPairSync('rsa', {
    modulusLength: 1024,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  })
  SecureStore.setItem('zelbomobile.privatekey', JSON.stringify({ ...pair, deviceId: 'phone-1', version: 4 }))
  return pair.publicKey
}

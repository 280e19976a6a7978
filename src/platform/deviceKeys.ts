import { debugLog } from './debugLog'
import { deviceInfo } from './deviceInfo'
import { type KeyPair, rsa } from './rsa'
import { secureStorage } from './secureStorage'

export type DeviceKeys = { deviceId: string; privateKey: string; publicKey: string; version: number }

const ITEM = 'zelbomobile.privatekey'
const VERSION = 4
const BITS = 1024

let generation: Promise<Partial<DeviceKeys>> | undefined

/** The stored record, or an empty one; a pair that is just being made is waited for. */
export async function getKeys() {
  await generation?.catch(() => {})
  return readKeys()
}

/** A secure store that fails is not taken for an empty one. */
async function readKeys(): Promise<Partial<DeviceKeys>> {
  const stored = await secureStorage.getItem(ITEM)
  if (!stored) return {}
  try {
    const keys: DeviceKeys = JSON.parse(stored)
    return keys.version === VERSION ? keys : {}
  } catch {
    // Without the error, which quotes the text that it could not read.
    debugLog('The stored device keys are unreadable and count as absent')
    return {}
  }
}

async function setKeys(pair: KeyPair): Promise<DeviceKeys> {
  const deviceId = `${deviceInfo.uniqueId()}-${Date.now()}`
  const keys = { deviceId, privateKey: pair.private, publicKey: pair.public, version: VERSION }
  await secureStorage.setItem(ITEM, JSON.stringify(keys))
  return keys
}

/** Makes the pair with which this device proves itself to the bank, unless there is one. */
export function generateKeyPair() {
  generation = getKeys().then(async stored => (stored.version ? stored : setKeys(await rsa.generateKeyPair(BITS))))
  return generation
}

/*
 * Keeps the public keys of a customer's devices, by device id. The PUT route stores a key after
 * checking it, and the two lookups give it back, one with undefined for an unknown device and the
 * other with a refusal.
 */
import { createPublicKey } from 'node:crypto'
import type { Customer } from '../customers.ts'
import { Refusal, requireText } from '../Refusal.ts'
import type { Fields, Route } from '../route.ts'

/**
 * `Object.hasOwn` keeps an id such as "constructor" from finding an inherited property.
 */
export const publicKeyOf = ({ devices }: Customer, { deviceId }: Fields) =>
  typeof deviceId === 'string' && Object.hasOwn(devices, deviceId) ? devices[deviceId] : undefined

/** Gives the public key of the device that a request names. */
export function requireDevice(customer: Customer, fields: Fields) {
  const publicKey = publicKeyOf(customer, fields)
  if (publicKey) return publicKey
  throw new Refusal('failedLogin', {
    PT: 'Este dispositivo não está registado. Entre com a palavra-passe.',
    EN: 'This device is not registered. Log in with your password.',
  })
}

function isRsaKey(pem: string) {
  try {
    // `createPublicKey` throws on text that it cannot parse, which counts as no RSA key.
    return createPublicKey(pem).asymmetricKeyType === 'rsa'
  } catch {
    return false
  }
}

export const deviceRoutes: Route[] = [
  {
    method: 'PUT',
    path: 'devices',
    answer({ customer, body }) {
      const publicKey = requireText(body, 'publicKey', /^-----BEGIN PUBLIC KEY-----/)
      if (!isRsaKey(publicKey)) throw new Refusal('deviceNotRegistered')
      // Registering a known id again replaces its key.
      customer.devices = { ...customer.devices, [requireText(body, 'deviceId')]: publicKey }
    },
  },
]

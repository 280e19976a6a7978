import type { LoginReply } from '@/api/records/login'

type TypeName<Value> = Value extends string ? 'string' : Value extends number ? 'number' : 'boolean'

const types: { [Field in keyof LoginReply]-?: TypeName<Required<LoginReply>[Field]> } = {
  token: 'string',
  username: 'string',
  name: 'string',
  sessionTimeout: 'number',
  contract: 'string',
  passwordExpired: 'boolean',
  confirmationKeyExpired: 'boolean',
  isDeviceAssociated: 'boolean',
  movementSearchPeriod: 'number',
  photo: 'string',
  showPreLoginBalance: 'boolean',
  hasPin: 'boolean',
  hasFingerprint: 'boolean',
  lastLogin: 'string',
  channel: 'string',
  confirmationType: 'string',
  numberOfConfirmationDigits: 'number',
  renameUsername: 'boolean',
}
const typeOf = new Map<string, string>(Object.entries(types))

/**
 * What the bank says of a customer, without the values of a wrong type. It is kept on the device and drawn at every
 * start, where a value that can't be drawn would stand in the way for good.
 */
export function wellTyped<Reply extends Partial<LoginReply>>(reply: Reply): Reply {
  const kept = { ...reply }
  for (const [field, value] of Object.entries(kept)) {
    if (typeof value !== (typeOf.get(field) ?? typeof value)) Reflect.deleteProperty(kept, field)
  }
  return kept
}

/*
 * Changes the three secrets of a customer: password, confirmation key and PIN. Each change goes
 * through `transaction`: the current value is compared and the new one checked first, and the
 * returned function stores it once the operation is confirmed. Only the setting of a first PIN
 * takes effect directly.
 */
import { Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { transaction } from './confirmation.ts'

const PIN = /^\d{4}$/

/**
 * The keys double as field names of the customer and of the `sensitive` settings, so they must
 * match both.
 */
const secrets = {
  password: { oldField: 'oldPassword', newField: 'newPassword', reason: 'passwordNotChanged' },
  confirmationKey: { oldField: 'oldConfirmationKey', newField: 'newConfirmationKey', reason: 'keyNotChanged' },
} as const

const wrongCurrent = { PT: 'O valor atual está incorreto.', EN: 'The current value is wrong.' }

/**
 * Makes the `prepare` function for one secret. A new confirmation key is itself confirmed with the
 * old one, since the customer is changed only in the returned function.
 */
function changeSecret(name: keyof typeof secrets) {
  const { oldField, newField, reason } = secrets[name]
  return ({ state, customer, body }: SignedInCall) => {
    const { type, length } = state.configuration.sensitive[name]
    const secret = requireText(body, newField)
    if (requireText(body, oldField) !== customer[name]) throw new Refusal(reason, wrongCurrent)
    if (secret === customer[name]) {
      throw new Refusal(reason, {
        PT: 'O novo valor tem de ser diferente do atual.',
        EN: 'The new value must differ from the current one.',
      })
    }
    // Both length limits are inclusive. Digits alone are demanded only where the setting is
    // numeric.
    if (secret.length < length.min || secret.length > length.max || (type === 'numeric' && /\D/.test(secret))) {
      throw new Refusal(reason, {
        PT: 'O novo valor não cumpre as regras do banco.',
        EN: "The new value does not meet the bank's rules.",
      })
    }
    return () => {
      customer[name] = secret
      // The new value also ends the expired state of the old one.
      customer[`${name}Expired`] = false
    }
  }
}

export const credentialRoutes: Route[] = [
  ...transaction('PUT', 'users/settings/password', changeSecret('password')),
  ...transaction('PUT', 'users/settings/confirmation-key', changeSecret('confirmationKey')),
  {
    method: 'POST',
    path: 'users/settings/pin',
    answer({ customer, body }: SignedInCall) {
      const pin = requireText(body, 'pin', PIN)
      // This route only sets a first PIN; replacing one takes the PUT below, which asks for the
      // old.
      if (customer.pin) throw new Refusal('pinAlreadySet')
      customer.pin = pin
    },
  },
  ...transaction('PUT', 'users/settings/pin', ({ customer, body }) => {
    const pin = requireText(body, 'newPin', PIN)
    // Also refuses a customer who has no PIN yet, as no text equals undefined.
    if (requireText(body, 'oldPin') !== customer.pin) throw new Refusal('pinNotChanged', wrongCurrent)
    return () => {
      customer.pin = pin
    }
  }),
]

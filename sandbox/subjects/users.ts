/*
 * Reads and changes a user's settings. Contact details go through the confirmation step and end in
 * a receipt, while the photo and the balance preference are written directly. A table of editable
 * fields decides which details may change and which values they accept.
 */
import { invalidField, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt } from './receipts.ts'

const DETAILS = 'users/settings/details'

const matches = (form: RegExp) => (value: unknown) => typeof value === 'string' && form.test(value)
const isFlag = (value: unknown) => typeof value === 'boolean'

/**
 * A name missing from this map cannot be changed. The pattern for observations matches any string,
 * so a note can be emptied, whereas an e-mail cannot.
 */
const editable = new Map<string, { accepts(value: unknown): boolean; label: Text }>([
  ['email', { accepts: matches(/^\S+@\S+\.\S+$/), label: { PT: 'E-mail', EN: 'E-mail' } }],
  ['phone', { accepts: matches(/^ *\d{1,4} \d+$/), label: { PT: 'Telefone', EN: 'Phone' } }],
  ['observations', { accepts: matches(/^/), label: { PT: 'Observações', EN: 'Notes' } }],
  ['receivesEmail', { accepts: isFlag, label: { PT: 'Avisos por e-mail', EN: 'Notices by e-mail' } }],
  ['receivesSMS', { accepts: isFlag, label: { PT: 'Avisos por SMS', EN: 'Notices by SMS' } }],
])

/**
 * The whole body is checked before anything is written, so one bad field rejects the entire
 * change.
 */
function changeDetails(call: SignedInCall) {
  const { customer, body, language } = call
  const rows = Object.entries(body).map(([name, value]): [string, string] => {
    const field = editable.get(name)
    if (!field?.accepts(value)) throw invalidField(name)
    return [field.label[language], String(value)]
  })
  return () => {
    // Copying the body whole is possible because each of its names was found in the map. Details
    // not sent keep their values.
    Object.assign(customer.details, body)
    const title = { PT: 'Alteração de dados', EN: 'Change of details' }[language]
    return { report: issueReceipt(call, title, rows) }
  }
}

export const userRoutes: Route[] = [
  { method: 'GET', path: 'users/permissions', answer: ({ customer }) => ({ permissions: customer.permissions }) },
  { method: 'GET', path: DETAILS, answer: ({ customer }) => customer.details },
  ...transaction('PUT', DETAILS, changeDetails),
  {
    method: 'PUT',
    path: 'users/settings/photo',
    // Requires an image data URL with at least one character after the comma.
    answer({ customer, body }) {
      customer.photo = requireText(body, 'photo', /^data:image\/[a-z]+;base64,./)
    },
  },
  {
    method: 'DELETE',
    path: 'users/settings/photo',
    answer({ customer }) {
      customer.photo = ''
    },
  },
  {
    method: 'PUT',
    path: 'users/settings/balance',
    answer({ customer, body: { showPreLoginBalance } }) {
      // The text 'true' is refused; the value must be a real boolean.
      if (!isFlag(showPreLoginBalance)) throw invalidField('showPreLoginBalance')
      customer.showPreLoginBalance = showPreLoginBalance
    },
  },
]

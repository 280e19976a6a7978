import { randomUUID } from 'node:crypto'
import type { FrequentOperation } from '../../src/api/records/frequentOperations.ts'
import { today } from '../calendar.ts'
import { invalidField, requireText } from '../Refusal.ts'
import { type Fields, isFields, type Route, type SignedInCall } from '../route.ts'

/** `list` is the path of its kind, such as "transfers/internal". */
export type SavedOperation = FrequentOperation<Fields> & { list: string }

const lists = [
  ...['internal', 'national', 'international', 'taxes'].map(kind => `transfers/${kind}`),
  ...['phone-charges', 'charge-phone-account', 'services', 'taxes'].map(kind => `payments/${kind}`),
]

export const frequentOperationRoutes = lists.flatMap((list): Route[] => [
  {
    method: 'GET',
    path: `${list}/frequent`,
    answer: ({ customer }: SignedInCall) => ({
      frequentOperations: customer.savedOperations
        .filter(saved => saved.list === list)
        .map(({ list, ...saved }) => saved),
    }),
  },
  {
    method: 'POST',
    path: `${list}/frequent`,
    answer({ state, customer, body }: SignedInCall) {
      const { fields } = body
      const description = requireText(body, 'description', /^.{1,40}$/)
      if (!isFields(fields) || typeof fields.amount !== 'number') throw invalidField('fields')
      const id = randomUUID()
      customer.savedOperations.push({ list, id, description, creationDate: today(state), fields })
      return { id }
    },
  },
  {
    method: 'DELETE',
    path: `${list}/frequent`,
    answer({ customer, query }: SignedInCall) {
      const at = customer.savedOperations.findIndex(saved => saved.list === list && saved.id === query.id)
      if (at < 0) throw invalidField('id')
      customer.savedOperations.splice(at, 1)
    },
  },
])

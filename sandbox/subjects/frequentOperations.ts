/*
 * Keeps the operations that a customer saves for reuse. All kinds share one array,
 * `customer.savedOperations`, and each entry's `list` tells them apart. The same three routes, to
 * read, add and remove, are made for every kind and touch only entries of their own.
 */
import { randomUUID } from 'node:crypto'
import type { FrequentOperation } from '../../src/api/records/frequentOperations.ts'
import { addDays, dayOf, today } from '../calendar.ts'
import { invalidField, requireText } from '../Refusal.ts'
import { type Fields, isFields, type Route, type SignedInCall } from '../route.ts'

/** `list` is the path of its kind, such as "transfers/internal". */
export type SavedOperation = FrequentOperation<Fields> & { list: string }

/**
 * For the starting entries only: the id must be numeric, as it also sets the date. Id 3 was
 * created 69 days ago.
 */
function operation(id: string, list: string, description: string, fields: Fields): SavedOperation {
  return { id, list, description, creationDate: addDays(dayOf(Date.now()), -Number(id) * 23), fields }
}

const from = (account: string) => ({ originAccount: account, currency: 'EUR' })

// biome-ignore format: one line for each
export const privateSavedOperations = () => [
  operation('1', 'transfers/internal', 'Aulas de música', { ...from('00412870510001'), destinationAccount: '00412655310001', amount: 120 }),
  operation('2', 'transfers/national', 'Mensalidade do colégio', { ...from('00412870510002'), destinationAccount: 'PT50009800120004471902655', amount: 185, beneficiaryName: 'Colégio das Amendoeiras', beneficiaryAddress: 'Rua da Escola, 3, Lisboa', category: 'PRIV', motive: 'STDY' }),
  operation('3', 'payments/services', 'Eletricidade', { account: '00412870510001', entity: '10611', reference: '481203377', amount: 62.4 }),
  operation('4', 'payments/phone-charges', 'Telemóvel do Miguel', { account: '00412870510001', entity: '50101', amount: 15 }),
]

// biome-ignore format: one line for each
export const corporateSavedOperations = () => [
  operation('1', 'transfers/internal', 'Latas', { ...from('00739104410001'), destinationAccount: '00738812010001', amount: 1850 }),
  operation('2', 'payments/services', 'Água do armazém', { account: '00739104410001', entity: '10342', reference: '905117204', amount: 310.75 }),
]

/**
 * The eight kinds, by path. "taxes" stands under both transfers and payments, so the full path is
 * needed to tell them apart.
 */
const lists = [
  ...['internal', 'national', 'international', 'taxes'].map(kind => `transfers/${kind}`),
  ...['phone-charges', 'charge-phone-account', 'services', 'taxes'].map(kind => `payments/${kind}`),
]

export const frequentOperationRoutes = lists.flatMap((list): Route[] => [
  {
    method: 'GET',
    path: `${list}/frequent`,
    // `list` serves the filter alone and is taken out of the reply.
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
      // Beyond a numeric `amount` the fields are not examined; they are stored and given back as
      // they came.
      if (!isFields(fields) || typeof fields.amount !== 'number') throw invalidField('fields')
      // Starting ids such as "1" repeat between customers, but a random one will not clash with
      // others in the list.
      const id = randomUUID()
      customer.savedOperations.push({ list, id, description, creationDate: today(state), fields })
      return { id }
    },
  },
  {
    method: 'DELETE',
    path: `${list}/frequent`,
    answer({ customer, query }: SignedInCall) {
      // Both must match: an id under "transfers/internal" is not found through
      // "payments/services".
      const at = customer.savedOperations.findIndex(saved => saved.list === list && saved.id === query.id)
      // Must come before the splice, which at -1 would remove the last entry.
      if (at < 0) throw invalidField('id')
      customer.savedOperations.splice(at, 1)
    },
  },
])

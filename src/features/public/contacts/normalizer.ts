import type { BankContactsReply } from '@/api/records/contacts'
import { normalize } from '@/utils/normalize'
import type { Contacts } from './types'

export const normalizer = {
  /** A reply without the list brings nothing, and takes nothing away that is held. */
  contacts({ data }: BankContactsReply): Contacts | undefined {
    if (!data?.contacts) return undefined
    const contacts = normalize(data.contacts, 'id')
    const types = normalize(data.types, 'id')
    return {
      entities: { contacts: contacts.entities, types: types.entities },
      result: { contacts: contacts.result, types: types.result },
    }
  },
}

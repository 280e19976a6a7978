import type { BankContactsReply } from '@/api/records/contacts'
import { normalize, required } from '@/utils/normalize'
import type { Contacts } from './types'

export const normalizer = {
  contacts({ data }: BankContactsReply): Contacts {
    const contacts = normalize(required(data?.contacts), 'id')
    const types = normalize(data?.types, 'id')
    return {
      entities: { contacts: contacts.entities, types: types.entities },
      result: { contacts: contacts.result, types: types.result },
    }
  },
}

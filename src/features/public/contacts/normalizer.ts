import type { BankContactsReply } from '@/api/records/contacts'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'
import type { Contacts } from './types'

export const normalizer = {
  contacts(reply: BankContactsReply): Contacts {
    const { data } = withoutNulls(reply)
    const contacts = normalize(data?.contacts, 'id')
    const types = normalize(data?.types, 'id')
    return {
      entities: { contacts: contacts.entities, types: types.entities },
      result: { contacts: contacts.result, types: types.result },
    }
  },
}

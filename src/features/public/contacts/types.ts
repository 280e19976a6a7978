import { asyncActionType } from '@/api/asyncActionType'
import type { BankContact, ContactType } from '@/api/records/contacts'

export const GET_CONTACTS = asyncActionType('GET_CONTACTS')

/** Nobody's own, so it outlives a logout. */
export type Contacts = {
  entities: { contacts: Record<string, BankContact>; types: Record<string, ContactType> }
  result: { contacts: string[]; types: string[] }
}

/**
 * Models the bank's contacts. Entries don't say themselves whether they are a phone or an e-mail:
 * their numeric `type` must be looked up in the `types` list of the same reply.
 */
export type ContactType = { id: number; type: 'phone' | 'email' | 'others'; description: string }

/** `type` is the `id` of a `ContactType`. */
export type ContactEntry = { id: number; contact: string | number; type: number }

export type BankContact = {
  id: number
  title: string
  description?: string
  order: number
  state: boolean
  accessType?: boolean
  contacts: ContactEntry[]
}

export type BankContacts = { contacts: BankContact[]; types: ContactType[] }

export type BankContactsReply = { data?: BankContacts }

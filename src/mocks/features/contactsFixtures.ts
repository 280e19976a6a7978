import { normalizer } from '@/features/public/contacts/normalizer'
import * as samples from '../replies/contacts'

export const contactsFixtures = {
  getContacts: { raw: samples.getContacts, normalized: normalizer.contacts(samples.getContacts) },
}

import type { ApiParams } from '@/api/records/configuration'
import type { OpenAccountRequest } from '@/api/records/openAccount'

/** A request's body, before the channel, the database and the language are added. */
export const submitOpenAccount: Omit<OpenAccountRequest, keyof ApiParams | 'language'> = {
  name: 'Joana Pires',
  identificationType: 'BI',
  identificationNumber: '123456780',
  fiscalIdentification: '123456789',
  phone: '910000021',
  phoneCountryCode: '351',
  email: 'joana@example.com',
  files: [{ id: '2', content: ['documento-fiscal.pdf'] }],
  smsSubmissionId: '123',
  emailSubmissionId: '123',
}

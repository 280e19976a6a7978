import type {
  OpenAccountConditions,
  OpenAccountConfirmation,
  OpenAccountReply,
  PersonalDataTerms,
  RecoveredConfirmation,
} from '@/api/records/openAccount'
import { pdf } from '../replies/files'
import { submitOpenAccount } from '../replies/openAccount'

const conditions: OpenAccountConditions = {
  conditions: ['Ter 18 anos ou mais', 'Ter um documento de identificação válido'],
  requiredFiles: [{ id: '2', description: 'Documento fiscal' }],
  optionalFiles: [
    { id: '1', description: 'Documento de identificação' },
    { id: '4', description: 'Documento entidade patronal' },
  ],
}

const confirmation: OpenAccountConfirmation = {
  operationId: '017649630',
  otp: { length: 6, type: 'numeric', expiration: 120, maxTries: 3 },
  recoverLimit: 3,
}

export const openAccountFixtures = {
  getOpenAccountConditions: { raw: conditions },
  requestOpenAccountConfirmation: { raw: confirmation },
  recoverOpenAccountConfirmation: { raw: { operationId: '017649631' } satisfies RecoveredConfirmation },
  getOpenAccountGPRD: { raw: { content: pdf, fileName: 'protecao-de-dados.pdf' } satisfies PersonalDataTerms },
  openAccountResponse: { raw: { report: pdf, processId: '01754334' } satisfies OpenAccountReply },
  submitOpenAccount: { raw: submitOpenAccount },
}

import type { ApiParams, Language, OtpRule } from './configuration'
import type { Numeric } from './money'

export type OpenAccountDocumentType = { id: string; description: string }

export type OpenAccountConditions = {
  conditions: string[]
  requiredFiles: OpenAccountDocumentType[]
  optionalFiles: OpenAccountDocumentType[]
}

/** `content` is a PDF document in base64. */
export type PersonalDataTerms = { fileName: string; content: string }

/** `recoverLimit` is how often the code may be sent again. */
export type OpenAccountConfirmation = { operationId: string; otp: OtpRule; recoverLimit: Numeric }

export type RecoveredConfirmation = Partial<OpenAccountConfirmation> & { operationId: string }

export type ConfirmCodeBody = ApiParams & { operationId: string; code: string }

export type ConfirmCodeReply = { submissionId: string }

export type OpenAccountRequest = ApiParams & {
  language: Language
  name: string
  email: string
  phone: string
  phoneCountryCode: string
  identificationNumber: string
  /** "001" identity card, "002" passport, "003" citizen card. */
  identificationType: string
  fiscalIdentification: string
  /** Per document type that has any, its files in bare base64. */
  files: { id: string; content: string[] }[]
  /** What the confirmation of each code has answered, if anything. */
  smsSubmissionId?: string
  emailSubmissionId?: string
  /** The `id` of the branch that is to hold the account, where the applicant has chosen one. */
  branch?: string
}

/** `report` is a PDF document in base64. */
export type OpenAccountReply = { processId: string; report: string }

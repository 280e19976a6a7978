import type { ApiError } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type {
  OpenAccountConditions,
  OpenAccountConfirmation,
  OpenAccountDocumentType,
  OpenAccountReply,
  OpenAccountRequest,
  PersonalDataTerms,
} from '@/api/records/openAccount'

export const GET_OPEN_ACCOUNT_CONDITIONS = asyncActionType('GET_OPEN_ACCOUNT_CONDITIONS')
export const REQUEST_OPEN_ACCOUNT_CONFIRMATION = asyncActionType('REQUEST_OPEN_ACCOUNT_CONFIRMATION')
export const SUBMIT_OPEN_ACCOUNT_CONFIRMATION = asyncActionType('SUBMIT_OPEN_ACCOUNT_CONFIRMATION')
export const RECOVER_OPEN_ACCOUNT_CONFIRMATION = asyncActionType('RECOVER_OPEN_ACCOUNT_CONFIRMATION')
export const SUBMIT_OPEN_ACCOUNT = asyncActionType('SUBMIT_OPEN_ACCOUNT')
export const GET_OPEN_ACCOUNT_GPRD = asyncActionType('GET_OPEN_ACCOUNT_GPRD')
export const CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR = 'CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR'
export const CLEAR_OPEN_ACCOUNT_GPRD = 'CLEAR_OPEN_ACCOUNT_GPRD'

export type OpenAccountState = OpenAccountConditions & {
  /** The code that is being confirmed. */
  confirmation: Partial<OpenAccountConfirmation>
  /** Why the last code was refused, or not sent again. */
  error: ApiError
  gprd: PersonalDataTerms
  status: Partial<OpenAccountReply> & { error?: ApiError }
}

export type PersonalData = Pick<
  OpenAccountRequest,
  | 'name'
  | 'email'
  | 'phone'
  | 'phoneCountryCode'
  | 'identificationNumber'
  | 'identificationType'
  | 'fiscalIdentification'
>

/** That the applicant has confirmed both codes. */
export type Proofs = Pick<OpenAccountRequest, 'smsSubmissionId' | 'emailSubmissionId'>

/** `file` is the content as a data URI, and `uri` a copy that can be opened. */
export type OpenAccountAttachment = { file: string; fileName: string; fileFormat: string; uri: string }

export type DocumentEntry = OpenAccountDocumentType & { files: OpenAccountAttachment[] }

export type Documents = Record<'requiredFiles' | 'optionalFiles', DocumentEntry[]>

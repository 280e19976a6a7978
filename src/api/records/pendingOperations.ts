import type { Expense, Numeric } from './money'
import type { Outcome } from './outcome'
import type { Page } from './paging'

export type PendingOperation = {
  id: string
  operationNumber: string
  description: string
  amount: Numeric
  currency: string
  insertionDate: string
  userCode: string
  conditions: unknown[]
  /** Once they have been asked for. */
  details?: PendingOperationDetails
}

export type PendingOperationsPage = Page & { pendingOperations: PendingOperation[] }

/** A large count comes capped, as "90+". */
export type PendingOperationsInfo = { total: number | string }

export type PendingOperationType =
  | 'specialServicePayment'
  | 'servicePayment'
  | 'dniTaxPayment'
  | 'internalTransfer'
  | 'enterpriseInternalTransferDetails'
  | 'sptrNationalTransfer'
  | 'stcNationalTransfer'
  | 'ptfkNationalTransfer'
  | 'cancelTransfer'

/** Shown as they come, each under the label of its name. Only `expenses` may be a list. */
type PendingOperationFields = Record<string, string | number | Expense[]>

/** Holds the member that `type` names. */
export type PendingOperationDetails = Partial<Record<PendingOperationType, PendingOperationFields>> & {
  type: PendingOperationType
  amount: Numeric
  currency: string
}

export type ApproveOperationsBody = { ids: string[] }

type DecidedOperation = { transactionCode: string; transactionCodeDescription: string; value: number; currency: string }

export type ApprovalResult = DecidedOperation & {
  /** "pendingUser": signatures are still missing; "pendingBank": all have signed. */
  operationStatus: 'complete' | 'error' | 'pendingUser' | 'pendingBank'
  operationNumber: string
  errorMessages: string[]
}

export type ApprovalReply = Outcome<{ approvalStatus: ApprovalResult[] }>

export type RejectionReply = Outcome<DecidedOperation>

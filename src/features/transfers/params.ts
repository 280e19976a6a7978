import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { NationalTransferFields, OptionalName } from '@/api/records/transfers'
import type { DebitAccount } from '@/features/accounts/types'
import type { Schedule } from '@/ui/dates/schedule'
import type { TransferType } from '@/utils/businessConstants'
import type { PurposeValues } from './national/Purpose'

// What the steps of a transfer hand on, each to the next. Nothing travels back: a step that is returned to still has
// its own parameters, so no part of an earlier reply can reach a later summary.

/** What the forms start from when a saved transfer is used again. */
export type SavedValues = {
  amount?: string
  isUrgent?: boolean
  beneficiaryName?: string
  beneficiaryAddress?: string
  swift?: string
  bankName?: string
  bankAddress?: string
  purpose?: PurposeValues
  optional: Partial<Record<OptionalName | 'expensesDetails', string>>
  hasOptional: boolean
}

export type StepOneParams = SavedValues & {
  type: TransferType
  debitAccount: DebitAccount
  /** The destination as it was typed or chosen. */
  creditAccount: { number: string }
  /** The destination as the bank identified it. */
  destinationAccount: string
  isOwnAccount?: boolean
  beneficiary?: SavedBeneficiary
  /** This transfer is among the saved ones already. */
  reusing: boolean
}

export type StepTwoParams = StepOneParams & { amount: string; schedule: Schedule }

export type NationalStepTwoParams = StepTwoParams & {
  /** The bank has made it urgent, by offering no categories. */
  isUrgent: boolean
  userSetUrgent: boolean
  nationalFields: Partial<NationalTransferFields>
}

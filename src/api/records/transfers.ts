import type { AccountType } from './accounts'
import type { Charges, Money, Numeric } from './money'
import type { Outcome } from './outcome'
import type { Page } from './paging'

export type TransferTypeInfo = {
  /** "internal", "national" or "international", in any letter case. */
  type: string
  /** As the bank identifies it, which may differ from what the customer typed. */
  destinationAccount: string
  isOwnAccount?: boolean
  accountType?: AccountType
  currency?: string
}

/** The `id` "unique" stands for a one-off transfer. */
export type TransferPeriod = { id: string; description: string }

export type TransferPeriodsReply = { recurringTypes: TransferPeriod[] }

export type TransferMotive = { id: string; description: string }

export type TransferCategory = { id: string; description: string; motives: TransferMotive[] }

/** Without `categories` the transfer runs as an urgent one. */
export type NationalTransferFields = { fields: { id: string; required: boolean }[]; categories?: TransferCategory[] }

type Transfer = Money & { destinationAccount: string }

/** `transferDate` is left out for a one-off transfer of today; `optional` says that the optional texts are sent. */
type DomesticTransfer = Transfer & {
  transferDate?: string
  optional?: boolean
  originEmail?: string
  destinationEmail?: string
}

export type InternalTransferBody = DomesticTransfer & {
  originDescription?: string
  destinationDescription?: string
  isRecurring?: boolean
  startDate?: string
  endDate?: string
  recurringFrequency?: string
}

export type NationalTransferBody = DomesticTransfer & {
  isUrgent: boolean
  beneficiaryName: string
  beneficiaryAddress: string
  description?: string
  paymentDetails?: string
  category?: string
  motive?: string
  /** The last day of a recurring transfer. */
  dueDate?: string
  transferFrequency?: string
}

export type InternationalTransferBody = Transfer & {
  /** Who bears the costs: the payer, the payee or both. */
  expensesDetails: 'OUR' | 'BEN' | 'SHA'
  swift: string
  bankName: string
  bankAddress: string
  beneficiaryName: string
  beneficiaryAddress: string
  observations: string
  paymentDetails: string
  beneficiaryEmail?: string
  hasOptional?: boolean
  useSwift?: boolean
}

export type TransferRequest = InternalTransferBody | NationalTransferBody | InternationalTransferBody

export type TaxTransferBody = {
  currency: string
  amount: Numeric
  reference: string
  taxIdNumber: string
  destinationAccount: string
  beneficiaryName: string
  transferDate: string
  description?: string
  originEmail?: string
  type?: string
}

export type TransferResult = Outcome<{
  transferNumber: string
  firstHolderName: string
  expenses: Charges
  debitDate: string
  /** Runs today, on the next available day, or on the day that the customer chose. */
  executionDateStatus: 'D' | 'S' | 'F'
  noteDispatch: boolean
}>

/** A date that doesn't apply is an empty text. */
export type ScheduledTransferItem = Money & {
  transferNumber: string
  isRecurringTransfer: boolean
  recurringFrequencyDescription?: string
  startDate?: string
  endDate: string
  nextTransferDate: string
  description: string
  originAccount: string
  destinationAccount: string
  destinationAccountOwner?: string
}

export type ScheduledTransfersPage = Page & { scheduledTransfers: ScheduledTransferItem[] }

export type CancelTransferBody = { transferNumber: string }

/** `account` is the IBAN that a tax transfer goes to. */
export type StateAccount = { id: number; name: string; shortname: string; account: string }

export type StateAccountsReply = { accounts: StateAccount[] }

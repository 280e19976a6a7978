import type { TransferType } from '@/utils/businessConstants'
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

/** The texts that a customer may add to a transfer of this type. */
export type OptionalName<Type extends TransferType = TransferType> = {
  internal: 'originEmail' | 'destinationEmail' | 'originDescription' | 'destinationDescription'
  national: 'description' | 'originEmail' | 'destinationEmail' | 'paymentDetails'
  international: 'beneficiaryName' | 'beneficiaryAddress' | 'observations' | 'paymentDetails' | 'beneficiaryEmail'
}[Type]

type Transfer<Type extends TransferType> = Money & { destinationAccount: string } & {
  [Name in OptionalName<Type>]?: string
}

/** `transferDate` is left out for a one-off transfer of today; `optional` says that the optional texts are sent. */
type DomesticTransfer<Type extends TransferType> = Transfer<Type> & { transferDate?: string; optional?: boolean }

export type InternalTransferBody = DomesticTransfer<'internal'> & {
  isRecurring?: boolean
  startDate?: string
  endDate?: string
  recurringFrequency?: string
}

export type NationalTransferBody = DomesticTransfer<'national'> & {
  isUrgent: boolean
  beneficiaryName: string
  beneficiaryAddress: string
  category?: string
  motive?: string
  /** The last day of a recurring transfer. */
  dueDate?: string
  transferFrequency?: string
}

export type InternationalTransferBody = Transfer<'international'> & {
  /** Who bears the costs: the payer, the payee or both. */
  expensesDetails: 'OUR' | 'BEN' | 'SHA'
  swift: string
  bankName: string
  bankAddress: string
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

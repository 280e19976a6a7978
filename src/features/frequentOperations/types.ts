import { asyncActionType } from '@/api/asyncActionType'
import type {
  FrequentOperation,
  FrequentOperationsReply,
  SavedPaymentFields,
  SavedTransferFields,
} from '@/api/records/frequentOperations'
import type { ServicePaymentBody, TaxPaymentBody } from '@/api/records/payments'
import type {
  InternalTransferBody,
  InternationalTransferBody,
  NationalTransferBody,
  TaxTransferBody,
} from '@/api/records/transfers'
import type { PaymentType, TransferType } from '@/utils/businessConstants'

export const GET_TRANSFERS_FREQUENT_OPERATIONS = asyncActionType('GET_TRANSFERS_FREQUENT')
export const GET_PAYMENT_FREQUENT_OPERATIONS = asyncActionType('GET_PAYMENT_FREQUENT')
export const SAVE_FREQUENT_TRANSFER_OPERATION = asyncActionType('SAVE_FREQUENT_TRANSFER')
export const SAVE_FREQUENT_PAYMENT_OPERATION = asyncActionType('SAVE_FREQUENT_PAYMENT')
export const DELETE_TRANSFER_OPERATION = asyncActionType('DELETE_TRANSFER_OPERATION')
export const DELETE_PAYMENT_OPERATION = asyncActionType('DELETE_PAYMENT')

/** A tax transfer is kept with the transfers, but loaded, shown and deleted with the payments. */
export type SavedTransferType = TransferType | 'taxes'
export type SavedPaymentType = Exclude<PaymentType, 'taxesTransfer'>

export type SavedListReply = Partial<FrequentOperationsReply<object>> | undefined

type AnyTransferBody = InternalTransferBody & NationalTransferBody & InternationalTransferBody

export type SavedTransfer = FrequentOperation<SavedTransferFields<AnyTransferBody>> & { transferType: TransferType }

export type SavedTaxTransfer = FrequentOperation<SavedTransferFields<TaxTransferBody>> & { transferType: 'taxes' }

export type SavedPayment = FrequentOperation<SavedPaymentFields<Partial<ServicePaymentBody & TaxPaymentBody>>> & {
  paymentType: SavedPaymentType
}

export type FrequentOperations = {
  transfers: Record<TransferType, SavedTransfer[]> & { taxes: SavedTaxTransfer[] }
  payments: Record<SavedPaymentType, SavedPayment[]>
  /** The reply to the last saving or removal. */
  status: unknown
}

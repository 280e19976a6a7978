/*
 * Describes the operations that a customer has saved under a name, both as they are listed and as
 * they are sent for saving. The fields reuse the request bodies of transfers and payments, so a
 * change to one of those bodies also changes what is saved here.
 */
import type { PhoneAccountPaymentBody, PhoneChargeBody, ServicePaymentBody, TaxPaymentBody } from './payments'
import type {
  InternalTransferBody,
  InternationalTransferBody,
  NationalTransferBody,
  TaxTransferBody,
} from './transfers'

/** What was sent when the operation was made, and for a transfer the account that it left. */
export type SavedTransferFields<Body> = Partial<Body> & { originAccount: string }

/**
 * Unlike a saved transfer, whose body is partial, a saved payment keeps each field that its body
 * requires. `currency` is added because the payment bodies have none.
 */
export type SavedPaymentFields<Body> = Body & { currency?: string }

export type FrequentOperation<Fields> = {
  id: string
  /** The name that the customer gave it. */
  description: string
  creationDate: string
  fields: Fields
  transactionDescription?: string
  originalPath?: string
}

export type FrequentOperationsReply<Fields> = { frequentOperations: FrequentOperation<Fields>[] }

/**
 * Holds no `id` yet: `SavedOperationReply` brings it once the operation is saved.
 */
type Saving<Fields> = { description: string; fields: Fields }

export type SaveInternalTransferBody = Saving<SavedTransferFields<InternalTransferBody>>
export type SaveNationalTransferBody = Saving<SavedTransferFields<NationalTransferBody>>
export type SaveInternationalTransferBody = Saving<SavedTransferFields<InternationalTransferBody>>
export type SaveTaxTransferBody = Saving<SavedTransferFields<TaxTransferBody>>
export type SavePhoneChargeBody = Saving<SavedPaymentFields<PhoneChargeBody>>
export type SavePhoneAccountPaymentBody = Saving<SavedPaymentFields<PhoneAccountPaymentBody>>
export type SaveServicePaymentBody = Saving<SavedPaymentFields<ServicePaymentBody>>
export type SaveTaxPaymentBody = Saving<SavedPaymentFields<TaxPaymentBody>>

export type SavedOperationReply = { id: string }

/*
 * Types a payment from the choice of whom to pay to its result. Categories lead to entities
 * through `acronym`, an entity may sell products, and values tell which amounts are accepted. The
 * phone and service bodies extend one another, while a tax payment stands apart and names no
 * entity.
 */
import type { Charges, Numeric } from './money'
import type { Outcome } from './outcome'

export type PaymentCategory = { name: string; acronym: string }

export type PaymentCategoriesReply = { categories: PaymentCategory[] }

export type PaymentEntity = {
  id: string
  name: string
  /** That of its category. */
  acronym: string
  type: string
  image?: string
  /** Only an entity that sells products has one. */
  serviceType?: string
}

export type PaymentEntitiesReply = { entities: PaymentEntity[]; defaultImage?: string }

export type PaymentProduct = { code: string; description: string; secondaryDescription?: string; reference?: string }

export type PaymentProductsReply = { products: PaymentProduct[] }

/**
 * Test `type` before reading the amounts: `FIXED` has one `value`, while `INTERVAL` has two
 * bounds, so with 10 and 100 an amount of 50 fits.
 */
export type PaymentValue =
  { type: 'FIXED'; value: number; description?: string } | { type: 'INTERVAL'; minValue: number; maxValue: number }

export type PaymentValuesReply = { values: PaymentValue[] }

export type PhoneChargeBody = { account: string; entity: string; amount: Numeric }

export type PhoneAccountPaymentBody = PhoneChargeBody & { reference: string }

export type ServicePaymentBody = PhoneAccountPaymentBody & { product?: string | null }

export type TaxPaymentBody = { amount: Numeric; reference: string; account: string }

export type PaymentResult = Outcome<{
  paymentId: string
  /** The authorisation's number. */
  automaticNumber: string
  /** Of a tax paid by transfer. */
  transferNumber: string
  operationNumber: string
  paymentDate: string
  clientMessages: string[]
  /**
   * Either a list of charges or one total; `Array.isArray` tells them apart.
   */
  expenses: Charges
}>

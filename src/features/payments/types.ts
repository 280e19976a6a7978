import type { Failure } from '@/api/apiError'
import { asyncActionType } from '@/api/asyncActionType'
import type {
  DstvDetails,
  DstvFields,
  DstvResult,
  NetVendDetails,
  NetVendInformations,
  NetVendResult,
  TopUpInformations,
  TopUpResult,
} from '@/api/records/billPayments'
import type {
  PaymentCategory,
  PaymentEntity,
  PaymentProduct,
  PaymentResult,
  PaymentValue,
} from '@/api/records/payments'
import type { DstvService, PaymentType } from '@/utils/businessConstants'

export const GET_PHONE_CHARGES_ENTITIES = asyncActionType('GET_PHONE_CHARGES_ENTITIES')
export const GET_PHONE_CHARGES_ENTITIES_VALUES = asyncActionType('GET_PHONE_CHARGES_ENTITIES_VALUES')
export const REQUEST_PHONE_CHARGE = asyncActionType('REQUEST_PHONE_CHARGE')
export const GET_CHARGE_PHONE_ACCOUNT_ENTITIES = asyncActionType('GET_CHARGE_PHONE_ACCOUNT_ENTITIES')
export const GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES = asyncActionType('GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES')
export const REQUEST_PHONE_CHARGE_ACCOUNT = asyncActionType('REQUEST_PHONE_CHARGE_ACCOUNT')
export const GET_PAYMENT_SERVICES_ENTITIES = asyncActionType('GET_PAYMENT_SERVICES_ENTITIES')
export const GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS = asyncActionType('GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS')
export const GET_PAYMENT_SERVICES_ENTITIES_VALUES = asyncActionType('GET_PAYMENT_SERVICES_ENTITIES_VALUES')
export const REQUEST_PAYMENT_SERVICES = asyncActionType('REQUEST_PAYMENT_SERVICES')
export const REQUEST_TAXES_PAYMENT = asyncActionType('REQUEST_TAXES_PAYMENT')
export const REQUEST_RUPE_PAYMENT = asyncActionType('REQUEST_RUPE_PAYMENT')
export const GET_PAYMENT_CATEGORIES = asyncActionType('GET_PAYMENT_CATEGORIES')

export const GET_PAYMENTS_NETVEND_INFORMATIONS = asyncActionType('GET_PAYMENTS_NETVEND_INFORMATIONS')
export const GET_PAYMENTS_NETVEND_DETAILS = asyncActionType('GET_PAYMENTS_NETVEND_DETAILS')
export const REQUEST_PAYMENT_NETVEND = asyncActionType('REQUEST_PAYMENT_NETVEND')
export const GET_DSTV_FIELDS = asyncActionType('GET_DSTV_FIELDS')
export const GET_DSTV_UPGRADE_DOWNGRADE = asyncActionType('GET_DSTV_UPGRADE_DOWNGRADE')
export const GET_DSTV_DETAILS = asyncActionType('GET_DSTV_DETAILS')
export const GET_DSTV_INFORMATIONS = asyncActionType('GET_DSTV_INFORMATIONS')
export const REQUEST_DSTV_UPGRADE_DOWNGRADE = asyncActionType('REQUEST_DSTV_UPGRADE_DOWNGRADE')
export const REQUEST_DSTV_BOX_OFFICE = asyncActionType('REQUEST_DSTV_BOX_OFFICE')
export const REQUEST_DSTV_DUE_PAYMENT = asyncActionType('REQUEST_DSTV_DUE_PAYMENT')
export const GET_TOPUP_PAYMENTS_INFORMATIONS = asyncActionType('GET_TOPUP_PAYMENTS_INFORMATIONS')
export const REQUEST_TOPUP_PAYMENTS = asyncActionType('REQUEST_TOPUP_PAYMENTS')

/** The kinds of payment that go to an entity. */
export type EntityKind = Exclude<PaymentType, 'taxes' | 'taxesTransfer'>

/**
 * Whom a payment goes to: an entity of one of the bank's lists, or a number that none of them holds. Each list has its own
 * numbers, so that a payee is known by its kind and its number together, which are its `key`.
 */
export type Payee = Partial<PaymentEntity> & { key: string; kind: EntityKind; id: string }

/** With its amount rules, once they were asked for. */
type Ruled<Row> = Row & { values?: PaymentValue[] }

/** A service's record holds its fields, or the failure of the request for them. */
export type Dstv = Partial<DstvDetails> & {
  customerNumber?: string
  smartCard?: string
  /** Absent after a failed request for them. */
  services?: DstvService[]
  duePayment?: Partial<DstvFields['duePayment'] & Failure>
  upgradeDowngrade?: Partial<DstvFields['upgradeDowngrade'] & Failure & { amount: number }>
  boxOffice?: Partial<DstvFields['boxOffice'] & Failure>
}

export type Payments = {
  /** The outcome of the last payment. */
  status: PaymentResult & DstvResult & NetVendResult & TopUpResult
  entities: {
    /** By kind and id: each of the bank's lists has its own numbers. */
    payments: Record<EntityKind, Record<string, Ruled<PaymentEntity>>>
    /** By entity id and product code. */
    products: Record<string, Record<string, Ruled<PaymentProduct>> | undefined>
    defaultImages: Partial<Record<EntityKind, string>>
    categories: PaymentCategory[]
  }
  /** The ids of each kind, and under `categories` those of the category that was last asked for. */
  result: Record<EntityKind, string[]> & { categories: Record<EntityKind, string[]> }
  dstv: Dstv
  topup: Partial<TopUpInformations>
  netvend: { informations: Partial<NetVendInformations>; details: Partial<NetVendDetails> }
}

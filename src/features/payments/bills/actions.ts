/*
 * Builds the actions that fetch bill data and pay bills for television, top-ups and prepaid
 * utilities. A fetch is a plain object pairing a `DEFAULT` type with a request, sometimes with a
 * `meta` that repeats part of the query. A payment goes through the shared `payment` helper, which
 * takes the type, the operation, the body and the transaction's routes. The functions keep no
 * state, and a fetch reaches the bank only once its action is dispatched.
 */
import { paymentsOperations as operations } from '@/api/groups/payments'
import { plainRequest } from '@/api/plainRequest'
import type { NetVendPaymentBody, TopUpPaymentBody } from '@/api/records/billPayments'
import type { RequestAction } from '@/api/requestAction'
import type { TransactionRoutes } from '@/reducers/confirmations'
import type { DstvService } from '@/utils/businessConstants'
import { payment } from '../actions'
import {
  GET_DSTV_DETAILS,
  GET_DSTV_FIELDS,
  GET_DSTV_INFORMATIONS,
  GET_DSTV_UPGRADE_DOWNGRADE,
  GET_PAYMENTS_NETVEND_DETAILS,
  GET_PAYMENTS_NETVEND_INFORMATIONS,
  GET_TOPUP_PAYMENTS_INFORMATIONS,
  REQUEST_DSTV_BOX_OFFICE,
  REQUEST_DSTV_DUE_PAYMENT,
  REQUEST_DSTV_UPGRADE_DOWNGRADE,
  REQUEST_PAYMENT_NETVEND,
  REQUEST_TOPUP_PAYMENTS,
} from '../types'

/** Either of the two names a subscriber. */
export type Subscriber = { customerNumber?: string; smartCard?: string }

/**
 * The pair stands in the query and again in `meta`, so the action itself tells which subscriber it
 * concerns. Either value may be undefined.
 */
export const getDstvInformations = ({ customerNumber, smartCard }: Subscriber): RequestAction => ({
  type: GET_DSTV_INFORMATIONS.DEFAULT,
  request: plainRequest(operations.getDstvInformations, { params: { customerNumber, smartCard } }),
  meta: { customerNumber, smartCard },
})

// The REST client has no operation for it.
export const getDstvDetails = ({ customerNumber, smartCard }: Subscriber): RequestAction => ({
  type: GET_DSTV_DETAILS.DEFAULT,
  request: { url: 'payments/dstv/details', method: 'GET', params: { customerNumber, smartCard } },
})

type FieldsQuery = Subscriber & { type: DstvService }

/**
 * Here `meta` keeps the service and not the subscriber: a query for `boxOffice` carries `{ type:
 * 'boxOffice' }`.
 */
export const getDstvFields = ({ customerNumber, smartCard, type }: FieldsQuery): RequestAction => ({
  type: GET_DSTV_FIELDS.DEFAULT,
  request: plainRequest(operations.getDstvFields, { params: { customerNumber, smartCard, type } }),
  meta: { type },
})

type ProductQuery = Subscriber & { productId: string; paymentType: string }

/**
 * A price belongs to a product and a payment type together, so the query type requires both, while
 * either subscriber number may be missing.
 */
export const getDstvUpgradeDowngrade = ({
  customerNumber,
  smartCard,
  productId,
  paymentType,
}: ProductQuery): RequestAction => ({
  type: GET_DSTV_UPGRADE_DOWNGRADE.DEFAULT,
  request: plainRequest(operations.getDstvUpgradeDowngrade, {
    params: { customerNumber, smartCard, productId, paymentType },
  }),
  meta: { productId, paymentType },
})

/**
 * The body is typed only as `object` and passed on whole, so the compiler checks none of its
 * fields here; the caller answers for its shape.
 */
export const dstvUpgradeDowngrade = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_UPGRADE_DOWNGRADE, operations.dstvUpgradeDowngrade, body, meta)

export const dstvBoxOffice = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_BOX_OFFICE, operations.dstvBoxOffice, body, meta)

export const dstvDuePayment = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_DUE_PAYMENT, operations.dstvDuePayment, body, meta)

export const getTopUpInformations = (): RequestAction => ({
  type: GET_TOPUP_PAYMENTS_INFORMATIONS.DEFAULT,
  request: plainRequest(operations.getTopUpInformations),
})

/**
 * The fields are picked by name, so extras in a wider object are left behind. A field added to
 * `TopUpPaymentBody` has to be added in both lists to be sent.
 */
export const topUpPayment = (
  { accountNumber, phone, productId, amount, currency }: TopUpPaymentBody,
  meta: TransactionRoutes,
) =>
  payment(REQUEST_TOPUP_PAYMENTS, operations.topUpPayment, { accountNumber, phone, productId, amount, currency }, meta)

export const getNetVendInformations = (): RequestAction => ({
  type: GET_PAYMENTS_NETVEND_INFORMATIONS.DEFAULT,
  request: plainRequest(operations.getNetVendInformations),
})

type MeterQuery = { meterNumber: string; service: string }

/**
 * Callers may pass a whole meter record, but only these two fields enter the query.
 */
export const getNetVendDetails = ({ meterNumber, service }: MeterQuery): RequestAction => ({
  type: GET_PAYMENTS_NETVEND_DETAILS.DEFAULT,
  request: plainRequest(operations.getNetVendDetails, { params: { meterNumber, service } }),
})

/**
 * As with a top-up, the body is rebuilt from the named fields, and a new one must be written in
 * both places.
 */
export const netVendPayment = (
  { accountNumber, amount, currency, meterNumber, service, phone }: NetVendPaymentBody,
  meta: TransactionRoutes,
) =>
  payment(
    REQUEST_PAYMENT_NETVEND,
    operations.netVendPayment,
    { accountNumber, amount, currency, meterNumber, service, phone },
    meta,
  )

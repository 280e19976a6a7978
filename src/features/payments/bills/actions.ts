import { paymentsOperations as operations } from '@/api/groups/payments'
import type { Operation } from '@/api/operation'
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

const question = (type: { DEFAULT: string }, operation: Operation, params?: object, meta?: object): RequestAction => ({
  type: type.DEFAULT,
  request: plainRequest(operation, { params }),
  meta,
})

/** Either of the two names a subscriber. */
export type Subscriber = { customerNumber?: string; smartCard?: string }

export const getDstvInformations = ({ customerNumber, smartCard }: Subscriber) =>
  question(
    GET_DSTV_INFORMATIONS,
    operations.getDstvInformations,
    { customerNumber, smartCard },
    { customerNumber, smartCard },
  )

// The REST client has no operation for it.
export const getDstvDetails = ({ customerNumber, smartCard }: Subscriber) =>
  question(GET_DSTV_DETAILS, { method: 'GET', path: '/v1/payments/dstv/details' }, { customerNumber, smartCard })

export const getDstvFields = ({ customerNumber, smartCard, type }: Subscriber & { type: DstvService }) =>
  question(GET_DSTV_FIELDS, operations.getDstvFields, { customerNumber, smartCard, type }, { type })

export const getDstvUpgradeDowngrade = ({
  customerNumber,
  smartCard,
  productId,
  paymentType,
}: Subscriber & { productId: string; paymentType: string }) =>
  question(
    GET_DSTV_UPGRADE_DOWNGRADE,
    operations.getDstvUpgradeDowngrade,
    { customerNumber, smartCard, productId, paymentType },
    { productId, paymentType },
  )

export const dstvUpgradeDowngrade = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_UPGRADE_DOWNGRADE, operations.dstvUpgradeDowngrade, body, meta)

export const dstvBoxOffice = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_BOX_OFFICE, operations.dstvBoxOffice, body, meta)

export const dstvDuePayment = (body: object, meta: TransactionRoutes) =>
  payment(REQUEST_DSTV_DUE_PAYMENT, operations.dstvDuePayment, body, meta)

export const getTopUpInformations = () => question(GET_TOPUP_PAYMENTS_INFORMATIONS, operations.getTopUpInformations)

export const topUpPayment = (
  { accountNumber, phone, productId, amount, currency }: TopUpPaymentBody,
  meta: TransactionRoutes,
) =>
  payment(REQUEST_TOPUP_PAYMENTS, operations.topUpPayment, { accountNumber, phone, productId, amount, currency }, meta)

export const getNetVendInformations = () =>
  question(GET_PAYMENTS_NETVEND_INFORMATIONS, operations.getNetVendInformations)

export const getNetVendDetails = ({ meterNumber, service }: { meterNumber: string; service: string }) =>
  question(GET_PAYMENTS_NETVEND_DETAILS, operations.getNetVendDetails, { meterNumber, service })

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

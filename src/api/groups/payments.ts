import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { NetVendPaymentBody, TopUpPaymentBody } from '../records/billPayments'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { PhoneAccountPaymentBody, PhoneChargeBody, ServicePaymentBody, TaxPaymentBody } from '../records/payments'
import type { ReportBody } from '../records/reports'
import { requestBuilder } from '../requestBuilder'

export const paymentsOperations = {
  getPaymentsCategories: { method: 'GET', path: '/v1/payments/categories' },
  chargePhoneAccount: {
    method: 'POST',
    path: '/v1/payments/charge-phone-account',
    body: json<PhoneAccountPaymentBody>(),
  },
  confirmChargePhoneAccount: {
    method: 'POST',
    path: '/v1/payments/charge-phone-account/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getChargePhoneAccountEntities: {
    method: 'GET',
    path: '/v1/payments/charge-phone-account/entities',
    query: [optional('category')],
  },
  getChargePhoneAccountPaymentValues: {
    method: 'GET',
    path: '/v1/payments/charge-phone-account/entities/{entity}/values',
  },
  reportChargePhoneAccount: {
    method: 'POST',
    path: '/v1/payments/charge-phone-account/{reportId}/report',
    body: json<ReportBody>(),
  },
  dstvBoxOffice: { method: 'POST', path: '/v1/payments/dstv/boxOffice', body: json() },
  confirmDstvBoxOffice: {
    method: 'POST',
    path: '/v1/payments/dstv/boxOffice/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportDstvBoxOffice: {
    method: 'POST',
    path: '/v1/payments/dstv/boxOffice/{reportId}/report',
    body: json<ReportBody>(),
  },
  dstvDuePayment: { method: 'POST', path: '/v1/payments/dstv/duePayment', body: json() },
  confirmDstvDuePayment: {
    method: 'POST',
    path: '/v1/payments/dstv/duePayment/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportDstvDuePayment: {
    method: 'POST',
    path: '/v1/payments/dstv/duePayment/{reportId}/report',
    body: json<ReportBody>(),
  },
  getDstvFields: {
    method: 'GET',
    path: '/v1/payments/dstv/fields',
    query: [optional('customerNumber'), optional('smartCard'), required('type')],
  },
  getDstvInformations: {
    method: 'GET',
    path: '/v1/payments/dstv/informations',
    query: [optional('customerNumber'), optional('smartCard')],
  },
  getDstvUpgradeDowngrade: {
    method: 'GET',
    path: '/v1/payments/dstv/upgradeDowngrade',
    query: [optional('customerNumber'), optional('smartCard'), required('productId'), required('paymentType')],
  },
  dstvUpgradeDowngrade: { method: 'POST', path: '/v1/payments/dstv/upgradeDowngrade', body: json() },
  confirmDstvUpgradeDowngrade: {
    method: 'POST',
    path: '/v1/payments/dstv/upgradeDowngrade/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportDstvUpgradeDowngrade: {
    method: 'POST',
    path: '/v1/payments/dstv/upgradeDowngrade/{reportId}/report',
    body: json<ReportBody>(),
  },
  netVendPayment: { method: 'POST', path: '/v1/payments/netvend', body: json<NetVendPaymentBody>() },
  confirmNetVendPayment: { method: 'POST', path: '/v1/payments/netvend/confirm', body: json<ConfirmationAnswer>() },
  getNetVendDetails: {
    method: 'GET',
    path: '/v1/payments/netvend/details',
    query: [required('meterNumber'), required('service')],
  },
  getNetVendInformations: { method: 'GET', path: '/v1/payments/netvend/informations' },
  reportNetVendPayment: { method: 'POST', path: '/v1/payments/netvend/{reportId}/report', body: json<ReportBody>() },
  phoneCharges: { method: 'POST', path: '/v1/payments/phone-charges', body: json<PhoneChargeBody>() },
  confirmPhoneCharges: { method: 'POST', path: '/v1/payments/phone-charges/confirm', body: json<ConfirmationAnswer>() },
  getPhoneChargesEntities: {
    method: 'GET',
    path: '/v1/payments/phone-charges/entities',
    query: [optional('category')],
  },
  getPhoneChargesPaymentValues: { method: 'GET', path: '/v1/payments/phone-charges/entities/{entity}/values' },
  reportPhoneCharges: {
    method: 'POST',
    path: '/v1/payments/phone-charges/{reportId}/report',
    body: json<ReportBody>(),
  },
  payService: { method: 'POST', path: '/v1/payments/services', body: json<ServicePaymentBody>() },
  confirmServicePayment: { method: 'POST', path: '/v1/payments/services/confirm', body: json<ConfirmationAnswer>() },
  getServiceEntities: { method: 'GET', path: '/v1/payments/services/entities', query: [optional('category')] },
  getServiceEntitiesProducts: { method: 'GET', path: '/v1/payments/services/entities/{entity}/products' },
  getServiceEntitiesProductsValues: {
    method: 'GET',
    path: '/v1/payments/services/entities/{entity}/products/{product}/values',
  },
  reportServicePayment: { method: 'POST', path: '/v1/payments/services/{reportId}/report', body: json<ReportBody>() },
  rupeServicePayment: { method: 'POST', path: '/v1/payments/taxes', body: json<TaxPaymentBody>() },
  rupeServicePaymentConfirm: { method: 'POST', path: '/v1/payments/taxes/confirm', body: json<ConfirmationAnswer>() },
  rupeServicePaymentReport: { method: 'POST', path: '/v1/payments/taxes/{reportId}/report', body: json<ReportBody>() },
  topUpPayment: { method: 'POST', path: '/v1/payments/topup', body: json<TopUpPaymentBody>() },
  confirmTopUpPayment: { method: 'POST', path: '/v1/payments/topup/confirm', body: json<ConfirmationAnswer>() },
  getTopUpInformations: { method: 'GET', path: '/v1/payments/topup/informations' },
  reportTopUpPayment: { method: 'POST', path: '/v1/payments/topup/{reportId}/report', body: json<ReportBody>() },
} as const satisfies Operations

export const PaymentsApiRequestBuilder = requestBuilder(paymentsOperations)
export const PaymentsApiFp = functionalLayer(paymentsOperations)

import { functionalLayer } from '../functionalLayer'
import { json, type Operations, required } from '../operation'
import type {
  SaveInternalTransferBody,
  SaveInternationalTransferBody,
  SaveNationalTransferBody,
  SavePhoneAccountPaymentBody,
  SavePhoneChargeBody,
  SaveServicePaymentBody,
  SaveTaxPaymentBody,
  SaveTaxTransferBody,
} from '../records/frequentOperations'
import { requestBuilder } from '../requestBuilder'

export const frequentOperationsOperations = {
  frequentChargePhoneAccountPayments: { method: 'GET', path: '/v1/payments/charge-phone-account/frequent' },
  addFrequentChargePhoneAccount: {
    method: 'POST',
    path: '/v1/payments/charge-phone-account/frequent',
    body: json<SavePhoneAccountPaymentBody>(),
  },
  removeFrequentChargePhoneAccount: {
    method: 'DELETE',
    path: '/v1/payments/charge-phone-account/frequent',
    query: [required('id')],
  },
  frequentPaymentsPhoneCharges: { method: 'GET', path: '/v1/payments/phone-charges/frequent' },
  addFrequentPhoneCharge: {
    method: 'POST',
    path: '/v1/payments/phone-charges/frequent',
    body: json<SavePhoneChargeBody>(),
  },
  removeFrequentPhoneCharges: {
    method: 'DELETE',
    path: '/v1/payments/phone-charges/frequent',
    query: [required('id')],
  },
  listFrequentServicesPayments: { method: 'GET', path: '/v1/payments/services/frequent' },
  addFrequentServicePayment: {
    method: 'POST',
    path: '/v1/payments/services/frequent',
    body: json<SaveServicePaymentBody>(),
  },
  removeFrequentServicePayments: { method: 'DELETE', path: '/v1/payments/services/frequent', query: [required('id')] },
  frequentTaxesPayments: { method: 'GET', path: '/v1/payments/taxes/frequent' },
  insertFrequentTaxesPayments: {
    method: 'POST',
    path: '/v1/payments/taxes/frequent',
    body: json<SaveTaxPaymentBody>(),
  },
  removeFrequentTaxPayments: { method: 'DELETE', path: '/v1/payments/taxes/frequent', query: [required('id')] },
  frequentInternalTransfers: { method: 'GET', path: '/v1/transfers/internal/frequent' },
  insertFrequentInternalTransfer: {
    method: 'POST',
    path: '/v1/transfers/internal/frequent',
    body: json<SaveInternalTransferBody>(),
  },
  removeFrequentInternalTransfers: {
    method: 'DELETE',
    path: '/v1/transfers/internal/frequent',
    query: [required('id')],
  },
  frequentInternationalTransfers: { method: 'GET', path: '/v1/transfers/international/frequent' },
  insertFrequentInternationalTransfers: {
    method: 'POST',
    path: '/v1/transfers/international/frequent',
    body: json<SaveInternationalTransferBody>(),
  },
  removeFrequentInternationalTransfers: {
    method: 'DELETE',
    path: '/v1/transfers/international/frequent',
    query: [required('id')],
  },
  frequentNationalTransfers: { method: 'GET', path: '/v1/transfers/national/frequent' },
  insertNationalTransferFrequentOperation: {
    method: 'POST',
    path: '/v1/transfers/national/frequent',
    body: json<SaveNationalTransferBody>(),
  },
  removeFrequentNationalTransfers: {
    method: 'DELETE',
    path: '/v1/transfers/national/frequent',
    query: [required('id')],
  },
  listFrequentTransfersTaxes: { method: 'GET', path: '/v1/transfers/taxes/frequent' },
  addFrequentRupeTransfer: { method: 'POST', path: '/v1/transfers/taxes/frequent', body: json<SaveTaxTransferBody>() },
  removeFrequentTaxTransfers: { method: 'DELETE', path: '/v1/transfers/taxes/frequent', query: [required('id')] },
} as const satisfies Operations

export const FrequentOperationsApiRequestBuilder = requestBuilder(frequentOperationsOperations)
export const FrequentOperationsApiFp = functionalLayer(frequentOperationsOperations)

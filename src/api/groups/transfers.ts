import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ReportBody } from '../records/reports'
import type {
  CancelTransferBody,
  InternalTransferBody,
  InternationalTransferBody,
  NationalTransferBody,
  TaxTransferBody,
} from '../records/transfers'
import { requestBuilder } from '../requestBuilder'

export const transfersOperations = {
  cancelTransfer: { method: 'DELETE', path: '/v1/transfers/scheduled', body: json<CancelTransferBody>() },
  confirmCancelTransfer: {
    method: 'DELETE',
    path: '/v1/transfers/scheduled/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportCancelTransfer: {
    method: 'DELETE',
    path: '/v1/transfers/scheduled/{reportId}/report',
    body: json<ReportBody>(),
  },
  getRUPEAccounts: { method: 'GET', path: '/v1/transfers/taxes' },
  internalBankTransfers: { method: 'GET', path: '/v1/transfers/{accountNumber}/internal' },
  internalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal',
    body: json<InternalTransferBody>(),
  },
  getScheduledInternalTransfers: {
    method: 'GET',
    path: '/v1/transfers/{accountNumber}/internal/scheduled',
    query: [required('limit'), optional('offset')],
  },
  confirmInternalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal/confirm',
    body: json<ConfirmationAnswer>(),
  },
  recurringInternalTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal/recurring',
    body: json<InternalTransferBody>(),
  },
  confirmRecurringInternalTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal/recurring/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportRecurringInternalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal/recurring/{reportId}/report',
    body: json<ReportBody>(),
  },
  reportInternalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/internal/{reportId}/report',
    body: json<ReportBody>(),
  },
  internationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/international',
    body: json<InternationalTransferBody>(),
  },
  confirmInternationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/international/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportInternationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/international/{reportId}/report',
    body: json<ReportBody>(),
  },
  nationalBankTransfers: { method: 'GET', path: '/v1/transfers/{accountNumber}/national' },
  nationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national',
    body: json<NationalTransferBody>(),
  },
  confirmNationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national/confirm',
    body: json<ConfirmationAnswer>(),
  },
  recurringNationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national/recurring',
    body: json<NationalTransferBody>(),
  },
  confirmRecurringNationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national/recurring/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportRecurringNationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national/recurring/{reportId}/report',
    body: json<ReportBody>(),
  },
  getScheduledExternalTransfers: {
    method: 'GET',
    path: '/v1/transfers/{accountNumber}/national/scheduled',
    query: [required('limit'), optional('offset'), required('system')],
  },
  getValidateNationalTransfer: {
    method: 'GET',
    path: '/v1/transfers/{accountNumber}/national/validate',
    query: [optional('isUrgent'), required('amount')],
  },
  reportNationalBankTransfer: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/national/{reportId}/report',
    body: json<ReportBody>(),
  },
  rupeTransfer: { method: 'POST', path: '/v1/transfers/{accountNumber}/taxes', body: json<TaxTransferBody>() },
  rupeTransferConfirm: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/taxes/confirm',
    body: json<ConfirmationAnswer>(),
  },
  rupeTransferReport: {
    method: 'POST',
    path: '/v1/transfers/{accountNumber}/taxes/{reportId}/report',
    body: json<ReportBody>(),
  },
  identifyTransferType: { method: 'GET', path: '/v1/transfers/{accountNumber}/type' },
} as const satisfies Operations

export const TransfersApiRequestBuilder = requestBuilder(transfersOperations)
export const TransfersApiFp = functionalLayer(transfersOperations)

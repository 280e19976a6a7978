import { functionalLayer } from '../functionalLayer'
import { json, type Operations, required } from '../operation'
import type { RecoverWithdrawalBody, WithdrawalBody } from '../records/cardless'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ReportBody } from '../records/reports'
import { requestBuilder } from '../requestBuilder'

export const cardlessOperations = {
  requestCardlessWithdrawal: { method: 'POST', path: '/v1/cardless', body: json<WithdrawalBody>() },
  getCardlessWithdrawalCards: { method: 'GET', path: '/v1/cardless/cards' },
  confirmRequestCardlessWithdrawal: { method: 'POST', path: '/v1/cardless/confirm', body: json<ConfirmationAnswer>() },
  getCardlessWithdrawalAmounts: { method: 'GET', path: '/v1/cardless/informations' },
  cancelCardlessWithdrawalRequest: {
    method: 'DELETE',
    path: '/v1/cardless/informations',
    query: [required('cardNumber'), required('requestId')],
  },
  confirmCancelCardlessWithdrawalRequest: {
    method: 'DELETE',
    path: '/v1/cardless/informations/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getCardlessWithdrawal: { method: 'GET', path: '/v1/cardless/informations/{cardNumber}' },
  recoverCardlessWithdrawal: { method: 'PUT', path: '/v1/cardless/recover', body: json<RecoverWithdrawalBody>() },
  confirmRecoverCardlessWithdrawal: {
    method: 'PUT',
    path: '/v1/cardless/recover/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportRecoverCardlessWithdrawal: {
    method: 'PUT',
    path: '/v1/cardless/recover/{reportId}/report',
    body: json<ReportBody>(),
  },
  reportCardlessWithdrawal: { method: 'POST', path: '/v1/cardless/{reportId}/report', body: json<ReportBody>() },
} as const satisfies Operations

export const CardlessApiRequestBuilder = requestBuilder(cardlessOperations)
export const CardlessApiFp = functionalLayer(cardlessOperations)

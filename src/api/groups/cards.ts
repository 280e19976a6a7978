import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { CreditCardRequestBody, DebitCardRequestBody } from '../records/cardRequests'
import type {
  ActivateCardBody,
  CancelCardBody,
  CardAccountPaymentBody,
  CashAdvanceBody,
  CreditLimitBody,
  DailyLimitBody,
  PaymentOptionBody,
} from '../records/cards'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ChangeRechargeScheduleBody, DeleteRechargeScheduleBody, RechargeBody } from '../records/recharges'
import type { ReportBody } from '../records/reports'
import { requestBuilder } from '../requestBuilder'

export const cardsOperations = {
  getCards: { method: 'GET', path: '/v1/cards', query: [optional('limit'), optional('offset'), optional('cardType')] },
  requestCreditCard: { method: 'POST', path: '/v1/cards/credit/request', body: json<CreditCardRequestBody>() },
  confirmRequestCreditCard: {
    method: 'POST',
    path: '/v1/cards/credit/request/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportRequestCreditCard: {
    method: 'POST',
    path: '/v1/cards/credit/request/{reportId}/report',
    body: json<ReportBody>(),
  },
  requestCashAdvance: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/cash-advance',
    body: json<CashAdvanceBody>(),
  },
  confirmRequestCashAdvance: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/cash-advance/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportRequestCashAdvance: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/cash-advance/{reportId}/report',
    body: json<ReportBody>(),
  },
  updateCreditCardLimit: { method: 'PUT', path: '/v1/cards/credit/{cardNumber}/limit', body: json<CreditLimitBody>() },
  confirmUpdateCreditCardLimit: {
    method: 'PUT',
    path: '/v1/cards/credit/{cardNumber}/limit/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportUpdateCreditCardLimit: {
    method: 'PUT',
    path: '/v1/cards/credit/{cardNumber}/limit/{reportId}/report',
    body: json<ReportBody>(),
  },
  cardAccountPayment: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/payment',
    body: json<CardAccountPaymentBody>(),
  },
  confirmCardAccountPayment: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/payment/confirm',
    body: json<ConfirmationAnswer>(),
  },
  updatePaymentOption: {
    method: 'PUT',
    path: '/v1/cards/credit/{cardNumber}/payment/option',
    body: json<PaymentOptionBody>(),
  },
  confirmUpdatePaymentOption: {
    method: 'PUT',
    path: '/v1/cards/credit/{cardNumber}/payment/option/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportUpdatePaymentOption: {
    method: 'PUT',
    path: '/v1/cards/credit/{cardNumber}/payment/option/{reportId}/report',
    pathArguments: ['reportId', 'cardNumber'],
    body: json<ReportBody>(),
  },
  reportCardAccountPayment: {
    method: 'POST',
    path: '/v1/cards/credit/{cardNumber}/payment/{reportId}/report',
    body: json<ReportBody>(),
  },
  requestDebitCard: { method: 'POST', path: '/v1/cards/debit/request', body: json<DebitCardRequestBody>() },
  requestDebitCardConfirmation: {
    method: 'POST',
    path: '/v1/cards/debit/request/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getRequestDebitCardReport: {
    method: 'POST',
    path: '/v1/cards/debit/request/{reportId}/report',
    body: json<ReportBody>(),
  },
  blockDebitCard: { method: 'POST', path: '/v1/cards/debit/{cardNumber}/block' },
  blockDebitCardConfirm: {
    method: 'POST',
    path: '/v1/cards/debit/{cardNumber}/block/confirm',
    body: json<ConfirmationAnswer>(),
  },
  submitDailyLimit: { method: 'POST', path: '/v1/cards/debit/{cardNumber}/limit', body: json<DailyLimitBody>() },
  submitDailyLimitConfirmation: {
    method: 'POST',
    path: '/v1/cards/debit/{cardNumber}/limit/confirm',
    body: json<ConfirmationAnswer>(),
  },
  unblockDebitCard: { method: 'POST', path: '/v1/cards/debit/{cardNumber}/unblock' },
  unblockDebitCardConfirm: {
    method: 'POST',
    path: '/v1/cards/debit/{cardNumber}/unblock/confirm',
    body: json<ConfirmationAnswer>(),
  },
  prePaidRecurringTypes: { method: 'GET', path: '/v1/cards/pre-paid/recurring/{type}' },
  getPrePaidChargingHistory: {
    method: 'GET',
    path: '/v1/cards/pre-paid/{cardNumber}',
    query: [required('limit'), optional('offset')],
  },
  changePrePaidCardSchedule: {
    method: 'PUT',
    path: '/v1/cards/pre-paid/{cardNumber}/charge',
    body: json<ChangeRechargeScheduleBody>(),
  },
  chargePrePaidCard: { method: 'POST', path: '/v1/cards/pre-paid/{cardNumber}/charge', body: json<RechargeBody>() },
  deletePrePaidScheduling: {
    method: 'DELETE',
    path: '/v1/cards/pre-paid/{cardNumber}/charge',
    body: json<DeleteRechargeScheduleBody>(),
  },
  confirmChangePrePaidCardSchedule: {
    method: 'PUT',
    path: '/v1/cards/pre-paid/{cardNumber}/charge/confirm',
    body: json<ConfirmationAnswer>(),
  },
  confirmChargePrePaidCard: {
    method: 'POST',
    path: '/v1/cards/pre-paid/{cardNumber}/charge/confirm',
    body: json<ConfirmationAnswer>(),
  },
  confirmDeletePrePaidScheduling: {
    method: 'DELETE',
    path: '/v1/cards/pre-paid/{cardNumber}/charge/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reportChargePrePaidCard: {
    method: 'POST',
    path: '/v1/cards/pre-paid/{cardNumber}/charge/{reportId}/report',
    body: json<ReportBody>(),
  },
  getPrepaidScheduledTopUp: {
    method: 'GET',
    path: '/v1/cards/pre-paid/{cardNumber}/schedule',
    query: [required('limit'), optional('type'), optional('offset')],
    security: 'none',
  },
  getCardsProducts: { method: 'GET', path: '/v1/cards/products/{accountNumber}' },
  getCardsDetails: { method: 'GET', path: '/v1/cards/{cardNumber}', query: [optional('includeImage')] },
  activateCard: { method: 'PUT', path: '/v1/cards/{cardNumber}', body: json<ActivateCardBody>() },
  cancelCard: { method: 'DELETE', path: '/v1/cards/{cardNumber}', body: json<CancelCardBody>() },
  confirmActivateCard: { method: 'PUT', path: '/v1/cards/{cardNumber}/confirm', body: json<ConfirmationAnswer>() },
  confirmCancelCard: { method: 'DELETE', path: '/v1/cards/{cardNumber}/confirm', body: json<ConfirmationAnswer>() },
  getCardMovements: {
    method: 'GET',
    path: '/v1/cards/{cardNumber}/movements',
    query: [required('limit'), optional('order'), optional('date', 'date'), optional('offset')],
  },
  reportActivateCard: { method: 'PUT', path: '/v1/cards/{cardNumber}/{reportId}/report', body: json<ReportBody>() },
  reportCancelCard: { method: 'DELETE', path: '/v1/cards/{cardNumber}/{reportId}/report', body: json<ReportBody>() },
  getCardsMonthlyClosingReport: { method: 'GET', path: '/v1/cards/{cardNumber}/monthly-closing/report' },
} as const satisfies Operations

export const CardsApiRequestBuilder = requestBuilder(cardsOperations)
export const CardsApiFp = functionalLayer(cardsOperations)

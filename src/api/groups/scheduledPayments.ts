import { functionalLayer } from '../functionalLayer'
import { type Operations, optional, required } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const scheduledPaymentsOperations = {
  scheduledPayments: {
    method: 'GET',
    path: '/v1/scheduled-payments',
    query: [
      optional('limit'),
      optional('client'),
      optional('group'),
      optional('offset'),
      optional('startDate', 'date'),
      optional('endDate', 'date'),
    ],
  },
  scheduledPaymentsDates: {
    method: 'GET',
    path: '/v1/scheduled-payments/dates',
    query: [required('client'), optional('startDate', 'date'), optional('endDate', 'date')],
  },
  scheduledPaymentsFilters: { method: 'GET', path: '/v1/scheduled-payments/filters' },
} as const satisfies Operations

export const ScheduledPaymentsApiRequestBuilder = requestBuilder(scheduledPaymentsOperations)
export const ScheduledPaymentsApiFp = functionalLayer(scheduledPaymentsOperations)

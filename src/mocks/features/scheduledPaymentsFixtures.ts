import { normalizer } from '@/features/payments/agenda/normalizer'
import * as samples from '../replies/paymentSchedule'

export const scheduledPaymentsFixtures = {
  getScheduledPayments: {
    raw: samples.getScheduledPayments,
    normalized: normalizer.scheduledPayments(samples.getScheduledPayments),
  },
  getScheduledPaymentsFilters: {
    raw: samples.getScheduledPaymentsFilters,
    normalized: normalizer.scheduledPaymentsFilters(samples.getScheduledPaymentsFilters),
  },
}

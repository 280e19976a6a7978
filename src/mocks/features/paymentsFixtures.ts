import { normalizer } from '@/features/payments/normalizer'
import * as samples from '../replies/payments'

export const paymentsFixtures = {
  getEntities: { raw: samples.getEntities, normalized: normalizer.entities(samples.getEntities) },
  getProducts: { raw: samples.getProducts, normalized: normalizer.products(samples.getProducts) },
  getPaymentHistory: { raw: samples.getPaymentHistory, normalized: normalizer.history(samples.getPaymentHistory) },
  getUserCategories: { raw: samples.getUserCategories },
  getPaymentRequests: { raw: samples.getPaymentRequests },
  getValues: { raw: samples.getValues },
  getDstvFields: { raw: samples.getDstvFields },
  getDstvUpgradeDowngrade: { raw: samples.getDstvUpgradeDowngrade },
  getDstvDetails: { raw: samples.getDstvDetails },
  getDstvInformations: { raw: samples.getDstvInformations },
  dstvUpgradeDowngrade: { raw: samples.dstvRequests },
  dstvBoxOffice: { raw: samples.dstvRequests },
  dstvDuePayment: { raw: samples.dstvRequests },
  dstvRequests: { raw: samples.dstvRequests },
  getTopUpInformations: { raw: samples.getTopUpInformations },
  paymentsNetVendInformations: { raw: samples.paymentsNetVendInformations },
  paymentsNetVendDetails: { raw: samples.paymentsNetVendDetails },
  rupeServicePayment: { raw: samples.rupeServicePayment },
  getRequestPaymentTaxesAngola: { raw: samples.getRequestPaymentTaxesAngola },
}

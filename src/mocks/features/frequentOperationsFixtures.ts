import * as samples from '../replies/frequentOperations'

export const frequentOperationsFixtures = {
  frequentInternalTransfers: { raw: samples.frequentInternalTransfers },
  frequentNationalTransfers: { raw: samples.frequentNationalTransfers },
  getFrequentInternationalTransfers: { raw: samples.getFrequentInternationalTransfers },
  frequentChargePhoneAccountPayments: { raw: samples.frequentChargePhoneAccountPayments },
  frequentPaymentsPhoneCharges: { raw: samples.frequentPaymentsPhoneCharges },
  listFrequentServicesPayments: { raw: samples.listFrequentServicesPayments },
  frequentTaxesPayments: { raw: samples.frequentTaxesPayments },
  saveFrequentOperation: { raw: samples.saveFrequentOperation },
  listFrequentTransfersTaxes: { raw: samples.listFrequentTransfersTaxes },
}

import * as samples from '../replies/transfers'

export const transfersFixtures = {
  getTransferPeriods: { raw: samples.getPeriods },
  getUnavailableDates: { raw: samples.getUnavailableDates },
  identifyTransferType: { raw: samples.identifyTransferType },
  getEnterpriseInternalTransferType: { raw: samples.getEnterpriseInternalTransferType },
  getTransferRequests: { raw: samples.getTransferRequests },
  getValidateNationalTransfer: { raw: samples.getValidateNationalTransfer },
  requestInternalTransfer: { raw: samples.requestInternalTransfer },
  requestInternalRecurringTransfer: { raw: samples.requestInternalRecurringTransfer },
  requestExternalTransfer: { raw: samples.requestExternalTransfer },
  requestExternalRecurringTransfer: { raw: samples.requestExternalRecurringTransfer },
  rupeTransfer: { raw: samples.rupeTransfer },
  getRequestRupeTransfer: { raw: samples.getRequestRupeTransfer },
  getRUPEAccounts: { raw: samples.getRUPEAccounts },
  getInternalScheduledTransfers: { raw: samples.getInternalScheduledTransfers },
  getExternalScheduledTransfersStandard: { raw: samples.getExternalScheduledTransfersStandard },
  getExternalScheduledTransfersSPTR: { raw: samples.getExternalScheduledTransfersSPTR },
}

import { normalizer } from '@/features/pendingOperations/normalizer'
import * as samples from '../replies/pendingOperations'

export const pendingOperationsFixtures = {
  getPendingOperations: {
    raw: samples.getPendingOperations,
    normalized: normalizer.getOperations(samples.getPendingOperations),
  },
  getPendingOperationsApproval: { raw: samples.pendingOperationsApproval },
  getPendingOperationDetail: { raw: samples.getPendingOperationDetail },
  getTotalPendingOperations: { raw: samples.getTotalPendingOperations },
  getOperationTypes: { raw: samples.operationTypes },
}

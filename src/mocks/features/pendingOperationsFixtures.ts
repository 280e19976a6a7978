import { normalizer } from '@/features/pendingOperations/normalizer'
import * as samples from '../replies/pendingOperations'

const { offset: _null, ...page } = samples.getPendingOperations

export const pendingOperationsFixtures = {
  getPendingOperations: {
    raw: samples.getPendingOperations,
    normalized: normalizer.getOperations(page),
  },
  getPendingOperationsApproval: { raw: samples.pendingOperationsApproval },
  getPendingOperationDetail: { raw: samples.getPendingOperationDetail },
  getTotalPendingOperations: { raw: samples.getTotalPendingOperations },
  getOperationTypes: { raw: samples.operationTypes },
}

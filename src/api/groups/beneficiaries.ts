import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import { requestBuilder } from '../requestBuilder'

export const beneficiariesOperations = {
  getBeneficiaryList: { method: 'GET', path: '/v1/beneficiaries' },
  updateBeneficiaries: { method: 'PUT', path: '/v1/beneficiaries', body: json() },
  addsBeneficiary: { method: 'POST', path: '/v1/beneficiaries', body: json() },
  deleteBeneficiaries: { method: 'DELETE', path: '/v1/beneficiaries', body: json() },
  confirmUpdateBeneficiaries: { method: 'PUT', path: '/v1/beneficiaries/confirm', body: json<ConfirmationAnswer>() },
  addBeneficiaryConfirmation: { method: 'POST', path: '/v1/beneficiaries/confirm', body: json<ConfirmationAnswer>() },
  deleteBeneficiariesConfirm: { method: 'DELETE', path: '/v1/beneficiaries/confirm', body: json<ConfirmationAnswer>() },
  getBeneficiaryDetails: { method: 'GET', path: '/v1/beneficiaries/{beneficiaryId}' },
} as const satisfies Operations

export const BeneficiariesApiRequestBuilder = requestBuilder(beneficiariesOperations)
export const BeneficiariesApiFp = functionalLayer(beneficiariesOperations)

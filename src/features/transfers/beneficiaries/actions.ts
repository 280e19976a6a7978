/*
 * Builds the requests for the beneficiary list and for one beneficiary's details. The reducer
 * takes up their replies under the FULFILLED types.
 */
import { BeneficiariesApiFp } from '@/api/groups/beneficiaries'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { RequestAction } from '@/api/requestAction'
import { normalizer } from './normalizer'
import { type Beneficiaries, GET_BENEFICIARIES, GET_BENEFICIARIES_DETAILS } from './types'

const api = BeneficiariesApiFp()

export const getBeneficiaries = (): RequestAction<Beneficiaries> => ({
  type: GET_BENEFICIARIES.DEFAULT,
  request: api.getBeneficiaryList(),
  onSuccess: normalizer.beneficiaries,
})

/**
 * The id travels in meta, because the reducer finds the entry to fill by it and not by the reply.
 */
export const getBeneficiariesDetails = (beneficiaryId: string): RequestAction<SavedBeneficiary> => ({
  type: GET_BENEFICIARIES_DETAILS.DEFAULT,
  request: api.getBeneficiaryDetails(beneficiaryId),
  meta: { beneficiaryId },
})

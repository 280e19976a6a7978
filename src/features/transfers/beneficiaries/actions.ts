import { BeneficiariesApiFp } from '@/api/groups/beneficiaries'
import type { BeneficiariesReply, SavedBeneficiary } from '@/api/records/beneficiaries'
import type { RequestAction } from '@/api/requestAction'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'
import { type Beneficiaries, GET_BENEFICIARIES, GET_BENEFICIARIES_DETAILS } from './types'

const api = BeneficiariesApiFp()

/** Nothing can be sent to one without an account. One without a name goes by that account. */
function usable({ beneficiaries = [] }: Partial<BeneficiariesReply>) {
  return beneficiaries.filter(each => each?.reference).map(each => ({ ...each, name: each.name || each.reference }))
}

export const getBeneficiaries = (): RequestAction<Beneficiaries> => ({
  type: GET_BENEFICIARIES.DEFAULT,
  request: api.getBeneficiaryList(),
  onSuccess: (reply: BeneficiariesReply) => normalize(usable(withoutNulls(reply)), 'id'),
})

export const getBeneficiariesDetails = (beneficiaryId: string): RequestAction<SavedBeneficiary> => ({
  type: GET_BENEFICIARIES_DETAILS.DEFAULT,
  request: api.getBeneficiaryDetails(beneficiaryId),
  meta: { beneficiaryId },
})

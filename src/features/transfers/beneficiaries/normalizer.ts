import type { BeneficiariesReply } from '@/api/records/beneficiaries'
import { normalize, withTexts } from '@/utils/normalize'
import type { Beneficiaries } from './types'

/** Nothing can be sent to one without an account. One without a name goes by that account. */
function usable({ beneficiaries = [] }: Partial<BeneficiariesReply>) {
  return beneficiaries
    .filter(each => each?.reference)
    .map(each => ({ ...withTexts(each), name: String(each.name || each.reference) }))
}

export const normalizer = {
  beneficiaries: (reply: BeneficiariesReply): Beneficiaries => normalize(usable(reply), 'id'),
}

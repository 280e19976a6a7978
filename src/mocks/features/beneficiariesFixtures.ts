import { normalizer } from '@/features/transfers/beneficiaries/normalizer'
import * as samples from '../replies/beneficiaries'

export const beneficiariesFixtures = {
  getBeneficiaries: { raw: samples.getBeneficiaries, normalized: normalizer.beneficiaries(samples.getBeneficiaries) },
  getBeneficiariesDetails: { raw: samples.getBeneficiariesDetails },
}

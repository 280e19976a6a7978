import { normalizer } from '@/features/checks/normalizer'
import * as samples from '../replies/checks'

export const checksFixtures = {
  getChecks: { raw: samples.getChecks, normalized: normalizer.checks({ checks: samples.getChecks }) },
  getChecksInformations: { raw: samples.checksInformations },
  getChecksRequest: { raw: samples.getChecksRequest },
}

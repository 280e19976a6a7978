import { normalizer } from '@/features/savings/goals/normalizer'
import * as samples from '../replies/savings'

export const savingsFixtures = {
  getSavingsList: { raw: samples.getSavingsList, normalized: normalizer.savings(samples.getSavingsList) },
  getSavingsInfo: { raw: samples.getSavingsInfo },
  getSavingsConditions: { raw: samples.getSavingsConditions },
  getTotalSavings: { raw: samples.getTotalSavings },
  getSavingsDetails: { raw: samples.getSavingsDetails },
}

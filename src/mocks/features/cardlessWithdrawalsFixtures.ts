import { normalizer } from '@/features/cardlessWithdrawals/normalizer'
import * as samples from '../replies/cardlessWithdrawal'

// The distance to the bank's clock is left out: it differs at every run.
const { entities, result } = normalizer.withdrawals(samples.getWithdrawals)

export const cardlessWithdrawalsFixtures = {
  getWithdrawals: { raw: samples.getWithdrawals, normalized: { entities, result } },
  getCards: { raw: samples.getCards, normalized: normalizer.cardlessWithdrawal(samples.getCards) },
  getAmounts: { raw: samples.getAmounts, normalized: normalizer.getAmounts(samples.getAmounts) },
  getRecovery: { raw: samples.getRecovery },
  submitWithdrawal: { raw: samples.submitWithdrawal },
}

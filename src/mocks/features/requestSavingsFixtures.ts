import { normalizer } from '@/features/savings/deposits/normalizer'
import * as samples from '../replies/requestSavings'

export const requestSavingsFixtures = {
  getTermAccount: { raw: samples.getTermAccount, normalized: normalizer.getTermAccount(samples.getTermAccount) },
  getTermAccountConditions: { raw: samples.getTermAccountConditions },
  createTermAccount: { raw: samples.createTermAccount },
}

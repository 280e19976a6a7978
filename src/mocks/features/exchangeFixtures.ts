import { normalizer } from '@/features/public/exchange/normalizer'
import * as samples from '../replies/exchange'

export const exchangeFixtures = {
  getExchangeAll: { raw: samples.getExchangeAll, normalized: normalizer.types(samples.getExchangeAll) },
  getExchangeRates: samples.getExchangeRates,
}

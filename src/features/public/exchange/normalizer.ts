import type { ExchangeRatesReply } from '@/api/records/exchangeRates'
import { normalize, required } from '@/utils/normalize'
import type { Rates } from './types'

export const normalizer = {
  types(reply: ExchangeRatesReply): Rates {
    const rates = normalize(required(reply.rates), 'type')
    const currencies = normalize(reply.currencies, 'currency')
    return {
      entities: { rates: rates.entities, currencies: currencies.entities },
      result: { rates: rates.result, currencies: currencies.result },
    }
  },
}

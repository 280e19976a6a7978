import type { ExchangeRatesReply } from '@/api/records/exchangeRates'
import { normalize } from '@/utils/normalize'
import type { Rates } from './types'

export const normalizer = {
  types(reply: ExchangeRatesReply): Rates {
    const rates = normalize(reply.rates, 'type')
    // Without its code a currency can be neither shown nor asked for.
    const coded = reply.currencies?.filter(({ currency }) => currency)
    const currencies = normalize(coded, 'currency')
    return {
      entities: { rates: rates.entities, currencies: currencies.entities },
      result: { rates: rates.result, currencies: currencies.result },
    }
  },
}

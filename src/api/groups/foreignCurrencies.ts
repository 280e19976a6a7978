import { functionalLayer } from '../functionalLayer'
import { type Operations, optional, required } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const foreignCurrenciesOperations = {
  getExchangeRates: {
    method: 'GET',
    path: '/v1/exchange-rates',
    query: [
      required('baseCurrency'),
      optional('date', 'date'),
      required('types', 'list'),
      optional('favouriteOnly'),
      optional('enabledFlagsOnly'),
      required('channel'),
      required('coreVersion'),
    ],
    security: 'none',
  },
} as const satisfies Operations

export const ForeignCurrenciesApiRequestBuilder = requestBuilder(foreignCurrenciesOperations)
export const ForeignCurrenciesApiFp = functionalLayer(foreignCurrenciesOperations)

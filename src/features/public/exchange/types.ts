import { asyncActionType } from '@/api/asyncActionType'
import type { CurrencyInfo, ExchangeRateTable } from '@/api/records/exchangeRates'

export const GET_EXCHANGE_RATES = asyncActionType('GET_EXCHANGE_RATES')

export type Rates = {
  entities: { rates: Record<string, ExchangeRateTable>; currencies: Record<string, CurrencyInfo> }
  result: { rates: string[]; currencies: string[] }
}

export type RatesMeta = { date: string; baseCurrency: string }

/** Nobody's own, so it outlives a logout. */
export type Exchange = Rates & {
  /** The day and the base currency of the rates held. */
  date: string | null
  selected: string
  /** The base currency of the latest request. */
  awaited?: string
}

export type CurrencyInfo = { currency: string; name: string; flag: string }

/** Quoted against the base currency of the request. */
export type ExchangeRate = { currency: string; buy: number; sell: number }

export type ExchangeRateTable = { type: string; name: string; currencies: ExchangeRate[] }

export type ExchangeRatesReply = { currencies: CurrencyInfo[]; rates: ExchangeRateTable[] }

/** Of the remote configuration: `name` is the application's key for it, `type` the bank's code. */
export type ExchangeRateType = { name: string; type: string }

export type CurrencyInfo = { currency: string; name: string; flag: string }

/** Quoted against the base currency of the request. */
export type ExchangeRate = { currency: string; buy: number; sell: number }

export type ExchangeRateTable = { type: string; name: string; currencies: ExchangeRate[] }

export type ExchangeRatesReply = { currencies: CurrencyInfo[]; rates: ExchangeRateTable[] }

import type { CurrencyInfo, ExchangeRate, ExchangeRatesReply, ExchangeRateTable } from '@/api/records/exchangeRates'
import { jpegHead, pngHead } from './files'

export const getCurrencies: CurrencyInfo[] = [
  { currency: 'EUR', name: 'Euro', flag: jpegHead },
  { currency: 'BRL', name: 'Real brasileiro', flag: pngHead },
  { currency: 'USD', name: 'Dólar americano', flag: pngHead },
  { currency: 'CAD', name: 'Dólar canadiano', flag: pngHead },
  { currency: 'JPY', name: 'Iene', flag: pngHead },
  { currency: 'AKZ', name: 'Kwanza', flag: pngHead },
]

const currencies: ExchangeRate[] = [
  { currency: 'USD', buy: 0.87, sell: 0.89 },
  { currency: 'AKZ', buy: 0.011, sell: 0.012 },
  { currency: 'JPY', buy: 0.007, sell: 0.008 },
  { currency: 'CAD', buy: 0.65, sell: 0.67 },
  { currency: 'BRL', buy: 0.22, sell: 0.24 },
]

export const getExchangeRates: ExchangeRateTable[] = [
  { type: 'D', name: 'Divisas', currencies },
  { type: 'N', name: 'Notas', currencies },
]

export const getExchangeAll: ExchangeRatesReply = { currencies: getCurrencies, rates: getExchangeRates }

/*
 * Answers with exchange rates for a given day and base currency, together with the names and flags
 * of the currencies. Nothing is stored: each rate is computed from a fixed worth in euros and a
 * small wave that depends on the day, so the same date gives the same rates again.
 */
import { readFile } from 'node:fs/promises'
import type { ExchangeRatesReply } from '../../src/api/records/exchangeRates.ts'
import { DAY, daysBetween } from '../calendar.ts'
import { invalidField, requireText } from '../Refusal.ts'
import type { Call, Route } from '../route.ts'
import { requireDatabase } from './app.ts'

/** `euros` is what one unit is worth; `notes` says that the counters hold it in cash. */
const currencies = [
  { currency: 'EUR', euros: 1, notes: true, PT: 'Euro', EN: 'Euro' },
  { currency: 'USD', euros: 0.92, notes: true, PT: 'Dólar americano', EN: 'US dollar' },
  { currency: 'GBP', euros: 1.17, notes: true, PT: 'Libra esterlina', EN: 'Pound sterling' },
  { currency: 'CHF', euros: 1.05, notes: true, PT: 'Franco suíço', EN: 'Swiss franc' },
  { currency: 'BRL', euros: 0.17, notes: true, PT: 'Real brasileiro', EN: 'Brazilian real' },
  { currency: 'DKK', euros: 0.134, notes: true, PT: 'Coroa dinamarquesa', EN: 'Danish krone' },
  { currency: 'SEK', euros: 0.088, notes: false, PT: 'Coroa sueca', EN: 'Swedish krona' },
  { currency: 'NOK', euros: 0.086, notes: false, PT: 'Coroa norueguesa', EN: 'Norwegian krone' },
  { currency: 'PLN', euros: 0.233, notes: false, PT: 'Zlóti polaco', EN: 'Polish zloty' },
]

/**
 * An unknown code counts as 1, like the euro itself.
 */
export const eurosFor = (code: string) => currencies.find(({ currency }) => currency === code)?.euros ?? 1

/**
 * Each table sets its own margin around the middle rate; notes have the wider one and leave out
 * currencies without cash.
 */
const tables = [
  { type: 'C', margin: 0.006, quoted: currencies, PT: 'Divisas', EN: 'Foreign currency' },
  { type: 'N', margin: 0.025, quoted: currencies.filter(({ notes }) => notes), PT: 'Notas', EN: 'Bank notes' },
]

/** Moves a little from day to day, each currency in its own way. */
const worth = ({ euros }: { euros: number }, day: string) =>
  euros * (1 + Math.sin(daysBetween('2020-01-01', day) * euros) / 200)

const rounded = (rate: number) => Number(rate.toFixed(5))

/**
 * Read from disk at each request; a missing picture fails the whole reply.
 */
const flagOf = async (currency: string) =>
  `data:image/png;base64,${await readFile(new URL(`../pictures/flags/${currency}.png`, import.meta.url), 'base64')}`

async function exchangeRates({ state, query, language }: Call): Promise<ExchangeRatesReply> {
  requireDatabase(state, query)
  const day = requireText(query, 'date', DAY)
  const types = requireText(query, 'types').split(',')
  // Must be the list's own object, since the filter below drops the base by identity.
  const base = currencies.find(({ currency }) => currency === query.baseCurrency)
  if (!base) throw invalidField('baseCurrency')

  return {
    currencies: await Promise.all(
      currencies.map(async ({ currency, ...names }) => ({
        currency,
        name: names[language],
        flag: await flagOf(currency),
      })),
    ),
    rates: tables
      .filter(({ type }) => types.includes(type))
      .map(({ type, margin, quoted, ...names }) => ({
        type,
        name: names[language],
        currencies: quoted
          .filter(other => other !== base)
          .map(other => {
            // One unit of the other currency in units of the base. Leaving the daily wave aside,
            // GBP against USD is 1.17 / 0.92 = 1.27174; the 0.006 margin makes that 1.26411 to buy
            // and 1.27937 to sell.
            const middle = worth(other, day) / worth(base, day)
            return {
              currency: other.currency,
              buy: rounded(middle * (1 - margin)),
              sell: rounded(middle * (1 + margin)),
            }
          }),
      })),
  }
}

export const exchangeRateRoutes: Route[] = [
  { method: 'GET', path: 'exchange-rates', open: true, answer: exchangeRates },
]

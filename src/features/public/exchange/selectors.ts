import { createSelector } from '@reduxjs/toolkit'
import type { ExchangeRateType } from '@/api/records/exchangeRates'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'

const noTypes: ExchangeRateType[] = []

export const getRateTypes = ({ system }: RootState) => system.config.exchangeRate?.types ?? noTypes

export const getCurrencies = createSelector([(state: RootState) => state.exchange], ({ entities, result }) =>
  denormalize({ entities: entities.currencies, result: result.currencies }),
)

export const getFlag = ({ exchange }: RootState, currency: string) => exchange.entities.currencies[currency]?.flag

/** The rates of one type whose currency code contains `filter`. */
export const getRates = createSelector(
  [({ exchange }: RootState, type: string) => exchange.entities.rates[type], (_, _type, filter: string) => filter],
  (table, filter) => (table?.currencies ?? []).filter(({ currency }) => currency?.includes(filter)),
)

import { createReducer } from '@reduxjs/toolkit'
import type { Fulfilled, Pending } from '@/api/requestAction'
import { type Exchange, GET_EXCHANGE_RATES, type Rates, type RatesMeta } from './types'

const initialState: Exchange = {
  entities: { rates: {}, currencies: {} },
  result: { rates: [], currencies: [] },
  date: null,
  selected: '',
}

export const exchangeReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_EXCHANGE_RATES.PENDING, (state, { meta }: Pending<RatesMeta | undefined>) => {
      state.awaited = meta?.baseCurrency
    })
    .addCase(GET_EXCHANGE_RATES.FULFILLED, (state, { payload, meta }: Fulfilled<Rates, RatesMeta>) => {
      // A late reply must not undo a later choice of base currency.
      if (state.awaited !== undefined && meta.baseCurrency !== state.awaited) return
      return { ...state, ...payload, date: meta.date, selected: meta.baseCurrency }
    })
})

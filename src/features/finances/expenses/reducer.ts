import { createReducer } from '@reduxjs/toolkit'
import { shallowEqual } from 'react-redux'
import type { Fulfilled, Pending } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import {
  type Expenses,
  type Figures,
  GET_EXPENSES,
  GET_EXPENSES_HISTORY,
  type HistoryQuery,
  type MonthlyFigures,
  type RangeQuery,
} from './types'

type HistoryReply = { monthlyExpenses?: MonthlyFigures[] }

type HistoryMeta = Partial<HistoryQuery> | undefined

const initialState: Expenses = { expenses: {}, income: {}, history: [] }

export const expensesReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_EXPENSES.PENDING, (state, { meta }: Pending<RangeQuery>) =>
      shallowEqual(meta, state.range) ? state : { ...state, range: meta, expenses: {}, income: {} },
    )
    .addCase(GET_EXPENSES.FULFILLED, (state, { payload, meta }: Fulfilled<Figures, RangeQuery>) => {
      if (!shallowEqual(meta, state.range)) return state
      const { expenses = {}, income = {} } = payload
      return { ...state, expenses, income }
    })
    .addCase(GET_EXPENSES_HISTORY.PENDING, (state, { meta: { accountNumber } = {} }: Pending<HistoryMeta>) =>
      accountNumber === state.historyAccount ? state : { ...state, historyAccount: accountNumber, history: [] },
    )
    .addCase(GET_EXPENSES_HISTORY.FULFILLED, (state, { payload, meta }: Fulfilled<HistoryReply, HistoryMeta>) => {
      if (meta?.accountNumber === state.historyAccount) state.history = payload.monthlyExpenses ?? []
    })
    .addCase(clearCustomerData, () => initialState)
})

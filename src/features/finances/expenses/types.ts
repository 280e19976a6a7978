import { asyncActionType } from '@/api/asyncActionType'
import type { CategoryExpenses, MonthlyExpenses } from '@/api/records/expenses'

export const GET_EXPENSES = asyncActionType('GET_EXPENSES')
export const GET_EXPENSES_HISTORY = asyncActionType('GET_EXPENSES_HISTORY')

/** The bank may leave out a side, or what is in it. */
export type Figures = { [Side in keyof CategoryExpenses]?: Partial<CategoryExpenses[Side]> }

export type MonthlyFigures = Figures & Pick<MonthlyExpenses, 'id'>

/** A reply doesn't say what it answers, so its request does. */
export type RangeQuery = { accountNumber: string; initialDate: string; finalDate: string }
export type HistoryQuery = { accountNumber: string }

export type Expenses = Figures & {
  /** Newest month first. */
  history: MonthlyFigures[]
  /** What the figures, and what the history, were last asked for. They never hold the answer to anything else. */
  range?: RangeQuery
  historyAccount?: string
}

import type { ExpensesHistoryReply } from '@/api/records/expenses'
import type { RequestAction } from '@/api/requestAction'
import { type Figures, GET_EXPENSES, GET_EXPENSES_HISTORY, type HistoryQuery, type RangeQuery } from './types'

const expensesOf = (accountNumber: string) => `accounts/${encodeURIComponent(accountNumber)}/expenses`

export const getAccountCategoriesExpenses = (
  accountNumber: string,
  initialDate: string,
  finalDate: string,
): RequestAction<Figures> => ({
  type: GET_EXPENSES.DEFAULT,
  request: { url: expensesOf(accountNumber), method: 'GET', params: { initialDate, finalDate } },
  meta: { accountNumber, initialDate, finalDate } satisfies RangeQuery,
})

/** Of the last `time` months. */
export const getAccountsExpensesByTime = (
  accountNumber: string,
  time: number,
): RequestAction<ExpensesHistoryReply> => ({
  type: GET_EXPENSES_HISTORY.DEFAULT,
  request: { url: `${expensesOf(accountNumber)}/last/${time}`, method: 'GET' },
  meta: { accountNumber } satisfies HistoryQuery,
})

import { accountsOperations } from '@/api/groups/accounts'
import { plainRequest } from '@/api/plainRequest'
import type { ExpensesHistoryReply } from '@/api/records/expenses'
import type { RequestAction } from '@/api/requestAction'
import { type Figures, GET_EXPENSES, GET_EXPENSES_HISTORY, type HistoryQuery, type RangeQuery } from './types'

export const getAccountCategoriesExpenses = (
  accountNumber: string,
  initialDate: string,
  finalDate: string,
): RequestAction<Figures> => ({
  type: GET_EXPENSES.DEFAULT,
  request: plainRequest(accountsOperations.getAccountCategoriesExpenses, accountNumber, {
    params: { initialDate, finalDate },
  }),
  meta: { accountNumber, initialDate, finalDate } satisfies RangeQuery,
})

/** Of the last `time` months. */
export const getAccountsExpensesByTime = (
  accountNumber: string,
  time: number,
): RequestAction<ExpensesHistoryReply> => ({
  type: GET_EXPENSES_HISTORY.DEFAULT,
  request: plainRequest(accountsOperations.getAccountsExpensesByTime, accountNumber, time),
  meta: { accountNumber } satisfies HistoryQuery,
})

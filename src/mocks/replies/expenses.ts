/*
 * Gives one account's totals by category and a month-by-month history, both built with the same
 * two helpers so that their shapes agree. Months run from newest to oldest, and the four oldest
 * reuse the account's own figures.
 */
import type { CategoryExpenses, ExpensesHistoryReply } from '@/api/records/expenses'

/**
 * The total is passed in, not summed, so it has to be kept equal to the amounts by hand: 320.5 +
 * 130.25 + 500 = 950.75.
 */
const spent = (totalExpenses: number, food: number, transportation: number, home: number) => ({
  totalExpenses,
  categories: [
    { id: 3, name: 'food', amount: food },
    { id: 4, name: 'transportation', amount: transportation },
    { id: 5, name: 'home', amount: home },
  ],
})

const earned = (totalIncome: number, salary: number, miscellaneous: number) => ({
  totalIncome,
  categories: [
    { id: 12, name: 'salary-pensions', amount: salary },
    { id: 11, name: 'miscellaneous', amount: miscellaneous },
  ],
})

export const getAccountCategoriesExpenses: CategoryExpenses = {
  expenses: spent(950.75, 320.5, 130.25, 500),
  income: earned(1550, 1400, 150),
}

export const getAccountsExpensesByTime: ExpensesHistoryReply = {
  monthlyExpenses: [
    { id: '2020-04-01', expenses: spent(845.5, 280, 45.5, 520), income: earned(1475, 1400, 75) },
    { id: '2020-03-01', expenses: spent(1120, 410, 95, 615), income: earned(19.33, 10.33, 9) },
    ...['2020-02-01', '2020-01-01', '2019-12-01', '2019-11-01'].map(id => ({ id, ...getAccountCategoriesExpenses })),
  ],
}

export type CategoryAmount = { id: number; name: string; amount: number }

type CategoryBreakdown = { categories: CategoryAmount[] }

/** Expenses may come with either sign. */
export type CategoryExpenses = {
  expenses: CategoryBreakdown & { totalExpenses: number }
  income: CategoryBreakdown & { totalIncome: number }
}

/** `id` is the first day of the month. */
export type MonthlyExpenses = CategoryExpenses & { id: string }

/** Newest month first. */
export type ExpensesHistoryReply = { monthlyExpenses: MonthlyExpenses[] }

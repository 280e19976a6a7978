import type { Figures, MonthlyFigures } from './types'

/** One side of the figures as the customer reads it: expenses are negative, whichever sign the bank gave them. */
export function sideOf({ expenses, income }: Figures, isIncome: boolean) {
  const shown = (amount = 0) => (isIncome ? amount : 0 - Math.abs(amount))
  const categories = (isIncome ? income : expenses)?.categories ?? []
  return {
    total: shown(isIncome ? income?.totalIncome : expenses?.totalExpenses),
    categories: categories.map(category => ({ ...category, amount: shown(category.amount) })),
  }
}

export type Side = ReturnType<typeof sideOf>

export const slicesOf = ({ total, categories }: Side) =>
  categories.map((category, x) => ({
    x,
    y: Math.abs(category.amount),
    amount: category.amount,
    percentage: total === 0 ? 0 : Math.abs((category.amount * 100) / total),
    icon: category.name,
    category,
  }))

/** Oldest month first: the totals, or the amounts of one category. */
export const pointsOf = (history: readonly MonthlyFigures[], isIncome: boolean, categoryId?: number) =>
  [...history].reverse().map((month, x) => {
    const { total, categories } = sideOf(month, isIncome)
    const amount = categoryId === undefined ? total : (categories.find(({ id }) => id === categoryId)?.amount ?? 0)
    return { id: month.id, x, y: Math.abs(amount), amount }
  })

export type Point = ReturnType<typeof pointsOf>[number]

/*
 * Sums an account's movements by category, for a range of dates or for each of the last months.
 * Both routes lead to `figures`, which splits the movements by sign into spending and income and
 * groups each side. Nothing is changed.
 */
import type { CategoryExpenses, ExpensesHistoryReply } from '../../src/api/records/expenses.ts'
import type { CategoryGenre } from '../../src/api/records/movements.ts'
import { addDays, addMonths, DAY, today } from '../calendar.ts'
import { type Movement, requireAccount, sum } from '../ledger.ts'
import { requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { categories } from './movements.ts'

/** The largest first. A movement that has none of the genre's categories counts under its default. */
function byCategory(movements: Movement[], { items, defaultCategory }: CategoryGenre) {
  // Only the first category of a movement counts, so that its amount enters no more than one sum.
  const categoryOf = ({ category }: Movement) => items.find(({ id }) => id === category?.[0])?.id ?? defaultCategory
  return items
    .map(({ id, name }) => ({ id, name, amount: sum(movements.filter(movement => categoryOf(movement) === id)) }))
    .filter(({ amount }) => amount !== 0)
    .sort((a, b) => Math.abs(b.amount) - Math.abs(a.amount))
}

function figures({ customer, params }: SignedInCall, first: string, last: string): CategoryExpenses {
  const { number } = requireAccount(customer.accounts, params, 'accountNumber')
  // Both ends are included. Plain string comparison works because the days are written year first.
  const movements = (customer.movements[number] ?? []).filter(({ date }) => first <= date && date <= last)
  const spent = movements.filter(({ amount }) => amount < 0)
  const earned = movements.filter(({ amount }) => amount > 0)
  return {
    expenses: { totalExpenses: sum(spent), categories: byCategory(spent, categories.expenses) },
    income: { totalIncome: sum(earned), categories: byCategory(earned, categories.revenue) },
  }
}

const range = (call: SignedInCall) =>
  figures(call, requireText(call.query, 'initialDate', DAY), requireText(call.query, 'finalDate', DAY))

function history(call: SignedInCall): ExpensesHistoryReply {
  // One or two digits, so at most 99 months; 0 gives an empty list.
  const length = Number(requireText(call.params, 'time', /^\d\d?$/))
  // First days of months, the current one first: on 2024-03-15, "2024-03-01" and then
  // "2024-02-01".
  const months = Array.from({ length }, (_, back) => addMonths(`${today(call.state).slice(0, 8)}01`, -back))
  // The last day is the one before the next month begins, so 2024-02-01 runs to 2024-02-29.
  return { monthlyExpenses: months.map(id => ({ id, ...figures(call, id, addDays(addMonths(id, 1), -1)) })) }
}

export const expenseRoutes: Route[] = [
  { method: 'GET', path: 'accounts/:accountNumber/expenses', answer: range },
  { method: 'GET', path: 'accounts/:accountNumber/expenses/last/:time', answer: history },
]

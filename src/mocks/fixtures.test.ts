import { accountsFixtures } from './features/accountsFixtures'
import { authFixtures } from './features/authFixtures'
import { profilesFixtures } from './features/profilesFixtures'
import { fixtures } from './fixtures'

test('every category of movements has a text, and a default among its own subcategories', () => {
  const { expenses, revenue } = fixtures.categories.getUserCategories
  for (const { name, defaultSubcategory, subcategories } of [...expenses.items, ...revenue.items]) {
    const ids = [`movement.categories.${name}`, ...subcategories.map(({ name }) => `movement.subcategories.${name}`)]
    expect(ids.filter(id => !(id in fixtures.locales.messages.EN))).toEqual([])
    expect(subcategories.map(({ id }) => id)).toContain(defaultSubcategory)
  }
})

test('the totals of every month are the sums of its categories', () => {
  const sum = (rows: { amount: number }[]) => rows.reduce((total, { amount }) => total + amount, 0)
  for (const { expenses, income } of fixtures.expenses.getAccountsExpensesByTime.monthlyExpenses) {
    expect(sum(expenses.categories)).toBeCloseTo(expenses.totalExpenses)
    expect(sum(income.categories)).toBeCloseTo(income.totalIncome)
  }
})

test('the samples of a customer fit together', () => {
  const { entities, default: first } = profilesFixtures.getProfiles
  expect(authFixtures.loginPin.normalized.result).toBe(first)
  expect(profilesFixtures.getWelcome.normalized.result.accounts).toEqual(
    accountsFixtures.getAccounts.normalized.current?.result,
  )
  expect(new Set(entities[first]?.permissions).size).toBe(273)
})

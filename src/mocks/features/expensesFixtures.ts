import * as samples from '../replies/expenses'

export const expensesFixtures = {
  getAccountCategoriesExpenses: { raw: samples.getAccountCategoriesExpenses },
  getAccountsExpensesByTime: { raw: samples.getAccountsExpensesByTime },
}

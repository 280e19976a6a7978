import { combineReducers, type Reducer, type StateFromReducersMapObject } from '@reduxjs/toolkit'
import { accountsReducer } from '@/features/accounts/reducer'
import { accountsWebReducer } from '@/features/accounts/webReducer'
import { beneficiariesReducer } from '@/features/beneficiaries/reducer'
import { breadcrumbReducer } from '@/features/breadcrumb/reducer'
import { cardlessWithdrawalsReducer } from '@/features/cardlessWithdrawals/reducer'
import { cardsReducer } from '@/features/cards/reducer'
import { categoriesReducer } from '@/features/categories/reducer'
import { categoriesWebReducer } from '@/features/categories/webReducer'
import { checksReducer } from '@/features/checks/reducer'
import { contactsReducer } from '@/features/contacts/reducer'
import { countriesReducer } from '@/features/countries/reducer'
import { exchangeReducer } from '@/features/exchange/reducer'
import { expensesReducer } from '@/features/expenses/reducer'
import { frequentOperationsReducer } from '@/features/frequentOperations/reducer'
import { informationsReducer } from '@/features/informations/reducer'
import { integratedPositionReducer } from '@/features/integratedPosition/reducer'
import { integratedPositionWebReducer } from '@/features/integratedPosition/webReducer'
import { mapReducer } from '@/features/map/reducer'
import { menuReducer } from '@/features/menu/reducer'
import { menuWebReducer } from '@/features/menuWeb/reducer'
import { movementReducer } from '@/features/movements/reducer'
import { movementsWebReducer } from '@/features/movements/webReducer'
import { openAccountReducer } from '@/features/openAccount/reducer'
import { paymentsReducer } from '@/features/payments/reducer'
import { pendingOperationsReducer } from '@/features/pendingOperations/reducer'
import { requestSavingsReducer } from '@/features/requestSavings/reducer'
import { savingsReducer } from '@/features/savings/reducer'
import { scheduledPaymentsReducer } from '@/features/scheduledPayments/reducer'
import { transfersReducer } from '@/features/transfers/reducer'
import type { RootBranch } from '@/navigation/types'
import { bankReducer } from './bank'
import { errorsReducer } from './errors'
import { localesReducer } from './locales'
import { profilesReducer } from './profiles/reducer'
import { reportsReducer } from './reports'
import { requestsReducer } from './requests'
import { sessionReducer } from './session'
import { systemReducer } from './system'

const slices = {
  locales: localesReducer,
  profiles: profilesReducer,
  session: sessionReducer,
  movements: movementReducer,
  movementsWeb: movementsWebReducer,
  errors: errorsReducer,
  accounts: accountsReducer,
  accountsWeb: accountsWebReducer,
  contacts: contactsReducer,
  countries: countriesReducer,
  informations: informationsReducer,
  system: systemReducer,
  categories: categoriesReducer,
  categoriesWeb: categoriesWebReducer,
  requests: requestsReducer,
  map: mapReducer,
  menu: menuReducer,
  integratedPosition: integratedPositionReducer,
  integratedPositionWeb: integratedPositionWebReducer,
  checks: checksReducer,
  exchange: exchangeReducer,
  scheduledPayments: scheduledPaymentsReducer,
  bank: bankReducer,
  transfers: transfersReducer,
  cardlessWithdrawals: cardlessWithdrawalsReducer,
  pendingOperations: pendingOperationsReducer,
  payments: paymentsReducer,
  reports: reportsReducer,
  expenses: expensesReducer,
  savings: savingsReducer,
  cards: cardsReducer,
  beneficiaries: beneficiariesReducer,
  requestSavings: requestSavingsReducer,
  openAccount: openAccountReducer,
  frequentOperations: frequentOperationsReducer,
  menuWeb: menuWebReducer,
  breadcrumb: breadcrumbReducer,
}

export type RootState = StateFromReducersMapObject<typeof slices> & { nav: RootBranch }

export type SliceReducers = { [Name in keyof typeof slices]: Reducer<RootState[Name]> }

/** The navigation's reducer is handed in, because it follows from the screens, which rest on this row. */
export const createReducers = (given: { nav: Reducer<RootBranch> } & Partial<SliceReducers>) =>
  combineReducers({ ...slices, ...given })

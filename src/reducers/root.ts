import { combineReducers, type Reducer, type StateFromReducersMapObject } from '@reduxjs/toolkit'
import { categoriesReducer } from '@/features/accounts/categories/reducer'
import { categoriesWebReducer } from '@/features/accounts/categories/webReducer'
import { movementReducer } from '@/features/accounts/movements/reducer'
import { movementsWebReducer } from '@/features/accounts/movements/webReducer'
import { accountsReducer } from '@/features/accounts/reducer'
import { accountsWebReducer } from '@/features/accounts/webReducer'
import { cardlessWithdrawalsReducer } from '@/features/cardlessWithdrawals/reducer'
import { cardsReducer } from '@/features/cards/reducer'
import { checksReducer } from '@/features/checks/reducer'
import { expensesReducer } from '@/features/finances/expenses/reducer'
import { integratedPositionReducer } from '@/features/finances/integratedPosition/reducer'
import { integratedPositionWebReducer } from '@/features/finances/integratedPosition/webReducer'
import { breadcrumbReducer } from '@/features/frame/breadcrumb/reducer'
import { menuReducer } from '@/features/frame/menu/reducer'
import { menuWebReducer } from '@/features/frame/menuWeb/reducer'
import { frequentOperationsReducer } from '@/features/frequentOperations/reducer'
import { scheduledPaymentsReducer } from '@/features/payments/agenda/reducer'
import { paymentsReducer } from '@/features/payments/reducer'
import { pendingOperationsReducer } from '@/features/pendingOperations/reducer'
import { contactsReducer } from '@/features/public/contacts/reducer'
import { exchangeReducer } from '@/features/public/exchange/reducer'
import { informationsReducer } from '@/features/public/informations/reducer'
import { mapReducer } from '@/features/public/map/reducer'
import { openAccountReducer } from '@/features/public/openAccount/reducer'
import { requestSavingsReducer } from '@/features/savings/deposits/reducer'
import { savingsReducer } from '@/features/savings/goals/reducer'
import { countriesReducer } from '@/features/settings/countries/reducer'
import { beneficiariesReducer } from '@/features/transfers/beneficiaries/reducer'
import { transfersReducer } from '@/features/transfers/reducer'
import type { RootBranch } from '@/navigation/types'
import { bankReducer } from './bank'
import { bankChangesReducer } from './bankChanges'
import { errorReducer } from './errors'
import { localesReducer } from './locales'
import { profilesReducer } from './profiles/reducer'
import { reportsReducer } from './reports'
import { requestsReducer } from './requests'
import { sessionReducer } from './session'
import { systemSpecsReducer } from './system'

const slices = {
  locales: localesReducer,
  profiles: profilesReducer,
  session: sessionReducer,
  movements: movementReducer,
  movementsWeb: movementsWebReducer,
  errors: errorReducer,
  accounts: accountsReducer,
  accountsWeb: accountsWebReducer,
  contacts: contactsReducer,
  countries: countriesReducer,
  informations: informationsReducer,
  system: systemSpecsReducer,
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

export type RootState = StateFromReducersMapObject<typeof slices> & { nav: RootBranch; bankChanges: number }

export type SliceReducers = { [Name in keyof typeof slices]: Reducer<RootState[Name]> }

/** The navigation's reducer is handed in, because it follows from the screens, which rest on this row. */
export const createReducers = (given: { nav: Reducer<RootBranch> } & Partial<SliceReducers>) =>
  combineReducers({ ...slices, ...given, bankChanges: bankChangesReducer })

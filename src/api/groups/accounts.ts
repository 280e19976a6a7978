import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { PersonalizeAccountBody } from '../records/accounts'
import type { ConfirmationAnswer } from '../records/confirmation'
import type { ReportBody } from '../records/reports'
import type { CreateTermAccountBody, MobilizeTermAccountBody, ReinforceTermAccountBody } from '../records/termDeposits'
import { requestBuilder } from '../requestBuilder'

export const accountsOperations = {
  getAccounts: {
    method: 'GET',
    path: '/v1/accounts',
    query: [
      optional('type'),
      optional('includeClosedAccounts'),
      optional('includeClearedAccounts'),
      optional('accountGroup'),
    ],
  },
  getAccountGroups: { method: 'GET', path: '/v1/accounts/groups' },
  getAccountsReport: {
    method: 'GET',
    path: '/v1/accounts/report',
    query: [
      optional('type'),
      optional('includeClosedAccounts'),
      optional('includeClearedAccounts'),
      optional('reportType'),
    ],
  },
  getTermAccount: { method: 'GET', path: '/v1/accounts/term' },
  createTermAccount: { method: 'POST', path: '/v1/accounts/term', body: json<CreateTermAccountBody>() },
  getTermAccountConditions: {
    method: 'GET',
    path: '/v1/accounts/term/conditions',
    query: [
      required('currentAccount'),
      required('product'),
      required('productComponent'),
      required('amount'),
      required('initialDate'),
      required('days'),
    ],
  },
  confirmTermAccount: { method: 'POST', path: '/v1/accounts/term/confirm', body: json<ConfirmationAnswer>() },
  createTermAccountReport: { method: 'POST', path: '/v1/accounts/term/{reportId}/report', body: json<ReportBody>() },
  getAccountDetails: { method: 'GET', path: '/v1/accounts/{accountNumber}' },
  personalizeAccount: { method: 'PUT', path: '/v1/accounts/{accountNumber}', body: json<PersonalizeAccountBody>() },
  getBalanceHistory: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/balance-history',
    query: [required('startDate', 'date'), required('endDate', 'date')],
  },
  getRecentBalanceHistory: { method: 'GET', path: '/v1/accounts/{accountNumber}/balance-history/last/{amount}' },
  getCreditFinancialPlanReport: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/credit/financial-plan/report',
    query: [optional('reportType')],
  },
  getAccountCategoriesExpenses: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/expenses',
    query: [required('initialDate', 'date'), required('finalDate', 'date')],
  },
  getAccountsExpensesByTime: { method: 'GET', path: '/v1/accounts/{accountNumber}/expenses/last/{time}' },
  reportNibIbanDetails: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/iban/report',
    query: [optional('reportType')],
  },
  reportAccountDetails: { method: 'GET', path: '/v1/accounts/{accountNumber}/report', query: [optional('reportType')] },
  mobilizeTermAccount: {
    method: 'PUT',
    path: '/v1/accounts/{accountNumber}/term/mobilize',
    body: json<MobilizeTermAccountBody>(),
  },
  confirmMobilizeTermAccount: {
    method: 'PUT',
    path: '/v1/accounts/{accountNumber}/term/mobilize/confirm',
    body: json<ConfirmationAnswer>(),
  },
  reinforceTermAccount: {
    method: 'PUT',
    path: '/v1/accounts/{accountNumber}/term/reinforce',
    body: json<ReinforceTermAccountBody>(),
  },
  confirmReinforceTermAccount: {
    method: 'PUT',
    path: '/v1/accounts/{accountNumber}/term/reinforce/confirm',
    body: json<ConfirmationAnswer>(),
  },
} as const satisfies Operations

export const AccountsApiRequestBuilder = requestBuilder(accountsOperations)
export const AccountsApiFp = functionalLayer(accountsOperations)

/*
 * Builds the actions that load and change accounts. The `api` calls only describe a request, which
 * goes out when the action is dispatched. The meta tells the reducers which account or type a
 * reply belongs to, since the reply need not say so. The two term deposit orders go through
 * `transactional` instead of being plain request actions.
 */
import { AccountsApiFp } from '@/api/groups/accounts'
import type { AccountDetailsReply, AccountType, BalanceReport } from '@/api/records/accounts'
import type { ReportDocument, ReportType } from '@/api/records/reports'
import type { MobilizeTermAccountBody, ReinforceTermAccountBody } from '@/api/records/termDeposits'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { type AccountLists, normalizeAccountLists } from './normalizer'
import {
  type AccountDetails,
  GET_ACCOUNT_BALANCE_REPORT,
  GET_ACCOUNT_DETAILS,
  GET_ACCOUNTS,
  GET_CREDIT_FINANCIAL_REPORT,
  MOBILIZE_TERM_ACCOUNT,
  REINFORCE_TERM_ACCOUNT,
  SET_ACCOUNT_NAME,
} from './types'

const api = AccountsApiFp()

/** Without a type, the accounts of every type. */
export const getAccounts = (
  type?: AccountType,
  includeClosedAccounts?: boolean,
  includeClearedAccounts?: boolean,
): RequestAction<AccountLists> => ({
  type: GET_ACCOUNTS.DEFAULT,
  request: api.getAccounts(type, includeClosedAccounts, includeClearedAccounts),
  onSuccess: normalizeAccountLists,
  meta: { accountType: type },
})

/**
 * The type is needed besides the number because the reply files the details under it: for 'term',
 * a reply of { term: { name: 'T' } } becomes { name: 'T' }.
 */
export const getAccountDetails = (
  accountNumber: string,
  accountType: Exclude<AccountType, 'accounting'>,
): RequestAction<AccountDetails> => ({
  type: GET_ACCOUNT_DETAILS.DEFAULT,
  request: api.getAccountDetails(accountNumber),
  // Only the key of the given type is read, so a type that does not fit the account gives
  // undefined.
  onSuccess: (reply: AccountDetailsReply) => reply[accountType],
  meta: { accountNumber, accountType },
})

/**
 * There is no `onSuccess` step, so the report is not reshaped here, and the number in the meta
 * ties it to its account.
 */
export const getRecentBalanceHistory = (accountNumber: string, amount: number): RequestAction<BalanceReport> => ({
  type: GET_ACCOUNT_BALANCE_REPORT.DEFAULT,
  request: api.getRecentBalanceHistory(accountNumber, amount),
  meta: { accountNumber },
})

/**
 * The name goes out in the body and again in the meta, so the state can take it over without
 * finding it in the reply.
 */
export const personalizeAccount = (name: string, accountType: AccountType, accountNumber: string): RequestAction => ({
  type: SET_ACCOUNT_NAME.DEFAULT,
  request: api.personalizeAccount(accountNumber, { name }),
  meta: { accountName: name, accountNumber, accountType },
})

/**
 * Going through `transactional` matters for the balances: when such an order times out, they count
 * as unknown until the accounts are loaded again. The routes in `meta` come from the caller, as
 * nothing here knows the screens.
 */
export const reinforceTermAccount = (accountNumber: string, body: ReinforceTermAccountBody, meta: TransactionRoutes) =>
  transactional({ type: REINFORCE_TERM_ACCOUNT.DEFAULT, request: api.reinforceTermAccount(accountNumber, body), meta })

export const mobilizeTermAccount = (accountNumber: string, body: MobilizeTermAccountBody, meta: TransactionRoutes) =>
  transactional({ type: MOBILIZE_TERM_ACCOUNT.DEFAULT, request: api.mobilizeTermAccount(accountNumber, body), meta })

/**
 * A report type left out is passed on as undefined. The meta names the account but not the report
 * type.
 */
export const getCreditFinancialPlanReport = (
  accountNumber: string,
  reportType?: ReportType,
): RequestAction<ReportDocument> => ({
  type: GET_CREDIT_FINANCIAL_REPORT.DEFAULT,
  request: api.getCreditFinancialPlanReport(accountNumber, reportType),
  meta: { accountNumber },
})

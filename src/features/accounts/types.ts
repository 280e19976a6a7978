import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { AccountDetailsReply, AccountsByType, AccountType, BalanceReport } from '@/api/records/accounts'
import type { Outcome } from '@/api/records/outcome'

export const GET_ACCOUNTS = asyncActionType('GET_ACCOUNTS')
export const GET_ACCOUNT_DETAILS = asyncActionType('GET_ACCOUNT_DETAILS')
export const GET_ACCOUNT_BALANCE_REPORT = asyncActionType('GET_ACCOUNT_BALANCE_REPORT')
export const SET_ACCOUNT_NAME = asyncActionType('SET_ACCOUNT_NAME')
export const REINFORCE_TERM_ACCOUNT = asyncActionType('REINFORCE_TERM_ACCOUNT')
export const MOBILIZE_TERM_ACCOUNT = asyncActionType('MOBILIZE_TERM_ACCOUNT')
export const GET_CREDIT_FINANCIAL_REPORT = asyncActionType('GET_CREDIT_FINANCIAL_REPORT')

export const setSelectedAccount = createAction(
  'SET_SELECTED_ACCOUNT',
  (accountNumber: string, accountType: AccountType) => ({ payload: { accountNumber, accountType } }),
)

export const clearCreditFinancialReport = createAction('CLEAR_CREDIT_FINANCIAL_REPORT', (accountNumber: string) => ({
  payload: undefined,
  meta: { accountNumber },
}))

/** In this order a number is looked for among the types. */
export const accountTypes = ['current', 'credit', 'term', 'escrow', 'accounting'] as const satisfies AccountType[]

export const forEveryType = <Value>(value: Value): Record<AccountType, Value> => ({
  current: value,
  credit: value,
  term: value,
  escrow: value,
  accounting: value,
})

export type AccountDetails<Type extends AccountType = AccountType> = Type extends keyof AccountDetailsReply
  ? AccountDetailsReply[Type]
  : undefined

type WithoutBalance<Listed> = Omit<Listed, 'balance'>

/** An account as its list brought it, and what has been loaded for it since. */
export type Account<Type extends AccountType = AccountType> = {
  [Each in Type]: WithoutBalance<AccountsByType[Each]> & {
    /** Unknown from an order that may have changed it until the accounts are loaded again. */
    balance?: number
    details?: AccountDetails<Each>
    balanceReport?: BalanceReport
    /** The ids of its loaded movements. */
    movements?: string[]
    /** A credit's financial plan. */
    report?: string
  }
}[Type]

/** What an order's steps carry along of the account that pays. */
export type DebitAccount = { number: string; name?: string; currency: string }

export type TermOperationResult = Outcome<{ accountCredited: string; interestCredited: number }>

export type Accounts = {
  /** The account numbers of each type, in the bank's order. */
  result: Record<AccountType, string[]>
  entities: Record<string, Account>
  /** Empty for none. A number stays selected when it leaves its list. */
  selectedAccount: Record<AccountType, string>
  /** Of the last reinforcement or mobilisation. */
  status: TermOperationResult
  /** Before a login: the saved user whose accounts these are. A welcome reply for anybody else is dropped. */
  welcomed?: string
  /** The current accounts are still those of a greeting. */
  areGreeted?: true
}

import { createReducer, original } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { AccountType, BalanceReport } from '@/api/records/accounts'
import type { ReportDocument } from '@/api/records/reports'
import type { Fulfilled, Pending, Rejected } from '@/api/requestAction'
import { isLogin, loginUserId } from '@/reducers/authTypes'
import { mayHaveChangedBank } from '@/reducers/bankChanges'
import { clear } from '@/reducers/clear'
import { removeProfile } from '@/reducers/profiles/actions'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { withLoaded } from '@/utils/normalize'
import { getDefaultAccounts } from './getDefaultAccounts'
import { NEXT_MOVEMENTS, REFRESH_MOVEMENTS } from './movements/types'
import type { AccountLists } from './normalizer'
import {
  type Account,
  type AccountDetails,
  type Accounts,
  accountTypes,
  clearCreditFinancialReport,
  forEveryType,
  GET_ACCOUNT_BALANCE_REPORT,
  GET_ACCOUNT_DETAILS,
  GET_ACCOUNTS,
  GET_CREDIT_FINANCIAL_REPORT,
  MOBILIZE_TERM_ACCOUNT,
  REINFORCE_TERM_ACCOUNT,
  SET_ACCOUNT_NAME,
  setSelectedAccount,
  type TermOperationResult,
} from './types'

type WelcomeMeta = { userId: string; accountType: AccountType }
type WelcomeLists = { result: { accounts?: string[] }; entities: { accounts?: Accounts['entities'] } }
type ListMeta = { accountType?: AccountType } | undefined
type AccountMeta = { accountNumber: string }

export const initialState: Accounts = {
  result: forEveryType([]),
  entities: {},
  selectedAccount: forEveryType(''),
  status: {},
}

const emptyFor = (userId: string): Accounts => ({ ...initialState, welcomed: userId })

/** Of an account that is not held, nothing is kept. */
function change({ entities }: Accounts, meta: AccountMeta | undefined, members: object) {
  const account = meta && entities[meta.accountNumber]
  if (account) Object.assign(account, members)
}

const isTermOutcome = isOutcomeOf<TermOperationResult>(REINFORCE_TERM_ACCOUNT, MOBILIZE_TERM_ACCOUNT)

export const accountsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_ACCOUNTS.FULFILLED, (state, { payload, meta }: Fulfilled<AccountLists, ListMeta>) => {
      for (const type of meta?.accountType ? [meta.accountType] : accountTypes.filter(type => payload[type])) {
        const numbers = payload[type]?.result ?? []
        const accounts = payload[type]?.entities.accounts ?? {}
        state.result[type] = numbers
        Object.assign(
          state.entities,
          withLoaded<Account>(accounts, state.entities, 'details', 'balanceReport', 'movements', 'report'),
        )
        state.selectedAccount[type] ||= getDefaultAccounts(numbers.map(number => state.entities[number])) ?? ''
        if (type === 'current') delete state.areGreeted
      }
    })
    .addCase(GET_ACCOUNTS.REJECTED, (state, { meta: { accountType = 'current' } = {} }: Rejected<ListMeta>) => {
      // Forms are filled in with the accounts that are held, and those of a greeting must not pass for the bank's own list.
      if (!state.areGreeted || accountType !== 'current') return
      state.result.current = []
      state.selectedAccount.current = ''
    })
    .addCase(setSelectedAccount, (state, { payload }) => {
      state.selectedAccount[payload.accountType] = payload.accountNumber
    })
    // What an account's page asks for anew isn't known until it has come, nor when it doesn't.
    .addCase(GET_ACCOUNT_DETAILS.PENDING, (state, { meta }: Pending<AccountMeta>) =>
      change(state, meta, { details: undefined }),
    )
    .addCase(GET_ACCOUNT_BALANCE_REPORT.PENDING, (state, { meta }: Pending<AccountMeta>) =>
      change(state, meta, { balanceReport: undefined }),
    )
    .addCase(GET_ACCOUNT_DETAILS.FULFILLED, (state, { payload, meta }: Fulfilled<AccountDetails, AccountMeta>) =>
      change(state, meta, { details: payload }),
    )
    .addCase(GET_ACCOUNT_BALANCE_REPORT.FULFILLED, (state, { payload, meta }: Fulfilled<BalanceReport, AccountMeta>) =>
      change(state, meta, { balanceReport: payload }),
    )
    .addCase(
      SET_ACCOUNT_NAME.FULFILLED,
      (state, { meta }: Fulfilled<unknown, AccountMeta & { accountName: string }>) => {
        change(state, meta, { name: meta.accountName })
        // Those of a deposit and of a credit repeat the name.
        const details = state.entities[meta.accountNumber]?.details
        if (details && 'name' in details) details.name = meta.accountName
      },
    )
    .addCase(
      GET_CREDIT_FINANCIAL_REPORT.FULFILLED,
      (state, { payload, meta }: Fulfilled<ReportDocument | undefined, AccountMeta>) =>
        change(state, meta, { report: payload?.report }),
    )
    .addCase(REFRESH_MOVEMENTS.FULFILLED, (state, { payload, meta }: Fulfilled<{ result: string[] }, AccountMeta>) =>
      change(state, meta, { movements: payload.result }),
    )
    .addCase(NEXT_MOVEMENTS.FULFILLED, (state, { payload, meta }: Fulfilled<{ result: string[] }, AccountMeta>) => {
      const loaded = original(state)?.entities[meta.accountNumber]?.movements ?? []
      change(state, meta, { movements: Object.freeze([...new Set([...loaded, ...payload.result])]) })
    })
    .addCase(clearCreditFinancialReport, (state, { meta }) => change(state, meta, { report: '' }))
    .addCase(WELCOME_PROFILE.PENDING, (state, { meta }: Pending<WelcomeMeta | undefined>) =>
      !meta || meta.userId === state.welcomed ? state : emptyFor(meta.userId),
    )
    .addCase(WELCOME_PROFILE.FULFILLED, (state, { payload, meta }: Fulfilled<WelcomeLists, WelcomeMeta>) => {
      if (meta.userId !== state.welcomed) return
      state.result[meta.accountType] = payload.result.accounts ?? []
      state.entities = payload.entities.accounts ?? {}
      state.areGreeted = true
    })
    .addCase(WELCOME_PROFILE.REJECTED, (state, { meta }: Rejected<WelcomeMeta | undefined>) =>
      meta && meta.userId === state.welcomed ? emptyFor(meta.userId) : state,
    )
    .addCase(removeProfile, (state, { payload }) => (payload === state.welcomed ? initialState : state))
    .addCase(clear, () => initialState)
    .addMatcher(mayHaveChangedBank, state => {
      // Those of a greeting are nobody's who could have ordered anything.
      if (state.welcomed === undefined) for (const account of Object.values(state.entities)) delete account.balance
    })
    .addMatcher(isTermOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
    .addMatcher(isLogin, (state, login) =>
      loginUserId(login) === state.welcomed ? { ...state, welcomed: undefined } : initialState,
    )
})

import { createAction, createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { AccountGroupsReply, AccountsReply, AccountType, CustomerAccount } from '@/api/records/accounts'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { getDefaultAccounts } from './getDefaultAccounts'
import { type AccountDetails, accountTypes, forEveryType, setSelectedAccount } from './types'

// The accounts as the bank's web front-end keeps them. No screen of this application sends these requests.

export const GET_ACCOUNTS_WEB = asyncActionType('GET_ACCOUNTS_WEB')
export const GET_ACCOUNT_DETAILS_WEB = asyncActionType('GET_ACCOUNT_DETAILS_WEB')
export const GET_ACCOUNT_GROUPS_WEB = asyncActionType('GET_ACCOUNT_GROUPS_WEB')
export const SET_ACCOUNT_NAME_WEB = asyncActionType('SET_ACCOUNT_NAME_WEB')
export const GET_ACCOUNTS_REPORT_WEB = asyncActionType('GET_ACCOUNTS_REPORT_WEB')
export const GET_NIB_IBAN_REPORT_WEB = asyncActionType('GET_NIB_IBAN_REPORT_WEB')
export const setSelectedGroup = createAction<{ group: string }>('SET_SELECTED_GROUP')

type AccountsWeb = {
  selectedAccount: Record<AccountType, string>
  accounts: Record<AccountType, CustomerAccount[]> & Pick<AccountsReply, 'accountImages' | 'defaultImage'>
  details: Record<string, AccountDetails>
  groups: string[]
  selectedGroup: string
}

type ListMeta = { accountType?: AccountType; setDefaultAccount?: boolean; accountGroup?: string } | undefined
type AccountMeta = { accountNumber: string; accountType: AccountType }
type DetailsReply = Partial<Record<AccountType, AccountDetails>>

const noAccounts = {
  selectedAccount: forEveryType(''),
  accounts: { ...forEveryType([]), accountImages: [], defaultImage: '' },
}

export const initialStateRaw: AccountsWeb = { ...noAccounts, details: {}, groups: [], selectedGroup: '' }

export const accountsWebReducer = createReducer(initialStateRaw, builder => {
  builder
    .addCase(GET_ACCOUNTS_WEB.PENDING, state => ({ ...state, details: {} }))
    .addCase(GET_ACCOUNTS_WEB.FULFILLED, (state, { payload, meta }: Fulfilled<AccountsReply, ListMeta>) => {
      if (payload.accountImages?.length) state.accounts.accountImages = payload.accountImages
      if (payload.defaultImage) state.accounts.defaultImage = payload.defaultImage
      for (const type of accountTypes) {
        const accounts = payload[type] ?? []
        if (accounts.length > 0) state.accounts[type] = accounts
        const keepsSelection = type === meta?.accountType && !meta.setDefaultAccount && state.selectedAccount[type]
        if (!keepsSelection) state.selectedAccount[type] = getDefaultAccounts(accounts) ?? ''
      }
      if (!meta?.accountGroup) state.selectedGroup = ''
    })
    .addCase(GET_ACCOUNTS_WEB.REJECTED, state => ({ ...state, ...noAccounts, details: {} }))
    .addCase(setSelectedAccount, (state, { payload }) => {
      state.selectedAccount[payload.accountType] = payload.accountNumber
    })
    .addCase(GET_ACCOUNT_DETAILS_WEB.FULFILLED, (state, { payload, meta }: Fulfilled<DetailsReply, AccountMeta>) => {
      state.details[meta.accountNumber] = payload[meta.accountType]
    })
    .addCase(
      SET_ACCOUNT_NAME_WEB.FULFILLED,
      (state, { meta }: Fulfilled<unknown, AccountMeta & { accountName: string }>) => {
        const account = state.accounts[meta.accountType].find(({ number }) => number === meta.accountNumber)
        if (account) account.name = meta.accountName
      },
    )
    .addCase(GET_ACCOUNT_GROUPS_WEB.PENDING, state => ({ ...state, selectedGroup: '' }))
    .addCase(GET_ACCOUNT_GROUPS_WEB.FULFILLED, (state, { payload }: Fulfilled<AccountGroupsReply>) => ({
      ...state,
      groups: payload.accountGroups,
    }))
    .addCase(GET_ACCOUNT_GROUPS_WEB.REJECTED, state => ({ ...state, groups: [] }))
    .addCase(setSelectedGroup, (state, { payload }) => ({
      ...state,
      ...noAccounts,
      details: {},
      selectedGroup: payload.group,
    }))
    .addCase(clear, state => ({ ...state, ...noAccounts }))
})

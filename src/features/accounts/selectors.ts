import { createSelector } from '@reduxjs/toolkit'
import type { AccountType, CurrentAccount } from '@/api/records/accounts'
import type { RootState } from '@/reducers/root'
import { type Account, accountTypes } from './types'

export const getAccounts = (state: RootState) => state.accounts

export const getAccount = ({ accounts }: RootState, accountId: string) => accounts.entities[accountId]

export const getAccountType = ({ accounts }: RootState, accountId: string) =>
  accountTypes.find(type => accounts.result[type].includes(accountId))

export const getAccountsIds = ({ accounts }: RootState, accountType: AccountType) => accounts.result[accountType]

export const getSelectedAccountId = ({ accounts }: RootState, accountType: AccountType) =>
  accounts.selectedAccount[accountType]

/** The account whose slide is on show: the first while none is selected, or once the selected one has left the list. */
export function getShownAccountId(state: RootState, accountType: AccountType) {
  const numbers = getAccountsIds(state, accountType)
  const selected = getSelectedAccountId(state, accountType)
  return numbers.includes(selected) ? selected : numbers[0]
}

const getRecords = createSelector([getAccountsIds, (state: RootState) => state.accounts.entities], (ids, entities) =>
  ids.flatMap(id => entities[id] ?? []),
)

// A record doesn't name its type: that is the list which holds its number. Here, and only here, it gets it.

/** The listed accounts of a type, in the bank's order. */
export const getAccountsOfType = <Type extends AccountType>(state: RootState, accountType: Type) =>
  getRecords(state, accountType) as Account<Type>[]

/** Also one that has left the list since it was selected. */
export const getSelectedAccount = <Type extends AccountType>(state: RootState, accountType: Type) =>
  getAccount(state, getSelectedAccountId(state, accountType)) as Account<Type> | undefined

/** The numbers of the accounts in the bank's own currency. */
export const getAccountsByCurrency = createSelector(
  [getRecords, (state: RootState) => state.bank.currency],
  (accounts, currency) => accounts.filter(account => account.currency === currency).map(account => account.number),
)

/** The selected account when it is in the bank's own currency, else the first that is. */
export function getSelectedAccountByCurrency<Type extends AccountType>(state: RootState, accountType: Type) {
  const numbers = getAccountsByCurrency(state, accountType)
  const selected = getSelectedAccountId(state, accountType)
  const number = numbers.includes(selected) ? selected : numbers[0]
  return getAccountsOfType(state, accountType).find(account => account.number === number)
}

const isShowable = (account?: Account): account is Account & CurrentAccount =>
  account?.balance !== undefined && Boolean(account.name)

/** What may be shown to this saved user before a login: nothing while the accounts held are another's. */
export const getQuickBalances = createSelector(
  [getAccounts, (_: RootState, userId: string) => userId],
  ({ result, entities, welcomed }, userId) =>
    welcomed === userId ? result.current.map(number => entities[number]).filter(isShowable) : [],
)

import { createSelector } from '@reduxjs/toolkit'
import type { CurrentAccount, CustomerAccount } from '@/api/records/accounts'
import type { RootState } from '@/reducers/root'

const isShowable = (account?: CustomerAccount): account is CurrentAccount =>
  account !== undefined && 'balance' in account && Boolean(account.name)

/** What may be shown to this saved user before a login: nothing while the accounts held are another's. */
export const getQuickBalances = createSelector(
  [(state: RootState) => state.accounts, (_: RootState, userId: string) => userId],
  ({ result, entities, welcomed }, userId) =>
    welcomed === userId ? result.current.map(number => entities[number]).filter(isShowable) : [],
)

import { createSelector } from '@reduxjs/toolkit'
import type { ChecksInformations } from '@/api/records/checks'
import { getAccountsOfType } from '@/features/accounts/selectors'
import type { RootState } from '@/reducers/root'

/** The accounts that cheques can be drawn on. */
export const getCheckAccounts = createSelector(
  [(state: RootState) => getAccountsOfType(state, 'current'), (state: RootState) => getAccountsOfType(state, 'escrow')],
  (current, escrow) => [...current, ...escrow],
)

const nothing: ChecksInformations = { checkTypes: [], branches: [] }

/** What may be ordered for the account. An offer that came without one serves any. */
export const getInformations = ({ checks }: RootState, accountNumber: string): ChecksInformations =>
  [accountNumber, undefined].includes(checks.informationsOf) ? checks : nothing

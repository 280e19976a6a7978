import { createSelector } from '@reduxjs/toolkit'
import type { GoalSaving } from '@/api/records/savings'
import { getAccountsOfType } from '@/features/accounts/selectors'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'

export const getGoals = createSelector(
  [(state: RootState) => state.savings.entities, (state: RootState) => state.savings.result],
  (entities, result) => denormalize({ entities, result }),
)

/** That of the total. Where that couldn't be loaded, the goal's own, and else the bank's. */
export const getSavingsCurrency = ({ savings, bank }: RootState, goal?: GoalSaving) =>
  savings.currency || goal?.currency || bank.currency || ''

/**
 * The current accounts in a currency, the bank's own unless given, or all where neither is known. The customer's default
 * one comes first.
 */
export const getCurrentAccountsIn = createSelector(
  [
    (state: RootState) => getAccountsOfType(state, 'current'),
    (state: RootState, currency?: string) => currency ?? state.bank.currency,
  ],
  (accounts, currency) =>
    accounts
      .filter(account => !currency || account.currency === currency)
      .sort((one, other) => Number(other.isDefault ?? false) - Number(one.isDefault ?? false)),
)

/** The goals that can be the other side of a move: any other one takes money, but only one that holds some gives it. */
export const otherSides = (goals: GoalSaving[], id: number, operation: 'reinforce' | 'mobilize') =>
  goals.filter(other => other.id !== id && (operation === 'mobilize' || other.currentAmount > 0))

/** The kind that a goal's plan gives it. */
export const kindOf = (goal: GoalSaving) => (goal.recurringFrequency ? 'automatic' : 'manual')

/*
 * Defines the action types of the savings requests, the action that drops a loaded conditions
 * document, and the shape of the state behind them. The goals are kept normalized together with
 * their paging fields, and the state adds what belongs to savings as a whole.
 */
import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { Page } from '@/api/records/paging'
import type { GoalSaving, GoalSavingDetails, SavingsInformation } from '@/api/records/savings'
import type { Normalized } from '@/utils/normalize'

export const GET_SAVINGS = asyncActionType('GET_SAVINGS')
export const GET_SAVINGS_INFORMATION = asyncActionType('GET_SAVINGS_INFORMATION')
export const GET_SAVINGS_CONDITIONS = asyncActionType('GET_SAVINGS_CONDITIONS')
export const GET_SAVINGS_TOTAL = asyncActionType('GET_SAVINGS_TOTAL')
export const GET_SAVINGS_DETAILS = asyncActionType('GET_SAVINGS_DETAILS')
export const CREATE_SAVINGS = asyncActionType('CREATE_SAVINGS')
export const EDIT_SAVINGS = asyncActionType('EDIT_SAVINGS')
export const MOBILIZE_SAVINGS = asyncActionType('MOBILIZE_SAVINGS')
export const REINFORCE_SAVINGS = asyncActionType('REINFORCE_SAVINGS')
export const TRANSFER_SAVINGS = asyncActionType('TRANSFER_SAVINGS')
export const UPDATE_SAVINGS_STATUS = asyncActionType('UPDATE_SAVINGS_STATUS')
export const TERMINATE_SAVINGS_SAVING = asyncActionType('TERMINATE_SAVINGS_SAVING')
export const TERMINATE_SAVINGS_ACCOUNT = asyncActionType('TERMINATE_SAVINGS_ACCOUNT')

/**
 * Carries no payload. The terms step dispatches it after the document has been opened.
 */
export const clearSavingsConditions = createAction('CLEAR_SAVINGS_CONDITIONS')

/**
 * A listed goal may lack its details, so readers have to cope with undefined.
 */
export type ListedGoals = Normalized<GoalSaving & { details?: GoalSavingDetails }> & Page

export type SavingsState = ListedGoals & {
  /** The outcome of the last order. */
  status: unknown
  /**
   * Any field may be missing, even once the object exists.
   */
  informations: Partial<SavingsInformation>
  /** The product's information document, in Base64, until it has been opened. */
  conditions: string
  /** Saved over all goals, once that is known. */
  amount?: number
  /**
   * An empty string counts as unknown: getSavingsCurrency then tries the goal's currency and after
   * it the bank's.
   */
  currency: string
}

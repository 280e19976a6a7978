import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { ConditionsDocument } from '@/api/records/reports'
import type { GoalSavingDetails, SavingsInformation, SavingsTotal } from '@/api/records/savings'
import type { Fulfilled } from '@/api/requestAction'
import { mayHaveChangedBank } from '@/reducers/bankChanges'
import { clear } from '@/reducers/clear'
import { withLoaded } from '@/utils/normalize'
import {
  CREATE_SAVINGS,
  clearSavingsConditions,
  EDIT_SAVINGS,
  GET_SAVINGS,
  GET_SAVINGS_CONDITIONS,
  GET_SAVINGS_DETAILS,
  GET_SAVINGS_INFORMATION,
  GET_SAVINGS_TOTAL,
  type ListedGoals,
  MOBILIZE_SAVINGS,
  REINFORCE_SAVINGS,
  type SavingsState,
  TERMINATE_SAVINGS_ACCOUNT,
  TERMINATE_SAVINGS_SAVING,
  TRANSFER_SAVINGS,
  UPDATE_SAVINGS_STATUS,
} from './types'

const initialState: SavingsState = {
  entities: {},
  result: [],
  status: {},
  informations: {},
  conditions: '',
  currency: '',
}

const isOutcome = isOutcomeOf(
  CREATE_SAVINGS,
  EDIT_SAVINGS,
  MOBILIZE_SAVINGS,
  REINFORCE_SAVINGS,
  TRANSFER_SAVINGS,
  UPDATE_SAVINGS_STATUS,
  TERMINATE_SAVINGS_SAVING,
  TERMINATE_SAVINGS_ACCOUNT,
)

export const savingsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_SAVINGS.FULFILLED, (state, { payload: { entities, result, offset } }: Fulfilled<ListedGoals>) => ({
      ...state,
      entities: withLoaded(entities, state.entities, 'details'),
      result,
      offset,
    }))
    .addCase(GET_SAVINGS_INFORMATION.FULFILLED, (state, { payload }: Fulfilled<SavingsInformation>) => {
      state.informations = payload
    })
    .addCase(GET_SAVINGS_CONDITIONS.FULFILLED, (state, { payload }: Fulfilled<Partial<ConditionsDocument>>) => {
      state.conditions = payload.file ?? ''
    })
    .addCase(clearSavingsConditions, state => {
      state.conditions = ''
    })
    .addCase(GET_SAVINGS_TOTAL.FULFILLED, (state, { payload }: Fulfilled<Partial<SavingsTotal>>) => {
      state.amount = payload.amount
      state.currency = payload.currency ?? ''
    })
    // The goals are shown without it, and an old one would not be their sum.
    .addCase(GET_SAVINGS_TOTAL.REJECTED, state => {
      state.amount = undefined
    })
    .addCase(GET_SAVINGS_DETAILS.FULFILLED, (state, action: Fulfilled<GoalSavingDetails, { savingsId: number }>) => {
      const goal = state.entities[action.meta.savingsId]
      if (goal) goal.details = action.payload
    })
    .addCase(clear, () => initialState)
    .addMatcher(mayHaveChangedBank, state => ({ ...state, entities: {}, result: [] }))
    .addMatcher(isOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
})

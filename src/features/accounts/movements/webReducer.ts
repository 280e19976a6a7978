import { createAction, createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { AccountMovement, MovementDetails, MovementPage } from '@/api/records/movements'
import type { Fulfilled } from '@/api/requestAction'
import { SET_MOVEMENT_CATEGORY_WEB } from '@/features/accounts/categories/webReducer'
import { GET_ACCOUNTS_WEB } from '@/features/accounts/webReducer'
import { clear } from '@/reducers/clear'
import type { MovementConditions } from './types'

// The movements as the bank's web front-end keeps them. No screen of this application sends these requests.

export const GET_MOVEMENTS = asyncActionType('GET_MOVEMENTS')
export const GET_NEXT_MOVEMENTS = asyncActionType('GET_NEXT_MOVEMENTS')
export const GET_MOVEMENTS_DETAILS = asyncActionType('GET_MOVEMENTS_DETAILS')
export const GET_MOVEMENTS_REPORT = asyncActionType('GET_MOVEMENTS_REPORT')
export const GET_FILTERED_MOVEMENTS_REPORT = asyncActionType('GET_FILTERED_MOVEMENTS_REPORT')
export const GET_MOVEMENTS_TYPES = 'GET_MOVEMENTS_TYPES'
export const GET_TRANSACTIONS_TYPES = 'GET_TRANSACTIONS_TYPES'
export const setFilter = createAction<MovementConditions>('SET_FILTER')
export const clearFilter = createAction('CLEAR_FILTER')

type Options = Record<'movementsTypes' | 'transactionsTypes', { value: string; label: string }[]>
type MovementsWeb = MovementPage & Options & { details: Record<string, MovementDetails>; filter: MovementConditions }
type WithOptions = { type: string; messages: Options }
type Assignment = Pick<AccountMovement, 'category' | 'subcategory'> & { movementId: string }

const noMovements = { movements: [], offset: '', details: {} }
const initialState: MovementsWeb = { ...noMovements, movementsTypes: [], transactionsTypes: [], filter: {} }

export const movementsWebReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_MOVEMENTS.FULFILLED, (state, { payload }: Fulfilled<MovementPage>) => {
      state.movements = [...payload.movements]
      state.offset = payload.offset
    })
    .addCase(GET_NEXT_MOVEMENTS.FULFILLED, (state, { payload }: Fulfilled<MovementPage>) => {
      state.movements.push(...payload.movements)
      state.offset = payload.offset
    })
    .addCase(GET_MOVEMENTS.REJECTED, () => initialState)
    .addCase(GET_ACCOUNTS_WEB.PENDING, state => ({ ...state, ...noMovements }))
    .addCase(GET_MOVEMENTS_DETAILS.FULFILLED, (state, { payload }: Fulfilled<MovementDetails>) => {
      state.details[payload.id] = payload
    })
    .addCase<string, WithOptions>(GET_MOVEMENTS_TYPES, (state, { messages }) => {
      state.movementsTypes = messages.movementsTypes
    })
    .addCase<string, WithOptions>(GET_TRANSACTIONS_TYPES, (state, { messages }) => {
      state.transactionsTypes = messages.transactionsTypes
    })
    .addCase(setFilter, (state, { payload }) => ({ ...state, filter: payload }))
    .addCase(clearFilter, state => ({ ...state, filter: {} }))
    .addCase(SET_MOVEMENT_CATEGORY_WEB.FULFILLED, (state, { meta }: Fulfilled<unknown, Assignment>) => {
      const movement = state.movements.find(({ id }) => id === meta.movementId)
      if (movement) Object.assign(movement, { category: meta.category, subcategory: meta.subcategory })
    })
    .addCase(clear, () => initialState)
})

import { createReducer } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { type Assignment, SET_MOVEMENT_CATEGORY } from '@/features/accounts/categories/types'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { type LoadedDetails, MOVEMENT_DETAILS, type Movement, NEXT_MOVEMENTS, REFRESH_MOVEMENTS } from './types'

const initialState = emptyPagedList<Movement>()

/** The movements of the account and filter that were last asked for. */
export const movementReducer = createReducer(initialState, builder => {
  builder
    .addCase(MOVEMENT_DETAILS.FULFILLED, ({ entities }, { payload }: Fulfilled<LoadedDetails>) => {
      const movement = entities[payload.movementId]
      if (movement) movement.details = payload.details
    })
    .addCase(SET_MOVEMENT_CATEGORY.FULFILLED, ({ entities }, { meta }: Fulfilled<unknown, Assignment>) => {
      const movement = entities[meta.movementId]
      if (!movement) return
      movement.category = meta.categoryId
      movement.subcategory = meta.subcategoryId
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<Movement>(REFRESH_MOVEMENTS, NEXT_MOVEMENTS), (state, action) =>
      storePage(state, action, 'details'),
    )
})

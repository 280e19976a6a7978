import { createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { CategoriesReply } from '@/api/records/movements'
import type { Fulfilled } from '@/api/requestAction'

// The categories as the bank's web front-end keeps them. No screen of this application sends these requests.

export const GET_CATEGORIES_WEB = asyncActionType('GET_CATEGORIES_WEB')
export const SET_MOVEMENT_CATEGORY_WEB = asyncActionType('SET_MOVEMENT_CATEGORY_WEB')

const initialState: CategoriesReply['categories'] = {
  expenses: { defaultCategory: -1, items: [] },
  revenue: { defaultCategory: -1, items: [] },
}

export const categoriesWebReducer = createReducer(initialState, builder => {
  builder.addCase(GET_CATEGORIES_WEB.FULFILLED, (_, { payload }: Fulfilled<CategoriesReply>) => payload.categories)
})

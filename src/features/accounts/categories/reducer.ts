import { createReducer } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { type Categories, GET_CATEGORIES } from './types'

const initialState: Categories = { expenses: { items: [] }, revenue: { items: [] }, categories: {}, subcategories: {} }

/** The catalogue is the bank's and not a customer's, so it outlives a logout. */
export const categoriesReducer = createReducer(initialState, builder => {
  builder.addCase(GET_CATEGORIES.FULFILLED, (_, { payload }: Fulfilled<Categories>) => payload)
})

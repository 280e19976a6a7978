import { clear, placeholderSlice } from '@/reducers/clear'

export const movementsReducer = placeholderSlice(clear)
export const movementsWebReducer = placeholderSlice(clear)
export const categoriesReducer = placeholderSlice()
export const categoriesWebReducer = placeholderSlice()

import { clear, placeholderSlice } from '@/reducers/clear'

export const accountsReducer = placeholderSlice(clear)
export const accountsWebReducer = placeholderSlice(clear)

import { placeholderSlice } from '@/reducers/clear'

export const openAccountReducer = placeholderSlice()

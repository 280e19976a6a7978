import { placeholderSlice } from '@/reducers/clear'

export const informationsReducer = placeholderSlice()

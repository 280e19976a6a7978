import { clear, placeholderSlice } from '@/reducers/clear'

export const checksReducer = placeholderSlice(clear)

import { clear, placeholderSlice } from '@/reducers/clear'

export const cardsReducer = placeholderSlice(clear)

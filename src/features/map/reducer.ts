import { placeholderSlice } from '@/reducers/clear'

export const mapReducer = placeholderSlice()

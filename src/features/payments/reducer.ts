import { clear, placeholderSlice } from '@/reducers/clear'

export const paymentsReducer = placeholderSlice(clear)

import { clear, placeholderSlice } from '@/reducers/clear'

export const beneficiariesReducer = placeholderSlice(clear)

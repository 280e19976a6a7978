import { clear, placeholderSlice } from '@/reducers/clear'

export const frequentOperationsReducer = placeholderSlice(clear)

/*
 * Passes the shared clear to placeholderSlice to make the savings reducer.
 */
import { clear, placeholderSlice } from '@/reducers/clear'

export const savingsReducer = placeholderSlice(clear)

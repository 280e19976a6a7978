/*
 * Passes the shared clear to placeholderSlice to make the scheduled payments reducer.
 */
import { clear, placeholderSlice } from '@/reducers/clear'

export const scheduledPaymentsReducer = placeholderSlice(clear)

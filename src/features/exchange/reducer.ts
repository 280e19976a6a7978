/*
 * Makes the exchange slice from the shared placeholder, without arguments.
 */
import { placeholderSlice } from '@/reducers/clear'

export const exchangeReducer = placeholderSlice()

/*
 * Makes the countries slice from the shared placeholder, without arguments.
 */
import { placeholderSlice } from '@/reducers/clear'

export const countriesReducer = placeholderSlice()

/*
 * Makes the contacts slice from the shared placeholder, without arguments.
 */
import { placeholderSlice } from '@/reducers/clear'

export const contactsReducer = placeholderSlice()

/*
 * Makes the expenses slice from the shared placeholder, handing it clearCustomerData.
 */
import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const expensesReducer = placeholderSlice(clearCustomerData)

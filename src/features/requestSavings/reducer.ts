import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const requestSavingsReducer = placeholderSlice(clearCustomerData)

import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const menuReducer = placeholderSlice(clearCustomerData)

import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const menuWebReducer = placeholderSlice(clearCustomerData)

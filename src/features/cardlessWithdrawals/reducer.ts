import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const cardlessWithdrawalsReducer = placeholderSlice(clearCustomerData)

import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const transfersReducer = placeholderSlice(clearCustomerData)

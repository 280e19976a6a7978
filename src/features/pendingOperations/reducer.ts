import { clearCustomerData, placeholderSlice } from '@/reducers/clear'

export const pendingOperationsReducer = placeholderSlice(clearCustomerData)

import { placeholderSlice } from '@/reducers/clear'

export const breadcrumbReducer = placeholderSlice()

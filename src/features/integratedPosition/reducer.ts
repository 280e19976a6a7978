import { clear, placeholderSlice } from '@/reducers/clear'

export const integratedPositionReducer = placeholderSlice(clear)
export const integratedPositionWebReducer = placeholderSlice(clear)

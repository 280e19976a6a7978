/*
 * Keeps the last position that came: a new one replaces it whole, `clear` empties it, and a failed
 * request leaves it as it is.
 */
import { createReducer } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { GET_INTEGRATED_POSITION, type Position } from './types'

const initialState: Position = { result: [], entities: { reports: {}, items: {} } }

export const integratedPositionReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_INTEGRATED_POSITION.FULFILLED, (_, { payload }: Fulfilled<Position>) => payload)
    .addCase(clear, () => initialState)
})

import { createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { IntegratedPositionReply } from '@/api/records/patrimony'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'

// The position as the bank's web front-end keeps it. No screen of this application sends this request.

export const GET_INTEGRATED_POSITION_WEB = asyncActionType('GET_INTEGRATED_POSITION_WEB')

export const initialState: { integratedPosition: Partial<IntegratedPositionReply> } = { integratedPosition: {} }

export const integratedPositionWebReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_INTEGRATED_POSITION_WEB.FULFILLED, (_, { payload }: Fulfilled<IntegratedPositionReply>) => ({
      integratedPosition: payload,
    }))
    .addCase(GET_INTEGRATED_POSITION_WEB.REJECTED, () => initialState)
    .addCase(clear, () => initialState)
})

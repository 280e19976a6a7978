import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { CheckLot, ChecksInformations, ChecksResult } from '@/api/records/checks'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { CANCEL_CHECKS, type ChecksState, GET_CHECKS, GET_CHECKS_INFORMATIONS, REQUEST_CHECKS } from './types'

type InformationsLoaded = Fulfilled<ChecksInformations, { accountNumber: string }>

const initialState: ChecksState = { ...emptyPagedList(), informations: {}, status: {} }

export const checksReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_CHECKS_INFORMATIONS.FULFILLED, (state, { payload, meta }: InformationsLoaded) => {
      state.informations[meta.accountNumber] = payload
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<CheckLot>(GET_CHECKS), storePage)
    .addMatcher(isOutcomeOf<ChecksResult>(REQUEST_CHECKS, CANCEL_CHECKS), (state, { payload = {} }) => {
      state.status = payload
    })
})

import { createReducer } from '@reduxjs/toolkit'
import type { CheckLot, ChecksInformations } from '@/api/records/checks'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { type ChecksState, GET_CHECKS, GET_CHECKS_INFORMATIONS } from './types'

type InformationsLoaded = Fulfilled<ChecksInformations, { accountNumber: string }>

const initialState: ChecksState = { ...emptyPagedList(), informations: {} }

export const checksReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_CHECKS_INFORMATIONS.FULFILLED, (state, { payload, meta }: InformationsLoaded) => {
      state.informations[meta.accountNumber] = payload
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<CheckLot>(GET_CHECKS), storePage)
})

import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { CheckLot, ChecksInformations, ChecksResult } from '@/api/records/checks'
import type { Fulfilled, Pending } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { CANCEL_CHECKS, type ChecksState, GET_CHECKS, GET_CHECKS_INFORMATIONS, REQUEST_CHECKS } from './types'

type Asked = { accountNumber: string } | undefined

const nothing: ChecksInformations = { checkTypes: [], branches: [] }
const initialState: ChecksState = { ...emptyPagedList(), ...nothing, status: {} }

export const checksReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_CHECKS_INFORMATIONS.PENDING, (state, { meta }: Pending<Asked>) => {
      if (meta?.accountNumber !== state.informationsOf) Object.assign(state, nothing)
      state.informationsOf = meta?.accountNumber
    })
    .addCase(GET_CHECKS_INFORMATIONS.FULFILLED, (state, { payload, meta }: Fulfilled<ChecksInformations, Asked>) => {
      state.informationsOf ??= meta?.accountNumber
      // A late reply for the account shown before must not offer its cheques under the new one.
      if (!meta || meta.accountNumber === state.informationsOf) Object.assign(state, payload)
    })
    .addCase(clear, () => initialState)
    .addMatcher(isPageOf<CheckLot>(GET_CHECKS), storePage)
    .addMatcher(isOutcomeOf<ChecksResult>(REQUEST_CHECKS, CANCEL_CHECKS), (state, { payload = {} }) => {
      state.status = payload
    })
})

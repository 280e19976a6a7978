/*
 * Keeps the beneficiaries by id together with their order. A list reply replaces both, a details
 * reply fills in one entry, and clear restores the empty state.
 */
import { createReducer } from '@reduxjs/toolkit'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from '@/reducers/clear'
import { withLoaded } from '@/utils/normalize'
import { type Beneficiaries, GET_BENEFICIARIES, GET_BENEFICIARIES_DETAILS } from './types'

/**
 * The order needs its own array, since an object lists numeric ids in rising order.
 */
export const initialState: Beneficiaries = { entities: {}, result: [] }

export const beneficiariesReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_BENEFICIARIES.FULFILLED, ({ entities }, { payload }: Fulfilled<Beneficiaries>) => ({
      ...payload,
      entities: withLoaded(payload.entities, entities, 'details'),
    }))
    .addCase(
      GET_BENEFICIARIES_DETAILS.FULFILLED,
      (state, { payload, meta }: Fulfilled<SavedBeneficiary, { beneficiaryId: string }>) => {
        // The entry may be gone when the details arrive; they are then dropped.
        const beneficiary = state.entities[meta.beneficiaryId]
        if (beneficiary) beneficiary.details = payload
      },
    )
    .addCase(clear, () => initialState)
})

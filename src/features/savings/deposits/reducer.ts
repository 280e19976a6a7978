import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type { ConditionsDocument } from '@/api/records/reports'
import type { Fulfilled } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import {
  type Catalogue,
  clearSavingsProductsFIN,
  GET_SAVINGS_PRODUCTS,
  GET_SAVINGS_PRODUCTS_FIN,
  REQUEST_SAVINGS_PRODUCTS,
  type RequestSavingsState,
} from './types'

const initialState: RequestSavingsState = {
  entities: { product: {} },
  result: [],
  FIN: { file: '' },
  status: {},
}

export const requestSavingsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_SAVINGS_PRODUCTS.FULFILLED, (state, { payload }: Fulfilled<Catalogue>) => ({ ...state, ...payload }))
    .addCase(GET_SAVINGS_PRODUCTS_FIN.FULFILLED, (state, { payload }: Fulfilled<Partial<ConditionsDocument>>) => {
      state.FIN = { file: '', ...payload }
    })
    .addCase(clearSavingsProductsFIN, state => {
      state.FIN.file = ''
    })
    .addCase(clearCustomerData, () => initialState)
    .addMatcher(isOutcomeOf(REQUEST_SAVINGS_PRODUCTS), (state, { payload = {} }) => {
      state.status = payload
    })
})

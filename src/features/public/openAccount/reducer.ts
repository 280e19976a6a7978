import { createReducer } from '@reduxjs/toolkit'
import type {
  OpenAccountConditions,
  OpenAccountConfirmation,
  PersonalDataTerms,
  RecoveredConfirmation,
} from '@/api/records/openAccount'
import type { Fulfilled, Rejected } from '@/api/requestAction'
import {
  CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR,
  CLEAR_OPEN_ACCOUNT_GPRD,
  GET_OPEN_ACCOUNT_CONDITIONS,
  GET_OPEN_ACCOUNT_GPRD,
  type OpenAccountState,
  RECOVER_OPEN_ACCOUNT_CONFIRMATION,
  REQUEST_OPEN_ACCOUNT_CONFIRMATION,
  SUBMIT_OPEN_ACCOUNT,
  SUBMIT_OPEN_ACCOUNT_CONFIRMATION,
} from './types'

const listsOf = (reply?: Partial<OpenAccountConditions>): OpenAccountConditions => ({
  conditions: reply?.conditions ?? [],
  requiredFiles: reply?.requiredFiles ?? [],
  optionalFiles: reply?.optionalFiles ?? [],
})

const initialState: OpenAccountState = {
  ...listsOf(),
  confirmation: {},
  error: {},
  gprd: { fileName: '', content: '' },
  status: {},
}

function keepError(state: OpenAccountState, { payload }: Rejected) {
  state.error = payload.error
}

function keepStatus(state: OpenAccountState, { payload }: Fulfilled<OpenAccountState['status'] | undefined>) {
  state.status = payload ?? {}
}

export const openAccountReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_OPEN_ACCOUNT_CONDITIONS.FULFILLED, (state, { payload }: Fulfilled<OpenAccountConditions>) => {
      Object.assign(state, listsOf(payload))
    })
    .addCase(GET_OPEN_ACCOUNT_CONDITIONS.REJECTED, state => ({ ...state, ...listsOf() }))
    .addCase(REQUEST_OPEN_ACCOUNT_CONFIRMATION.FULFILLED, (state, { payload }: Fulfilled<OpenAccountConfirmation>) => {
      state.confirmation = { ...payload }
    })
    .addCase(RECOVER_OPEN_ACCOUNT_CONFIRMATION.FULFILLED, (state, { payload }: Fulfilled<RecoveredConfirmation>) => {
      const present = Object.entries({ ...payload }).filter(([, value]) => value !== null)
      Object.assign(state.confirmation, Object.fromEntries(present))
    })
    .addCase(SUBMIT_OPEN_ACCOUNT_CONFIRMATION.FULFILLED, state => {
      state.confirmation = {}
    })
    .addCase(SUBMIT_OPEN_ACCOUNT_CONFIRMATION.REJECTED, keepError)
    .addCase(RECOVER_OPEN_ACCOUNT_CONFIRMATION.REJECTED, keepError)
    .addCase(CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR, state => {
      state.error = {}
    })
    .addCase(SUBMIT_OPEN_ACCOUNT.FULFILLED, keepStatus)
    .addCase(SUBMIT_OPEN_ACCOUNT.REJECTED, keepStatus)
    .addCase(GET_OPEN_ACCOUNT_GPRD.FULFILLED, (state, { payload }: Fulfilled<PersonalDataTerms>) => {
      state.gprd = { ...payload }
    })
    .addCase(CLEAR_OPEN_ACCOUNT_GPRD, state => {
      state.gprd = initialState.gprd
    })
})

import { createReducer } from '@reduxjs/toolkit'
import type {
  OpenAccountConditions,
  OpenAccountConfirmation,
  OpenAccountDocumentType,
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

const named = (types: OpenAccountDocumentType[] = []) =>
  types.map(type => ({ ...type, description: type.description || String(type.id) }))

const listsOf = ({
  conditions = [],
  requiredFiles,
  optionalFiles,
}: Partial<OpenAccountConditions>): OpenAccountConditions => ({
  conditions,
  requiredFiles: named(requiredFiles),
  optionalFiles: named(optionalFiles),
})

const initialState: OpenAccountState = {
  conditions: [],
  requiredFiles: [],
  optionalFiles: [],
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
    // The flow opens only with the bank's present ones.
    .addCase(GET_OPEN_ACCOUNT_CONDITIONS.REJECTED, state => void Object.assign(state, listsOf({})))
    .addCase(REQUEST_OPEN_ACCOUNT_CONFIRMATION.FULFILLED, (state, { payload }: Fulfilled<OpenAccountConfirmation>) => {
      state.confirmation = { ...payload }
    })
    .addCase(RECOVER_OPEN_ACCOUNT_CONFIRMATION.FULFILLED, (state, { payload }: Fulfilled<RecoveredConfirmation>) => {
      Object.assign(state.confirmation, payload)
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

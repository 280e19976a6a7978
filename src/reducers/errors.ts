import { createAction, createReducer, isAnyOf, type UnknownAction } from '@reduxjs/toolkit'
import { type ApiError, CONFIRMATION_ERROR_CODE } from '@/api/apiError'
import type { Rejected } from '@/api/requestAction'
import type { Destination } from '@/navigation/routes'
import { isCredentialUpdate, SETUP_PIN, UPDATE_CONFIRMATION_KEY, UPDATE_PASSWORD } from './authSetupTypes'
import { isLogin, LOGINS } from './authTypes'
import { GET_BANK_CONFIG } from './bank'
import { type ParkedConfirmation, SUBMIT_CONFIRMATION } from './confirmationsTypes'
import type { RootState } from './root'

export const raiseGlobalError = createAction<ApiError>('GLOBAL_ERROR')
export const readGlobalError = createAction('READ_GLOBAL_ERROR', (code: ApiError['code']) => ({ payload: { code } }))
export const sessionTimedOut = createAction<ApiError>('SESSION_TIMEOUT')
export const updateOfflineStatus = createAction<{ showAlert: boolean }>('UPDATE_OFFLINE_STATUS')
export const resetAuthError = createAction('RESET_AUTHENTICATION_ERROR')
export const resetErrors = createAction('RESET_ERRORS')

/** Parks a confirmation with its selector closed. */
export const setConfirmationPending = createAction<ParkedConfirmation>('SET_PENDING_CONFIRMATION')
/** Opens the selector of the parked confirmation. */
export const readPendingConfirmationErrors = createAction<{ nextRoute?: Destination }>('READ_CONFIRMATION')
export const resetConfirmations = createAction('RESET_CONFIRMATIONS')
export const resetConfirmationsErrors = createAction('RESET_CONFIRMATIONS_ERRORS')

/** An empty record means that there is none. */
type Errors = {
  global: ApiError
  confirmation: ParkedConfirmation | { error?: ApiError }
  /** Of the last login, PIN setup, change of an expired credential or bank configuration. */
  authentication: ApiError
  sessionTimeout: boolean
}

const initialState: Errors = { global: {}, confirmation: {}, authentication: {}, sessionTimeout: false }

const authenticationFailures = new Set(
  [...LOGINS, UPDATE_PASSWORD, UPDATE_CONFIRMATION_KEY, SETUP_PIN, GET_BANK_CONFIG].map(family => family.REJECTED),
)
const isAuthenticationFailure = (action: UnknownAction): action is Rejected => authenticationFailures.has(action.type)

export const errorReducer = createReducer(initialState, builder => {
  builder
    .addCase(raiseGlobalError, (state, { payload }) => ({ ...state, global: payload }))
    .addCase(readGlobalError, state => ({ ...state, global: {} }))
    .addCase(sessionTimedOut, state => ({ ...state, sessionTimeout: true }))
    .addCase(resetAuthError, state => ({ ...state, authentication: {} }))
    // The login screen must not tell of an earlier try that failed.
    .addCase(GET_BANK_CONFIG.FULFILLED, state => ({ ...state, authentication: {} }))
    .addCase(resetErrors, () => initialState)
    .addCase(setConfirmationPending, (state, { payload }) => {
      const { mayHaveArrived } = payload
      state.confirmation = { ...state.confirmation, ...payload, mayHaveArrived, pending: true, error: undefined }
    })
    .addCase(readPendingConfirmationErrors, ({ confirmation }, { payload }) => {
      if (!('confirm' in confirmation)) return
      confirmation.confirm.nextRoute = payload.nextRoute
      confirmation.pending = false
    })
    .addCase(SUBMIT_CONFIRMATION.REJECTED, ({ confirmation }, { payload }: Rejected) => {
      confirmation.error = payload.error
      const { mayHaveArrived, unknownOutcome } = payload.error
      if ('confirm' in confirmation && (mayHaveArrived || unknownOutcome)) confirmation.mayHaveArrived = true
    })
    .addCase(resetConfirmationsErrors, ({ confirmation }) => {
      confirmation.error = undefined
    })
    .addCase(SUBMIT_CONFIRMATION.FULFILLED, state => ({ ...state, confirmation: {} }))
    .addCase(resetConfirmations, state => ({ ...state, confirmation: {} }))
    .addMatcher(isAnyOf(isLogin, isCredentialUpdate), state => ({ ...state, authentication: {} }))
    .addMatcher(isAuthenticationFailure, (state, { payload: { error } }) => {
      // The bank's wish for a confirmation is a question, not an error.
      if (error.code !== CONFIRMATION_ERROR_CODE) state.authentication = error
    })
})

export const getParkedConfirmation = ({ errors: { confirmation } }: RootState) =>
  'confirm' in confirmation ? confirmation : undefined

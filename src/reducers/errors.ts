import { combineReducers, createAction, createReducer, isAnyOf, type UnknownAction } from '@reduxjs/toolkit'
import { type ApiError, CONFIRMATION_ERROR_CODE, type Failure } from '@/api/apiError'
import { isCredentialUpdate, SETUP_PIN, UPDATE_CONFIRMATION_KEY, UPDATE_PASSWORD } from './authSetupTypes'
import { isLogin, LOGINS } from './authTypes'
import { GET_BANK_CONFIG } from './bank'
import { confirmationReducer } from './confirmations'

export const raiseGlobalError = createAction<ApiError>('GLOBAL_ERROR')
export const readGlobalError = createAction('READ_GLOBAL_ERROR', (code: ApiError['code']) => ({ payload: { code } }))
export const sessionTimedOut = createAction<ApiError>('SESSION_TIMEOUT')
/** An order's outcome has been drawn where nobody could see it, or they have come back to it. */
export const setOutcomeUnseen = createAction<boolean>('SET_OUTCOME_UNSEEN')
export const updateOfflineStatus = createAction<{ showAlert: boolean }>('UPDATE_OFFLINE_STATUS')
export const resetAuthError = createAction('RESET_AUTHENTICATION_ERROR')
export const resetErrors = createAction('RESET_ERRORS')

const authenticationFailures = new Set(
  [...LOGINS, UPDATE_PASSWORD, UPDATE_CONFIRMATION_KEY, SETUP_PIN, GET_BANK_CONFIG].map(family => family.REJECTED),
)
const isAuthenticationFailure = (action: UnknownAction): action is { type: string; payload?: Partial<Failure> } =>
  authenticationFailures.has(action.type)

/** An empty record means that there is none. */
const errors = combineReducers({
  global: createReducer<ApiError>({}, builder => {
    builder.addCase(raiseGlobalError, (_, { payload }) => payload).addCase(readGlobalError, () => ({}))
  }),
  confirmation: confirmationReducer,
  /** Of the last login, PIN setup, change of an expired credential or bank configuration. */
  authentication: createReducer<ApiError>({}, builder => {
    builder
      .addCase(resetAuthError, () => ({}))
      // The login screen must not tell of an earlier try that failed.
      .addCase(GET_BANK_CONFIG.FULFILLED, () => ({}))
      .addMatcher(isAnyOf(isLogin, isCredentialUpdate), () => ({}))
      // The bank's wish for a confirmation is a question, not an error.
      .addMatcher(isAuthenticationFailure, (state, { payload: { error = {} } = {} }) =>
        error.code === CONFIRMATION_ERROR_CODE ? state : error,
      )
  }),
  sessionTimeout: createReducer(false, builder => builder.addCase(sessionTimedOut, () => true)),
  /** Nothing changes it: whoever wants to know asks the phone, by `useIsConnected`. */
  isOffline: (state = false) => state,
  unseenOutcome: createReducer(false, builder => builder.addCase(setOutcomeUnseen, (_, { payload }) => payload)),
})

export const errorReducer: typeof errors = (state, action) =>
  errors(resetErrors.match(action) ? undefined : state, action)

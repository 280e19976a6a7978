/*
 * Builds the requests of the account opening, which are made without a session and so carry the
 * channel, the core version and mostly the language. An Operation describes one call to the API,
 * requestOf gives it the caller's data from the state, and ask dispatches the result as a thunk.
 * Submitting goes its own way: it wraps the same kind of request in an order that ends on the
 * status screen.
 */
import { OpenAccountApiFp } from '@/api/groups/openAccount'
import type { ApiParams, Language } from '@/api/records/configuration'
import type { ConfirmCodeReply, OpenAccountRequest, PersonalDataTerms } from '@/api/records/openAccount'
import type { RequestAction, RequestRunner } from '@/api/requestAction'
import { RequiredError } from '@/api/runtime'
import { plainOrder } from '@/reducers/confirmations'
import type { AppThunk, Outcome } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import type { RootState } from '@/reducers/root'
import { getApiParams } from '@/reducers/system'
import type { OpenAccountConfirmationType } from '@/utils/businessConstants'
import {
  CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR,
  CLEAR_OPEN_ACCOUNT_GPRD,
  GET_OPEN_ACCOUNT_CONDITIONS,
  GET_OPEN_ACCOUNT_GPRD,
  RECOVER_OPEN_ACCOUNT_CONFIRMATION,
  REQUEST_OPEN_ACCOUNT_CONFIRMATION,
  SUBMIT_OPEN_ACCOUNT,
  SUBMIT_OPEN_ACCOUNT_CONFIRMATION,
} from './types'

const api = OpenAccountApiFp()

/** What stands in for a session in each of these requests. */
type Caller = ApiParams & { language: Language }
type Operation = (caller: Caller) => Promise<RequestRunner>

/**
 * If the state has no API params yet, the request becomes a promise that is already rejected. The
 * missing version thus fails as a request of this type would, and the operation is not called.
 */
function requestOf<Reply>(type: string, operation: Operation, state: RootState): RequestAction<Reply> {
  const params = getApiParams(state)
  const request = params
    ? operation({ channel: params.channel, coreVersion: params.coreVersion, language: getLanguage(state) })
    : Promise.reject(new RequiredError('coreVersion', type))
  return { type, request }
}

/**
 * The state is read when the thunk is dispatched, not when the action is created. The reply is
 * typed as partial and possibly undefined, so callers have to check for the fields they need.
 */
const ask =
  <Reply>(type: string, operation: Operation): AppThunk<Promise<Outcome<Partial<Reply> | undefined>>> =>
  (dispatch, getState) =>
    dispatch(requestOf<Reply>(type, operation, getState()))

/**
 * The API takes its arguments by position, and the order is not the same throughout: coreVersion
 * comes before channel here, and after it in the calls below.
 */
export const getOpenAccountConditions = () =>
  ask(GET_OPEN_ACCOUNT_CONDITIONS.DEFAULT, ({ language, coreVersion, channel }) =>
    api.getOpenAccountTermsAndFiles(language, coreVersion, channel),
  )

export const getOpenAccountGPRD = () =>
  ask<PersonalDataTerms>(GET_OPEN_ACCOUNT_GPRD.DEFAULT, ({ channel, coreVersion }) =>
    api.getOpenAccountConditionsRGPD(channel, coreVersion),
  )

export const requestConfirmationCode = (type: OpenAccountConfirmationType, destination: string) =>
  ask(REQUEST_OPEN_ACCOUNT_CONFIRMATION.DEFAULT, ({ language, channel, coreVersion }) =>
    api.getOpenAccountConfirmationCode(type, destination, language, channel, coreVersion),
  )

/**
 * Needs the operationId of the code it replaces. The reply brings a new one, which the next resend
 * or the confirmation has to use.
 */
export const recoverConfirmationCode = (type: OpenAccountConfirmationType, destination: string, operationId: string) =>
  ask(RECOVER_OPEN_ACCOUNT_CONFIRMATION.DEFAULT, ({ language, channel, coreVersion }) =>
    api.getOpenAccountRecoverCode(type, destination, operationId, language, channel, coreVersion),
  )

export const submitConfirmationCode = (operationId: string, code: string) =>
  ask<ConfirmCodeReply>(SUBMIT_OPEN_ACCOUNT_CONFIRMATION.DEFAULT, ({ channel, coreVersion }) =>
    api.confirmOpenAccountCode({ channel, coreVersion, operationId, code }),
  )

/** Leads to the status, whatever its outcome. */
export const submitOpenAccount =
  (fields: Omit<OpenAccountRequest, keyof Caller> & Partial<Caller>): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // The fields are spread last, so a channel, version or language among them wins over the one
    // from the state.
    const send: Operation = caller => api.openAccount({ ...caller, ...fields })
    const order = requestOf(SUBMIT_OPEN_ACCOUNT.DEFAULT, send, getState())
    // The route in meta is where the order leads when it is done, for a refusal as well as a
    // success.
    return dispatch(plainOrder({ ...order, meta: { status: { routeName: 'OpenAccountStatus' } } }))
  }

export const clearConfirmationError = () => ({ type: CLEAR_OPEN_ACCOUNT_CONFIRMATION_ERROR })
export const clearOpenAccountGPRD = () => ({ type: CLEAR_OPEN_ACCOUNT_GPRD })

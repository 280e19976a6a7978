import { isAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { Fulfilled } from '@/api/requestAction'
import { asksForConfirmation } from './confirmations'

export const SETUP_PIN = asyncActionType('SETUP_PIN')
export const SETUP_DEVICE = asyncActionType('SETUP_DEVICE')
export const SETUP_BALANCE = asyncActionType('SETUP_BALANCE')

// CHANGE_ is the customer's own wish; UPDATE_ replaces an expired credential on the way in.
export const CHANGE_PIN = asyncActionType('CHANGE_PIN')
export const CHANGE_PASSWORD = asyncActionType('CHANGE_PASSWORD')
export const UPDATE_PASSWORD = asyncActionType('UPDATE_PASSWORD')
export const CHANGE_CONFIRMATION_KEY = asyncActionType('CHANGE_CONFIRMATION_KEY')
export const UPDATE_CONFIRMATION_KEY = asyncActionType('UPDATE_CONFIRMATION_KEY')

type CredentialUpdate = Fulfilled<unknown, object | undefined>

/** An expired credential has been replaced. A reply that only asks for a confirmation has replaced nothing yet. */
export const isCredentialUpdate = (action: unknown): action is CredentialUpdate =>
  isAction(action) &&
  (action.type === UPDATE_PASSWORD.FULFILLED || action.type === UPDATE_CONFIRMATION_KEY.FULFILLED) &&
  !('payload' in action && asksForConfirmation(action.payload))

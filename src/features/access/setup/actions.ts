import { usersOperations } from '@/api/groups/users'
import { plainRequest } from '@/api/plainRequest'
import type { RequestAction } from '@/api/requestAction'
import {
  CHANGE_CONFIRMATION_KEY,
  CHANGE_PASSWORD,
  CHANGE_PIN,
  SETUP_BALANCE,
  SETUP_PIN,
  UPDATE_CONFIRMATION_KEY,
  UPDATE_PASSWORD,
} from '@/reducers/authSetupTypes'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'

export const setPin = (userId: string, pin: string): RequestAction => ({
  type: SETUP_PIN.DEFAULT,
  request: plainRequest(usersOperations.setPin, { data: { pin } }),
  meta: { userId },
})

export const changeShowPreLoginBalance = (userId: string, showPreLoginBalance: boolean): RequestAction => ({
  type: SETUP_BALANCE.DEFAULT,
  request: plainRequest(usersOperations.changeShowPreLoginBalance, { data: { showPreLoginBalance } }),
  onSuccess: () => ({ userId, showPreLoginBalance }),
})

type ChangeMeta = TransactionRoutes & { isExpiration?: boolean }

export const changePassword = (oldPassword: string, newPassword: string, meta: ChangeMeta = {}) =>
  transactional({
    type: (meta.isExpiration ? UPDATE_PASSWORD : CHANGE_PASSWORD).DEFAULT,
    request: plainRequest(usersOperations.changePassword, { data: { oldPassword, newPassword } }),
    meta,
  })

export const changeConfirmationKey = (oldConfirmationKey: string, newConfirmationKey: string, meta: ChangeMeta = {}) =>
  transactional({
    type: (meta.isExpiration ? UPDATE_CONFIRMATION_KEY : CHANGE_CONFIRMATION_KEY).DEFAULT,
    request: plainRequest(usersOperations.changeConfirmationKey, { data: { oldConfirmationKey, newConfirmationKey } }),
    meta,
  })

export const editPin = (oldPin: string, newPin: string, meta?: TransactionRoutes) =>
  transactional({
    type: CHANGE_PIN.DEFAULT,
    request: plainRequest(usersOperations.editPin, { data: { oldPin, newPin } }),
    meta,
  })

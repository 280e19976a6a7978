import type { RequestAction } from '@/api/requestAction'
import { transactional } from '@/features/orders/confirmation/actions'
import { getKeys } from '@/platform/deviceKeys'
import {
  CHANGE_CONFIRMATION_KEY,
  CHANGE_PASSWORD,
  CHANGE_PIN,
  SETUP_BALANCE,
  SETUP_DEVICE,
  SETUP_PIN,
  UPDATE_CONFIRMATION_KEY,
  UPDATE_PASSWORD,
} from '@/reducers/authSetupTypes'
import type { TransactionRoutes } from '@/reducers/confirmations'
import type { AppThunk } from '@/reducers/hooks'

/** Registers this device with the bank, unless the customer chose not to be saved on it. */
export const addDevice =
  (anonymous = false): AppThunk<Promise<void>> =>
  async dispatch => {
    if (anonymous) return
    const { publicKey, deviceId } = await getKeys()
    await dispatch({
      type: SETUP_DEVICE.DEFAULT,
      request: { url: 'devices', method: 'PUT', data: { publicKey, deviceId } },
    })
  }

export const setPin = (userId: string, pin: string): RequestAction => ({
  type: SETUP_PIN.DEFAULT,
  request: { url: 'users/settings/pin', method: 'POST', data: { pin } },
  meta: { userId },
})

export const changeShowPreLoginBalance = (userId: string, showPreLoginBalance: boolean): RequestAction => ({
  type: SETUP_BALANCE.DEFAULT,
  request: { url: 'users/settings/balance', method: 'PUT', data: { showPreLoginBalance } },
  onSuccess: () => ({ userId, showPreLoginBalance }),
})

type ChangeMeta = TransactionRoutes & { isExpiration?: boolean }

export const changePassword = (oldPassword: string, newPassword: string, meta: ChangeMeta) =>
  transactional({
    type: (meta.isExpiration ? UPDATE_PASSWORD : CHANGE_PASSWORD).DEFAULT,
    request: { url: 'users/settings/password', method: 'PUT', data: { oldPassword, newPassword } },
    meta,
  })

export const changeConfirmationKey = (oldConfirmationKey: string, newConfirmationKey: string, meta: ChangeMeta) =>
  transactional({
    type: (meta.isExpiration ? UPDATE_CONFIRMATION_KEY : CHANGE_CONFIRMATION_KEY).DEFAULT,
    request: {
      url: 'users/settings/confirmation-key',
      method: 'PUT',
      data: { oldConfirmationKey, newConfirmationKey },
    },
    meta,
  })

export const editPin = (oldPin: string, newPin: string, meta: TransactionRoutes) =>
  transactional({
    type: CHANGE_PIN.DEFAULT,
    request: { url: 'users/settings/pin', method: 'PUT', data: { oldPin, newPin } },
    meta,
  })

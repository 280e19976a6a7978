import { devicesOperations } from '@/api/groups/devices'
import { plainRequest } from '@/api/plainRequest'
import { getKeys } from '@/platform/deviceKeys'
import { SETUP_DEVICE } from '@/reducers/authSetupTypes'
import type { AppThunk } from '@/reducers/hooks'

/** Registers this device with the bank, unless the customer chose not to be saved on it. */
export const addDevice =
  (anonymous = false): AppThunk<Promise<unknown>> =>
  async dispatch => {
    if (anonymous) return
    const { publicKey, deviceId } = await getKeys()
    return dispatch({
      type: SETUP_DEVICE.DEFAULT,
      request: { ...plainRequest(devicesOperations.addDevice), data: { publicKey, deviceId } },
    })
  }

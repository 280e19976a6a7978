import axios from 'axios'
import { isRecord } from '@/utils/isRecord'
import { debugLog } from './debugLog'
import { keyValueStorage } from './keyValueStorage'
import { remoteConfigAddress } from './remoteConfigAddress'

export type RemoteConfigService = {
  /** Sends the request of the next `fetchValue` already now. One that has failed by then doesn't count. */
  fetchAhead(): void
  /** Fetches the values anew and gives the text under the key; when that fails, the one fetched last. */
  fetchValue(key: string): Promise<string | undefined>
}

const ITEM = 'remoteConfig'
const TIMEOUT = 10_000

async function fetchAndActivate() {
  if (!remoteConfigAddress) throw new Error('EXPO_PUBLIC_REMOTE_CONFIG_URL is not set')
  // The parameter gets past every cache, where a header would make browsers ask for permission first.
  const { data } = await axios.get<unknown>(remoteConfigAddress, { timeout: TIMEOUT, params: { at: Date.now() } })
  // A refusal may come under a 200.
  if (!isRecord(data) || data.error) throw new Error('The reply holds no values')
  keyValueStorage.setItem(ITEM, JSON.stringify(data)).catch(error => debugLog('The remote values were not kept', error))
  return data
}

let ahead: ReturnType<typeof fetchAndActivate> | undefined

export const remoteConfig: RemoteConfigService = {
  fetchAhead() {
    ahead = fetchAndActivate()
    ahead.catch(() => {
      ahead = undefined
    })
  },
  async fetchValue(key) {
    const coming = ahead ?? fetchAndActivate()
    ahead = undefined
    const values: Record<string, unknown> = await coming.catch(async error => {
      debugLog('The remote configuration could not be fetched', String(error))
      return JSON.parse((await keyValueStorage.getItem(ITEM)) ?? '{}')
    })
    const value = values[key]
    return typeof value === 'string' ? value : undefined
  },
}

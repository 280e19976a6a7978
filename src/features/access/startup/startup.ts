import { analytics } from '@/platform/analytics'
import { biometrics } from '@/platform/biometrics'
import { connectivity } from '@/platform/connectivity'
import { debugLog } from '@/platform/debugLog'
import { deviceInfo } from '@/platform/deviceInfo'
import { generateKeyPair } from '@/platform/deviceKeys'
import { remoteConfig } from '@/platform/remoteConfig'
import type { AppThunk } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { type RemoteConfig, type SystemSpecs, setSystemSpecs } from '@/reducers/system'
import { isRecord } from '@/utils/isRecord'
import { parseJson } from '@/utils/parseJson'
import { getBankConfig } from './getBankConfig'

/** 1.2.3 is "010203". */
const versionDigits = () =>
  deviceInfo.version
    .split('.')
    .map(part => part.padStart(2, '0'))
    .join('')

async function readSensor(): Promise<SystemSpecs['biometrics']> {
  try {
    const type = await biometrics.sensorType()
    return type ? { available: true, type } : { available: false }
  } catch (error) {
    return { available: false, error: String(error) }
  }
}

async function readRemoteConfig(): Promise<RemoteConfig> {
  try {
    analytics.setUserProperty('version', versionDigits())
    const config: unknown = parseJson((await remoteConfig.fetchValue('config')) ?? '')
    return isRecord(config) ? config : {}
  } catch (error) {
    debugLog('The remote configuration could not be read', error)
    return {}
  }
}

/** By store, the run that left last. What an earlier one still brings is stale. */
const latestRuns = new WeakMap<() => RootState, symbol>()

const runStartup = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const run = Symbol('startup')
  latestRuns.set(getState, run)
  const [sensor, config] = await Promise.all([readSensor(), readRemoteConfig()])
  if (latestRuns.get(getState) !== run) return false
  dispatch(setSystemSpecs({ biometrics: sensor, config }))
  if (Number(config.minVersion) > Number(versionDigits())) return true

  await dispatch(getBankConfig()).catch(failure => debugLog('The bank configuration could not be loaded', failure))
  // It takes a phone seconds, which must not hold the first screen up: whoever reads the keys waits for them.
  generateKeyPair().catch(error => debugLog('The device keys could not be made', error))
  return false
}

/** By store, the run that has left ahead of Home. */
const runsAhead = new WeakMap<() => RootState, Promise<boolean>>()

/**
 * Sends the start's requests while the first screen is still being drawn. The next `startup` takes that run over. The
 * result ends the watch over the network, which would else hold the store for as long as the process lives.
 */
export const startAhead = (): AppThunk<() => void> => (dispatch, getState) => {
  if (connectivity.isConnected()) runsAhead.set(getState, dispatch(runStartup()))
  // A phone counts as connected until it says otherwise, and then the run is worth nothing.
  return connectivity.subscribe(connected => connected || runsAhead.delete(getState))
}

/** Gathers what every later request needs. Tells whether the application must be updated first, and never rejects. */
export const startup = (): AppThunk<Promise<boolean>> => (dispatch, getState) => {
  const run = runsAhead.get(getState) ?? dispatch(runStartup())
  runsAhead.delete(getState)
  return run
}

/** Whether the configuration says where the bank is, and what no request before a login can do without. */
export const hasUsableConfig = ({ system: { config } }: RootState) =>
  Boolean(config.api?.baseUrl && config.api.params?.channel && config.api.params.coreVersion)

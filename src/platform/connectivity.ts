import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import { AppState } from 'react-native'
import { debugLog } from './debugLog'

export type Connectivity = {
  /** The phone counts as connected until it says otherwise. */
  isConnected(): boolean
  /** Tells when the connection is lost or comes back, not when one network replaces another. */
  subscribe(listener: (connected: boolean) => void): () => void
}

const listeners = new Set<(connected: boolean) => void>()
let connected = true
let watching = false

const SETTLING_TIME = 2000
let settling: ReturnType<typeof setTimeout> | undefined

function report({ isConnected = true }: NetworkState) {
  // Android cuts an application in the background off, and calls that offline.
  if (AppState.currentState === 'background' || isConnected === connected) return
  if (!isConnected && settling) return
  connected = isConnected
  for (const listener of listeners) listener(connected)
}

const ask = () => getNetworkStateAsync().then(report, error => debugLog('The state of the network is unknown', error))

/** On the way back to the application Android has no network until it has chosen one, and is asked again after that. */
function askOnReturn() {
  clearTimeout(settling)
  settling = setTimeout(() => {
    settling = undefined
    ask()
  }, SETTLING_TIME)
  ask()
}

/** A function of its own: made beside a subscriber's listener, what the phone keeps would keep that listener too. */
function watch() {
  watching = true
  addNetworkStateListener(report)
  AppState.addEventListener('change', state => state === 'active' && askOnReturn())
  ask()
}

export const connectivity: Connectivity = {
  isConnected: () => connected,
  subscribe(listener) {
    if (!watching) watch()
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}

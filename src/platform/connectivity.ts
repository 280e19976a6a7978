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

function report({ isConnected = true }: NetworkState) {
  // Android cuts an application in the background off, and calls that offline.
  if (AppState.currentState === 'background' || isConnected === connected) return
  connected = isConnected
  for (const listener of listeners) listener(connected)
}

const ask = () => getNetworkStateAsync().then(report, error => debugLog('The state of the network is unknown', error))

export const connectivity: Connectivity = {
  isConnected: () => connected,
  subscribe(listener) {
    if (!watching) {
      watching = true
      addNetworkStateListener(report)
      AppState.addEventListener('change', state => state === 'active' && ask())
      ask()
    }
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}

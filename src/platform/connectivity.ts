import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import { AppState } from 'react-native'
import { debugLog } from './debugLog'

export type Connectivity = {
  /** The phone counts as connected until it has been without a network for two seconds, or starts without one. */
  isConnected(): boolean
  /** Tells when the connection is lost or comes back, not when one network replaces another. */
  subscribe(listener: (connected: boolean) => void): () => void
}

const listeners = new Set<(connected: boolean) => void>()
let connected = true
let watching = false

const SETTLING_TIME = 2000
let settling: ReturnType<typeof setTimeout> | undefined

function stopSettling() {
  clearTimeout(settling)
  settling = undefined
}

function settle(isConnected: boolean) {
  stopSettling()
  if (isConnected === connected) return
  connected = isConnected
  for (const listener of listeners) listener(connected)
}

const lose = () => settle(false)

/** A phone has no network between two others. A loss that is reported again doesn't put its end off. */
const unlessBackSoon = (next: () => void) => () => {
  settling ??= setTimeout(() => {
    settling = undefined
    next()
  }, SETTLING_TIME)
}

function report({ isConnected = true }: NetworkState, onLoss: () => void) {
  // Android cuts an application in the background off, and calls that offline.
  if (AppState.currentState === 'background') return
  if (isConnected) settle(true)
  else onLoss()
}

const ask = (onLoss: () => void) =>
  getNetworkStateAsync().then(
    state => report(state, onLoss),
    error => debugLog('The state of the network is unknown', error),
  )

/** A function of its own: made beside a subscriber's listener, what the phone keeps would keep that listener too. */
function watch() {
  watching = true
  // Not asked again: for a while Android still names the network that it has just reported as lost.
  addNetworkStateListener(state => report(state, unlessBackSoon(lose)))
  AppState.addEventListener('change', state => {
    // Timers sleep in the background. One that is overdue must not end the session on the way back.
    stopSettling()
    // An older Android doesn't say when it lets an application that has come back into the network again.
    if (state === 'active') ask(unlessBackSoon(() => ask(lose)))
  })
  ask(lose)
}

export const connectivity: Connectivity = {
  isConnected: () => connected,
  subscribe(listener) {
    if (!watching) watch()
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}

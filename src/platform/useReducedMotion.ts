import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
const listeners = new Set<() => void>()

function take(setting: boolean) {
  isReduced = setting
  for (const listener of listeners) listener()
}

// One subscription for all: the browser's form of this event cannot tell two equal handlers apart.
AccessibilityInfo.addEventListener('reduceMotionChanged', take)
AccessibilityInfo.isReduceMotionEnabled().then(take, () => {})

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Whether the customer has asked their device for less movement on screen. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced)

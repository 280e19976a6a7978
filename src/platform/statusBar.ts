import { useSyncExternalStore } from 'react'
import { StatusBar as PhoneStatusBar, Platform } from 'react-native'

export type BarStyle = 'light-content' | 'dark-content'
export type StatusBar = { setStyle(style: BarStyle): void }

let current: BarStyle = 'dark-content'
const listeners = new Set<() => void>()

export const statusBar: StatusBar = {
  setStyle(style) {
    PhoneStatusBar.setBarStyle(style, false)
    current = style
    for (const listener of listeners) listener()
  },
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** For native screens. On iOS the bar obeys them, and `setStyle` only where there is none. */
export function useScreenBarStyle() {
  const style = useSyncExternalStore(subscribe, () => current)
  return Platform.OS === 'ios' ? (style === 'light-content' ? 'light' : 'dark') : undefined
}

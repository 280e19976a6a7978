import { hide, preventAutoHideAsync } from 'expo-splash-screen'
import { debugLog } from './debugLog'

export type Splash = {
  /** Keeps the splash screen up until `hide`. */
  hold(): void
  hide(): void
}

export const splash: Splash = {
  hold: () => void preventAutoHideAsync().catch(error => debugLog('The splash screen could not be held', error)),
  hide,
}

import { type ComponentType, createContext, type ReactNode, use, useLayoutEffect, useMemo, useState } from 'react'
import type { KeyboardAnimationContext } from 'react-native-keyboard-controller'

/** Follows the keyboard, and tells through what it can be followed. */
export type KeyboardTracker = ComponentType<{ onReady: (keyboard: KeyboardAnimationContext) => void }>

type Tracking = { keyboard?: KeyboardAnimationContext; start: (Tracker: KeyboardTracker) => void }

const TrackingContext = createContext<Tracking | undefined>(undefined)

/**
 * Stands once around the whole application, and costs nothing until the first form brings its tracker.
 * The keyboard library's own provider would load the animation engine before the first screen, and one for each form
 * would have several compete for Android's window. Its native view listens to the whole window, not to its children:
 * so it is mounted late, beside the screens, none of which is built anew for it.
 */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  const [Tracker, setTracker] = useState<KeyboardTracker>()
  const [keyboard, setKeyboard] = useState<KeyboardAnimationContext>()
  const tracking = useMemo<Tracking>(() => ({ keyboard, start: tracker => setTracker(() => tracker) }), [keyboard])

  return (
    <TrackingContext value={tracking}>
      {children}
      {Tracker && <Tracker onReady={setKeyboard} />}
    </TrackingContext>
  )
}

/** Nothing in the first render of the first form; the next one follows before anything is painted. */
export function useTrackedKeyboard(Tracker: KeyboardTracker) {
  const tracking = use(TrackingContext)
  if (!tracking) throw new Error('A form needs the KeyboardProvider around it')
  useLayoutEffect(() => tracking.start(Tracker), [tracking, Tracker])
  return tracking.keyboard
}

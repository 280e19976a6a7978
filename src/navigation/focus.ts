import { getActiveRoutes, getCurrentRoute } from './getCurrentRoute'
import type { Branch } from './types'

type Watcher = { key: string; isFocused: boolean; onChange: (isFocused: boolean) => void }

/** Knows which routes of one tree have the focus, and tells those who watch one of them. */
export function createFocus() {
  const watchers = new Set<Watcher>()
  let focused: string[] = []
  let arrival: { key: string; routeName: string; fromKey?: string } | undefined

  // Each watcher remembers what it was told last, so a listener that navigates causes no stale or double event.
  function tell(watcher: Watcher, isFocused: boolean) {
    if (watcher.isFocused === isFocused || focused.includes(watcher.key) !== isFocused) return
    watcher.isFocused = isFocused
    watcher.onChange(isFocused)
  }

  return {
    has: (key: string) => focused.includes(key),

    /** The innermost route with the focus, and the key of the one that had it before. */
    arrival: () => arrival,

    /** Moves the focus to the active routes of `state`; without a state, away from all routes. */
    moveTo(state?: Branch) {
      // The tree itself too, for what a navigator draws around its routes.
      focused = state ? [state.key, ...getActiveRoutes(state).map(route => route.key)] : []
      const now = state && getCurrentRoute(state)
      if (now && now.key !== arrival?.key) arrival = { key: now.key, routeName: now.routeName, fromKey: arrival?.key }
      for (const watcher of watchers) tell(watcher, false)
      for (const watcher of watchers) tell(watcher, true)
    },

    /** A route that has the focus already is told at once: a screen is mounted after the navigation to it. */
    watch(key: string, onChange: Watcher['onChange']) {
      const watcher = { key, isFocused: false, onChange }
      watchers.add(watcher)
      tell(watcher, true)
      return () => void watchers.delete(watcher)
    },
  }
}

export type Focus = ReturnType<typeof createFocus>

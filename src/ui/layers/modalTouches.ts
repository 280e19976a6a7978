const listeners = new Set<() => void>()

/** A modal may be drawn beside the screens, where nothing around them notices its touches. */
export const modalTouches = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  /** Answers false, so that it takes no touch. */
  notice() {
    for (const listener of listeners) listener()
    return false
  },
}

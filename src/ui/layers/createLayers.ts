import { useSyncExternalStore } from 'react'

/** What is open, the lowest first. It is kept beside the screens, so that a change redraws none of them. */
export function createLayers<Layer>() {
  let current: readonly { id: string; layer: Layer }[] = []
  const listeners = new Set<() => void>()

  function update(layers: typeof current) {
    current = layers
    for (const listener of listeners) listener()
  }

  function subscribe(listener: () => void) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  }

  return {
    useAll: () => useSyncExternalStore(subscribe, () => current),
    /** On top, unless it is there already. */
    put(id: string, layer: Layer) {
      const isThere = current.some(other => other.id === id)
      update(isThere ? current.map(other => (other.id === id ? { id, layer } : other)) : [...current, { id, layer }])
    },
    remove: (id: string) => update(current.filter(other => other.id !== id)),
  }
}

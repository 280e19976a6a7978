import { type ReactNode, useSyncExternalStore } from 'react'
import { Platform } from 'react-native'

/**
 * iOS refuses to present a modal beside another one, and strands a nested one that closes with its parent. So there
 * the first modal lends its window to all that open after it; elsewhere each modal has a window of its own.
 */
export const sharesWindow = Platform.OS === 'ios'

type Layers = {
  /** The open modals, the lowest first. */
  modals: readonly string[]
  /** The modal whose window is the shared one. */
  lender?: string
  /** What is drawn in the front window on behalf of others. */
  guests: Readonly<Record<string, ReactNode>>
  /** The loader covers everything. */
  isBusy?: boolean
}

let current: Layers = { modals: [], guests: {} }
const listeners = new Set<() => void>()

function update(change: Partial<Layers>) {
  current = { ...current, ...change }
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const layers = {
  open: (id: string) => update({ modals: [...current.modals, id], lender: current.lender ?? id }),
  close: (id: string) => update({ modals: current.modals.filter(modal => modal !== id) }),
  isAnyOpen: () => current.modals.length > 0,
  stopLending(id: string) {
    if (current.lender === id) update({ lender: current.modals[0] })
  },
  setBusy: (isBusy: boolean) => update({ isBusy }),
  isBusy: () => Boolean(current.isBusy),
  setGuest: (id: string, guest: ReactNode) => update({ guests: { ...current.guests, [id]: guest } }),
  removeGuest(id: string) {
    const { [id]: _gone, ...guests } = current.guests
    update({ guests })
  },
}

export const frontWindow = ({ modals, lender }: Layers) => (sharesWindow ? lender : modals.at(-1))

export const useLayers = <T>(select: (layers: Layers) => T) => useSyncExternalStore(subscribe, () => select(current))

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
const others = (id: string) => current.modals.filter(modal => modal !== id)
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
  open: (id: string) => update({ modals: [...others(id), id], lender: current.lender ?? id }),
  /** It is on its way out, so the loader moves on to the next window: a browser lets touches through to that one. */
  leave(id: string) {
    if (!sharesWindow) update({ modals: [id, ...others(id)] })
  },
  close: (id: string) => update({ modals: others(id) }),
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

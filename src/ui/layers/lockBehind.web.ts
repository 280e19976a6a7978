import type { LockBehind } from './lockBehind'

const locks = new WeakMap<Element, number>()

function count(elements: Element[], change: number) {
  for (const element of elements) {
    const held = (locks.get(element) ?? 0) + change
    locks.set(element, held)
    element.toggleAttribute('inert', held > 0)
  }
}

/** A window behind would take the focus twice: its trap as the new one opens, and its opener as it closes. */
export const lockBehind: LockBehind = windowId => {
  const front = document.getElementById(windowId)
  // The application and each window are a `div` of the body. A system alert is not, and stays usable.
  const behind = [...document.querySelectorAll('body > div')].filter(element => front && !element.contains(front))
  count(behind, 1)
  return () => count(behind, -1)
}

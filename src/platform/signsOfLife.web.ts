import type { signsOfLife as onPhones } from './signsOfLife'

/** Mouse, pen, wheel and keyboard count as a finger does. A pointer that only hovers doesn't. */
export const signsOfLife: Pick<typeof onPhones, 'subscribe'> = {
  subscribe(listener) {
    const subscription = new AbortController()
    const options = { capture: true, passive: true, signal: subscription.signal }
    for (const type of ['pointerdown', 'touchmove', 'wheel', 'keydown']) addEventListener(type, listener, options)
    addEventListener('pointermove', ({ buttons }) => buttons > 0 && listener(), options)
    return () => subscription.abort()
  },
}

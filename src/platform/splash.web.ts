import type { Splash } from './splash'

/** The splash screen is an element of public/index.html. */
export const splash: Splash = {
  hold() {},
  hide: () => document.getElementById('splash')?.remove(),
}

import type { Announce } from './announce'

// A browser does so by itself, because of an element's role.
export const announce: Announce = () => () => {}

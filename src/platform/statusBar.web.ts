import type { StatusBar } from './statusBar'

/** A page has no status bar. */
export const statusBar: StatusBar = { setStyle() {} }

import type { Announce, LeadReader } from './announce'

// A browser does so by itself, because of an element's role.
export const announce: Announce = () => () => {}

// Its dialogs take the focus and give it back by themselves.
export const leadReader: LeadReader = () => {}

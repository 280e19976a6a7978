import type { RootState } from '../root'
import type { Profiles } from './types'

/** Asks the list, not the map: a customer may well be called "constructor". */
export const findProfile = ({ items, entities }: Profiles, userId: string | null) =>
  userId && items.includes(userId) ? entities[userId] : undefined

export const getSelectedProfile = ({ profiles }: RootState) => findProfile(profiles, profiles.selected)

/** The selected profile, else the default one. */
export const getShownProfile = ({ profiles }: RootState) => findProfile(profiles, profiles.selected || profiles.default)

/** The profile of the customer who is logged in. */
export const getSessionProfile = ({ profiles, session }: RootState) => findProfile(profiles, session.user)

import { type MenuId, menuRoutes } from '@/utils/constants'

/** The bank may name entries that this application doesn't know. */
export const isMenuId = (id: string): id is MenuId => Object.hasOwn(menuRoutes, id)

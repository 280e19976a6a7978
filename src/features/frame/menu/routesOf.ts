import { menuRoutes } from '@/utils/constants'
import { isMenuId } from './isMenuId'

/** Where these entries of a menu lead. */
export const routesOf = (entries: { id: string }[]) => entries.flatMap(({ id }) => (isMenuId(id) ? menuRoutes[id] : []))

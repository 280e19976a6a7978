import type { RouteName } from '@/navigation/routes'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import { menuRoutes } from '@/utils/constants'
import { isMenuId } from './isMenuId'
import { isAllowed } from './menuPermissions'

const menuIds = Object.keys(menuRoutes).filter(isMenuId)

/** For a link from one feature to another: whether its menu entry would lead there, too. Any other route is free. */
export function useMayOpen(route?: RouteName) {
  const profile = useAppSelector(getSelectedProfile)
  const id = menuIds.find(id => menuRoutes[id] === route)
  return !id || (profile !== undefined && isAllowed(id, profile))
}

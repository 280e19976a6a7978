import type { Permission } from '@/api/Permissions'
import { isMenuId } from '@/features/frame/menu/isMenuId'
import { isAllowed } from '@/features/frame/menu/menuPermissions'
import type { RouteName } from '@/navigation/routes'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import type { ProfilePermissions } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'
import { type MenuId, menuRoutes } from '@/utils/constants'

const none: ProfilePermissions = { permissions: [] }

/** They come after each login. Until then, those of the customer's last one on this device hold. */
export const getRights = (state: RootState): ProfilePermissions => getSelectedProfile(state) ?? none

/** The operations that the customer may run. */
export const getHeldPermissions = (state: RootState) => getRights(state).permissions

/** They may still be under way, or couldn't be loaded: `loadFailed` tells which. */
const areRightsUnknown = (state: RootState) => getHeldPermissions(state).length === 0 && state.menu.loadFailed !== false

/**
 * Whether a menu entry would open, or `undefined` while the rights of a first login are under way. Then "Cartões" isn't
 * offered yet, for it might have to go again, but a screen that needs the accounts asks for them already. Where the
 * rights couldn't be loaded, every way is open. Either way the bank is the judge.
 */
function mayUse(state: RootState, id: MenuId) {
  return areRightsUnknown(state) ? state.menu.loadFailed : isAllowed(id, getRights(state))
}

const menuIds = Object.keys(menuRoutes).filter(isMenuId)

/** For a tab, or a link to another feature: whether its menu entry would lead there, too. Any other route is free. */
export const useMayOpen = (route?: RouteName) =>
  useAppSelector(state => {
    const id = menuIds.find(id => menuRoutes[id] === route)
    return id ? mayUse(state, id) : true
  })

/**
 * For what is loaded with a right of its own, such as an account's movements: a refusal will last, and goes into the load
 * as its `isBarred`. The bank is asked in any case, since it may answer without having named the right.
 */
export const useIsBarred = (operation: Permission) =>
  useAppSelector(state => !areRightsUnknown(state) && !getHeldPermissions(state).includes(operation))

/** The same for the accounts of a type: the right to list accounts may be one for other types only. */
export const useIsBarredFromAccounts = (type: 'current' | 'credit' | 'term') =>
  useAppSelector(state => mayUse(state, `${type}-accounts`) === false)

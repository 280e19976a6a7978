import type { MenuItem, MenusReply } from '@/api/records/menus'
import type { ProfilePermissions } from '@/reducers/profiles/types'
import { angolaPaymentsOptions } from '@/utils/businessConstants'
import { isMenuId } from './isMenuId'
import { isAllowed } from './menuPermissions'

export type FilteredMenus = MenusReply & { 'angola-payments'?: string[] }

/** Drops what the customer may not use, what leads nowhere, and the folders that this leaves empty. */
export function filterMenuOptions(menus: MenusReply, access: ProfilePermissions): MenusReply {
  const isOpen = ({ id }: MenuItem) => isMenuId(id) && isAllowed(id, access)

  function allowedPart(item: MenuItem) {
    if (!item.items?.length) return isOpen(item) ? [item] : []
    const items = item.items.filter(isOpen)
    return items.length > 0 ? [{ ...item, items }] : []
  }

  return {
    ...menus,
    'main-menu': menus['main-menu'].flatMap(allowedPart),
    'dashboard-menu': menus['dashboard-menu'].filter(isOpen),
  }
}

const isGroupedEntry = ({ id }: MenuItem) => id === 'angola-payments'
const withoutGroupedEntry = (items: MenuItem[]) => items.filter(item => !isGroupedEntry(item))

/** The grouped entry offers the kinds of payment that its folder doesn't list, and goes when there is none. */
export function handlePayments(menus: MenusReply): FilteredMenus {
  const handled: FilteredMenus = { ...menus }
  handled['main-menu'] = menus['main-menu'].map(folder => {
    const { items = [] } = folder
    if (!items.some(isGroupedEntry)) return folder

    const missing = Object.values(angolaPaymentsOptions).filter(option => !items.some(({ id }) => id === option))
    if (missing.length > 0) {
      handled['angola-payments'] = missing
      return folder
    }
    handled['dashboard-menu'] = withoutGroupedEntry(menus['dashboard-menu'])
    return { ...folder, items: withoutGroupedEntry(items) }
  })
  return handled
}

import type { MenuItem, MenusReply } from '@/api/records/menus'
import type { ProfilePermissions } from '@/reducers/profiles/types'
import { angolaPaymentsOptions } from '@/utils/businessConstants'
import { isMenuId } from './isMenuId'
import { isAllowed } from './menuPermissions'

export type FilteredMenus = MenusReply & { 'angola-payments'?: string[] }

/**
 * The grouped entry offers the kinds of payment that the customer may make and doesn't find in the menu on their own.
 * Without any there is no list for it.
 */
export function handlePayments(menus: MenusReply, access: ProfilePermissions): FilteredMenus {
  const entries = menus['main-menu'].flatMap(item => [item, ...(item.items ?? [])])
  const offered = Object.values(angolaPaymentsOptions).filter(
    option => isAllowed(option, access) && !entries.some(({ id }) => id === option),
  )
  const isGrouping = [...entries, ...menus['dashboard-menu']].some(({ id }) => id === 'angola-payments')
  return isGrouping && offered.length > 0 ? { ...menus, 'angola-payments': offered } : menus
}

/** Drops what the customer may not use, what leads nowhere, and the folders that this leaves empty. */
export function filterMenuOptions(menus: FilteredMenus, access: ProfilePermissions): FilteredMenus {
  const isOpen = ({ id }: MenuItem) =>
    id === 'angola-payments' ? menus[id] !== undefined : isMenuId(id) && isAllowed(id, access)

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

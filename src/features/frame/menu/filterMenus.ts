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

const isGrouping = ({ id }: MenuItem) => id === 'angola-payments'
const withoutGrouping = (items: MenuItem[]) => items.filter(item => !isGrouping(item))

/** The kinds of payment that these entries leave to the grouped one. */
const kindsBeside = (items: MenuItem[]) =>
  Object.values(angolaPaymentsOptions).filter(kind => !items.some(({ id }) => id === kind))

/**
 * The grouped entry offers the kinds of payment that its folder, once filtered, lacks; outside a folder, those that the
 * whole menu lacks. Where there are none, it would open an empty page, and goes.
 */
export function handlePayments(menus: MenusReply): FilteredMenus {
  const handled: FilteredMenus = { ...menus }
  handled['main-menu'] = menus['main-menu'].map(folder => {
    const { items = [] } = folder
    if (!items.some(isGrouping)) return folder
    const kinds = kindsBeside(items)
    if (kinds.length > 0) {
      handled['angola-payments'] = kinds
      return folder
    }
    handled['dashboard-menu'] = withoutGrouping(menus['dashboard-menu'])
    return { ...folder, items: withoutGrouping(items) }
  })
  if (handled['angola-payments']) return handled

  const { 'main-menu': main, 'dashboard-menu': dashboard } = handled
  if (![...main, ...dashboard].some(isGrouping)) return handled
  const kinds = kindsBeside(main.flatMap(item => [item, ...(item.items ?? [])]))
  return kinds.length > 0
    ? { ...handled, 'angola-payments': kinds }
    : { ...handled, 'main-menu': withoutGrouping(main), 'dashboard-menu': withoutGrouping(dashboard) }
}

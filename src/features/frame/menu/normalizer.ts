import type { MenuItem, MenuName, MenusReply } from '@/api/records/menus'
import { isRecord } from '@/utils/isRecord'
import { having } from '@/utils/normalize'
import type { FilteredMenus } from './filterMenus'
import type { MenuEntry, MenuLists } from './types'

/** A list that the bank leaves out is empty. A reply that holds no menus at all, a proxy's page say, is a failure. */
export function readMenus(reply: unknown): MenusReply {
  if (!isRecord(reply)) throw new TypeError('The reply holds no menus')
  const list = (name: MenuName): MenuItem[] => (Array.isArray(reply[name]) ? having<MenuItem>(reply[name], 'id') : [])
  return {
    'main-menu': list('main-menu'),
    'dashboard-menu': list('dashboard-menu'),
    'footer-menu': list('footer-menu'),
    'settings-menu': list('settings-menu'),
  }
}

const ids = (items: MenuItem[]) => items.map(({ id }) => id)

/** An entry without a title goes by its id, rather than be a button without a name. */
function toEntry({ items, ...item }: MenuItem): MenuEntry {
  const entry = { ...item, title: item.title || item.id }
  return items?.length ? { ...entry, items: ids(items) } : entry
}

export function normalizeMenus({ 'angola-payments': groupedPayments, ...menus }: Partial<FilteredMenus>): MenuLists {
  function list(name: MenuName) {
    const { [name]: entries = [] } = menus
    const items = entries.flatMap(item => [item, ...(item.items ?? [])])
    const table = Object.fromEntries(items.map(item => [item.id, toEntry(item)]))
    return { entities: items.length > 0 ? { [`${name}-items`]: table } : {}, result: ids(entries) }
  }

  return {
    'main-menu': list('main-menu'),
    'dashboard-menu': list('dashboard-menu'),
    'footer-menu': list('footer-menu'),
    'settings-menu': list('settings-menu'),
    ...(groupedPayments && { 'angola-payments': { entities: {}, result: groupedPayments } }),
  }
}

import type { MenuItem, MenusReply } from '@/api/records/menus'
import type { WebMenuItem, WebMenus } from './types'

const menuPaths = new Map([
  ['dashboard', '/'],
  ['current-accounts', '/accounts/current'],
  ['iban', '/accounts/iban'],
  ['movements', '/accounts/movements'],
  ['patrimony', '/accounts/patrimony'],
  ['FOLDER109', '/accounts'],
  ['FOLDER50', '/savings'],
  ['term-accounts', '/savings/term-accounts'],
])

const withPaths = (items: MenuItem[] = []): WebMenuItem[] =>
  items.map(item => ({ ...item, path: menuPaths.get(item.id) ?? `/${item.id}`, items: withPaths(item.items) }))

export const parseMenu = (menus: Partial<MenusReply>): WebMenus => ({
  'main-menu': withPaths(menus['main-menu']),
  'dashboard-menu': withPaths(menus['dashboard-menu']),
  'footer-menu': withPaths(menus['footer-menu']),
  'settings-menu': withPaths(menus['settings-menu']),
})

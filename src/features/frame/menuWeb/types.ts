import { asyncActionType } from '@/api/asyncActionType'
import type { MenuItem, MenuName } from '@/api/records/menus'

export const GET_MENU = asyncActionType('GET_MENU')
export const SET_SELECTED_MENU = 'SET_SELECTED_MENU'

/** An entry with its address in the bank's web front-end. */
export type WebMenuItem = Omit<MenuItem, 'items'> & { path: string; items: WebMenuItem[] }

export type WebMenus = Record<MenuName, WebMenuItem[]>

export type MenuWeb = { selected?: Pick<WebMenuItem, 'path'>; menus: WebMenus }

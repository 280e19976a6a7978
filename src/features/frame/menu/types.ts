import { asyncActionType } from '@/api/asyncActionType'
import type { MenuItem, MenuName } from '@/api/records/menus'

export const GET_MENU_ITEMS = asyncActionType('GET_MENU_ITEMS')
export const OPEN_MENU_ITEM = 'OPEN_MENU_ITEM'

export type OpenMenuItem = {
  type: typeof OPEN_MENU_ITEM
  payload: { previousId: string | null; newId: string; isOpen: boolean }
}

/** A folder names its children by id. */
export type MenuEntry = Omit<MenuItem, 'items'> & { items?: string[]; isOpen?: boolean }

/** `result` holds the top level in the bank's order. An empty list has no table. */
type MenuList<Name extends string> = {
  entities: { [Table in `${Name}-items`]?: Record<string, MenuEntry> }
  result: string[]
}

export type MenuLists = { [Name in MenuName]: MenuList<Name> } & {
  /** The kinds of payment that the grouped entry offers as tabs. */
  'angola-payments'?: MenuList<never>
}

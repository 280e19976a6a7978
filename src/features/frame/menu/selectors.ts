import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import { menuRoutes } from '@/utils/constants'
import { isMenuId } from './isMenuId'
import type { MenuEntry } from './types'

export type DrawerRow = Omit<MenuEntry, 'items'> & {
  /** It leads to the screen on show, or is the folder of an entry that does. */
  isSelected: boolean
  items?: DrawerRow[]
}

const entriesOf = (ids: string[], table: Record<string, MenuEntry> = {}) => ids.flatMap(id => table[id] ?? [])

export const getDashboardEntries = createSelector(
  (state: RootState) => state.menu['dashboard-menu'],
  ({ result, entities }) => entriesOf(result, entities['dashboard-menu-items']),
)

/** The drawer's entries and folders, while the route of this name is on show. */
export const getDrawerRows = createSelector(
  [(state: RootState) => state.menu['main-menu'], (_: RootState, routeName: string) => routeName],
  ({ result, entities: { 'main-menu-items': table } }, routeName) => {
    // The routes of a feature carry its name: "TransfersInternal" belongs to "Transfers".
    const isShown = ({ id }: MenuEntry) => isMenuId(id) && routeName.includes(menuRoutes[id])

    function toRow(entry: MenuEntry): DrawerRow {
      const items =
        entry.items &&
        entriesOf(entry.items, table).map(child => ({ ...child, items: undefined, isSelected: isShown(child) }))
      return { ...entry, items, isSelected: items ? items.some(child => child.isSelected) : isShown(entry) }
    }
    return entriesOf(result, table).map(toRow)
  },
)

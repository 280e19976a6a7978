import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import { menuRoutes } from '@/utils/constants'
import { isMenuId } from './isMenuId'
import type { MenuEntry } from './types'

export type DrawerRow = {
  entry: MenuEntry
  /** Of an entry inside a folder. */
  folderId?: string
  /** It leads to the screen on show, or is the folder of an entry that does. */
  isSelected: boolean
  /** Of a folder: its children follow it. */
  isExpanded?: boolean
}

const entriesOf = (ids: string[], table: Record<string, MenuEntry> = {}) => ids.flatMap(id => table[id] ?? [])

export const getDashboardEntries = createSelector(
  (state: RootState) => state.menu['dashboard-menu'],
  ({ result, entities }) => entriesOf(result, entities['dashboard-menu-items']),
)

/** The rows of the drawer from top to bottom, while the route of this name is on show. */
export const getDrawerRows = createSelector(
  [(state: RootState) => state.menu['main-menu'], (_: RootState, routeName: string) => routeName],
  ({ result, entities: { 'main-menu-items': table } }, routeName) => {
    // The routes of a feature carry its name: "TransfersInternal" belongs to "Transfers".
    const isShown = ({ id }: MenuEntry) => isMenuId(id) && routeName.includes(menuRoutes[id])

    return entriesOf(result, table).flatMap((entry): DrawerRow[] => {
      if (!entry.items) return [{ entry, isSelected: isShown(entry) }]
      const children = entriesOf(entry.items, table)
      const isSelected = children.some(isShown)
      const isExpanded = isSelected || Boolean(entry.isOpen)
      const below = children.map(child => ({ entry: child, folderId: entry.id, isSelected: isShown(child) }))
      return [{ entry, isSelected, isExpanded }, ...(isExpanded ? below : [])]
    })
  },
)

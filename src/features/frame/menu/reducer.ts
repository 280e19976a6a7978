import { createReducer, isAnyOf } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { isLogin } from '@/reducers/authTypes'
import { clearCustomerData } from '@/reducers/clear'
import { GET_USER_PERMISSIONS } from '@/reducers/profiles/types'
import { GET_MENU_ITEMS, type MenuLists, OPEN_MENU_ITEM, type OpenMenuItem } from './types'

type Menu = MenuLists & {
  /** The entry of the drawer that was pressed last. */
  currentId: string
  /** The menus, or the permissions ahead of them, did not come. Absent while they are under way. */
  loadFailed?: boolean
}

const empty = { entities: {}, result: [] }

const initialState: Menu = {
  'main-menu': empty,
  'dashboard-menu': empty,
  'footer-menu': empty,
  'settings-menu': empty,
  currentId: '',
}

export const menuReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_MENU_ITEMS.FULFILLED, (_, { payload }: Fulfilled<MenuLists>) => ({
      ...initialState,
      ...payload,
      loadFailed: false,
    }))
    .addCase(OPEN_MENU_ITEM, (state, { payload: { previousId, newId, isOpen } }: OpenMenuItem) => {
      const entries = state['main-menu'].entities['main-menu-items'] ?? {}
      const previous = previousId && entries[previousId]
      if (previous) previous.isOpen = false
      if (entries[newId]) entries[newId].isOpen = isOpen
      state.currentId = newId
    })
    .addMatcher(
      ({ type }) => type === GET_USER_PERMISSIONS.REJECTED || type === GET_MENU_ITEMS.REJECTED,
      state => ({ ...state, loadFailed: true }),
    )
    // The private area opens before the menus of a new login have come.
    .addMatcher(isAnyOf(isLogin, clearCustomerData), () => initialState)
})

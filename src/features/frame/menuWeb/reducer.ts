/*
 * Keeps the parsed web menus and the selected entry in one slice. A fulfilled GET_MENU replaces
 * the whole `menus` record with what parseMenu makes of the reply, and clearCustomerData puts the
 * initial state back.
 */
import { createReducer, type PayloadAction } from '@reduxjs/toolkit'
import type { MenusReply } from '@/api/records/menus'
import type { Fulfilled } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import { parseMenu } from './parseMenu'
import { GET_MENU, type MenuWeb, SET_SELECTED_MENU, type WebMenuItem } from './types'

/**
 * Each menu name starts with an empty list, so the record can be flattened before a reply has
 * come.
 */
const initialState: MenuWeb = {
  selected: { path: '' },
  menus: { 'main-menu': [], 'dashboard-menu': [], 'footer-menu': [], 'settings-menu': [] },
}

/** The menus as the bank's web front-end reads them, unfiltered. No screen of this application shows them. */
export const menuWebReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_MENU.FULFILLED, (state, { payload }: Fulfilled<Partial<MenusReply>>) => ({
      ...state,
      menus: parseMenu(payload),
    }))
    .addCase(
      SET_SELECTED_MENU,
      (state, { payload }: PayloadAction<WebMenuItem | undefined, typeof SET_SELECTED_MENU>) => {
        // An undefined payload leaves no selection at all.
        state.selected = payload
      },
    )
    .addCase(clearCustomerData, () => initialState)
})

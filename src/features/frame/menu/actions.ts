import { appOperations } from '@/api/groups/app'
import { plainRequest } from '@/api/plainRequest'
import { getRights } from '@/features/access/session/rights'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { filterMenuOptions, handlePayments } from './filterMenus'
import { normalizeMenus, readMenus } from './normalizer'
import { GET_MENU_ITEMS, OPEN_MENU_ITEM, type OpenMenuItem } from './types'

/** Filters by the permissions that are stored when it is asked, so they are loaded first. */
export const menus = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const state = getState()
  const access = getRights(state)
  return dispatch({
    type: GET_MENU_ITEMS.DEFAULT,
    request: plainRequest(appOperations.menus, { params: { language: getLanguage(state) } }),
    onSuccess: reply => normalizeMenus(handlePayments(filterMenuOptions(readMenus(reply), access))),
  })
}

/** Opens or shuts an entry of the drawer, and shuts the one pressed before. */
export const openMenuItem =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const { currentId, 'main-menu': list } = getState().menu
    const isOpen = !list.entities['main-menu-items']?.[id]?.isOpen
    const previousId = currentId === id ? null : currentId
    dispatch({ type: OPEN_MENU_ITEM, payload: { previousId, isOpen, newId: id } } satisfies OpenMenuItem)
  }

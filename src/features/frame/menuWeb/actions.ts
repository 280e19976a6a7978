import { AppApiFp } from '@/api/groups/app'
import { inBackground } from '@/api/requestAction'
import { readMenus } from '@/features/frame/menu/normalizer'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { getMenuByPath } from './selectors'
import { GET_MENU, SET_SELECTED_MENU } from './types'

export const getMenu = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch({
    type: GET_MENU.DEFAULT,
    request: AppApiFp().menus(getLanguage(getState())),
    onSuccess: readMenus,
    meta: inBackground,
  })

export const setSelectedMenu =
  (path: string): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: SET_SELECTED_MENU, payload: getMenuByPath(getState().menuWeb, path) })
  }

import { createNavigationReducer } from '@/navigation/router'
import type { Router } from '@/navigation/types'
import { createReducers } from '@/reducers/root'
import { createPersistedReducer } from './persistence'
import { onReducerEdit } from './reducerEdits'

export const createRootReducer = (component: { router: Router }) =>
  createPersistedReducer(createReducers({ nav: createNavigationReducer(component) }))

declare const module: { hot?: { accept(callback: () => void): void } }

// Without this an edited reducer would start the application anew, and end the session.
if (__DEV__) module.hot?.accept(() => onReducerEdit.forEach(replace => void replace()))

import { isAction, type UnknownAction } from '@reduxjs/toolkit'
import { LOG_REQUEST } from '@/api/logTypes'
import { createStore } from '@/app/storeFactory'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { createNavigationReducer } from '@/navigation/router'
import type { Router } from '@/navigation/types'
import { changeLocale } from '@/reducers/locales'
import { createReducers, type RootState, type SliceReducers } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'
import { cannedBank, type Replies } from './cannedBank'
import { systemSpecsFixtures } from './samples'

type Deep<Value> = Value extends unknown[] ? Value : { [Key in keyof Value]?: Deep<Value[Key]> }

export type MockOptions = {
  /** Handed to `mockInitialState`. */
  state?: Deep<RootState>
  replies?: Replies
  /** The navigator whose state the store keeps. */
  navigator?: { router: Router }
  /** Each takes the place of the slice of its name. */
  reducers?: Partial<SliceReducers>
}

function merge<Value>(base: Value, over: unknown): Value
function merge(base: unknown, over: unknown) {
  if (!isRecord(base) || !isRecord(over)) return over
  return { ...base, ...Object.fromEntries(Object.entries(over).map(([key, value]) => [key, merge(base[key], value)])) }
}

const nowhere = createSwitchNavigator({ SampleNowhere: { screen: () => null } })

const RESTART = 'MOCK_STORE_RESTART'

/** `state` merged over what every slice starts with, the development system record and English texts. */
export const mockInitialState = (
  state: Deep<RootState> = {},
  reducer = createReducers({ nav: createNavigationReducer(nowhere) }),
): RootState => merge({ ...reducer(undefined, changeLocale('EN')), system: systemSpecsFixtures }, state)

/** The application's own store and chain before a canned bank. It records what reaches the reducers and what is sent. */
export function mockStore({ state, replies = {}, navigator = nowhere, reducers }: MockOptions = {}) {
  const reducer = createReducers({ nav: createNavigationReducer(navigator), ...reducers })
  const initialState = mockInitialState(state, reducer)
  const actions: UnknownAction[] = []
  const store = createStore(
    (current = initialState, action) => (action.type === RESTART ? initialState : reducer(current, action)),
    () => next => action => {
      if (isAction(action) && action.type !== LOG_REQUEST.DEFAULT) actions.push(action)
      return next(action)
    },
  )

  /** Forgets the actions, and with them what they did to the state. */
  function clearActions() {
    store.dispatch({ type: RESTART })
    actions.length = 0
  }

  return { store, actions, clearActions, sent: cannedBank(replies) }
}

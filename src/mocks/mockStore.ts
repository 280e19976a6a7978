import { isAction, type UnknownAction } from '@reduxjs/toolkit'
import { LOG_REQUEST } from '@/api/logActions'
import { createStore } from '@/app/storeFactory'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { createNavigationReducer } from '@/navigation/router'
import type { Router } from '@/navigation/types'
import { changeLocale } from '@/reducers/locales'
import { createReducers, type RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'
import { cannedBank, type Replies } from './cannedBank'
import { systemSpecsFixtures } from './samples'

type Deep<Value> = Value extends unknown[] ? Value : { [Key in keyof Value]?: Deep<Value[Key]> }

export type MockOptions = {
  /** Merged over the initial state, the development system record and English texts. */
  state?: Deep<RootState>
  replies?: Replies
  /** The navigator whose state the store keeps. */
  navigator?: { router: Router }
}

function merge<Value>(base: Value, over: unknown): Value
function merge(base: unknown, over: unknown) {
  if (!isRecord(base) || !isRecord(over)) return over
  return { ...base, ...Object.fromEntries(Object.entries(over).map(([key, value]) => [key, merge(base[key], value)])) }
}

const nowhere = createSwitchNavigator({ SampleNowhere: { screen: () => null } })

/** The application's own store and chain before a canned bank. It records what reaches the reducers and what is sent. */
export function mockStore({ state = {}, replies = {}, navigator = nowhere }: MockOptions = {}) {
  const reducer = createReducers({ nav: createNavigationReducer(navigator) })
  const initialState = merge({ ...reducer(undefined, changeLocale('EN')), system: systemSpecsFixtures }, state)
  const actions: UnknownAction[] = []
  const store = createStore(
    (current = initialState, action) => reducer(current, action),
    () => next => action => {
      if (isAction(action) && action.type !== LOG_REQUEST.DEFAULT) actions.push(action)
      return next(action)
    },
  )
  return { store, actions, sent: cannedBank(replies) }
}

import type { Middleware } from '@reduxjs/toolkit'
import { createFocus } from './focus'
import type { Branch } from './types'

/** The focus as the store has it, which is ahead of what is drawn. */
export const storeFocus = createFocus()

/** The last stage of the chain: raises `willBlur` and `willFocus` once the reducers have run. */
export const navigationMiddleware: Middleware<object, { nav: Branch }> = ({ getState }) => {
  let announced = getState().nav
  storeFocus.moveTo(announced)

  return next => action => {
    const result = next(action)
    const { nav } = getState()
    if (nav !== announced) {
      announced = nav
      storeFocus.moveTo(nav)
    }
    return result
  }
}

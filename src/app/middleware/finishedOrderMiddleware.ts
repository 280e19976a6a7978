import { isAction } from '@reduxjs/toolkit'
import { BACK, closeDrawer, goBack, isNavigateAction, isNavigationAction, RESET } from '@/navigation/actions'
import { getActiveRoutes, isDrawerOpen } from '@/navigation/getCurrentRoute'
import type { OrderEnd } from '@/reducers/confirmations'
import type { AppMiddleware } from '@/reducers/hooks'

/** Behind the status of a finished order lie its summary and its filled form, ready to pay again. Back skips them. */
export const finishedOrderMiddleware: AppMiddleware = store => next => action => {
  if (!isAction(action) || !isNavigationAction(action)) return next(action)
  const { nav } = store.getState()
  const [status, stack] = getActiveRoutes(nav).reverse()
  const { isOrderFinished, onWayOut }: OrderEnd = status?.params ?? {}
  if (!isOrderFinished) return next(action)

  if (isDrawerOpen(nav)) {
    // A phone's drawer can be drawn over any screen. What is chosen there leaves the flow first, as back does.
    if (isNavigateAction(action)) {
      store.dispatch(closeDrawer())
      store.dispatch(goBack())
    }
    return next(action)
  }

  if (action.type !== BACK || (action.key && action.key !== status?.key)) return next(action)
  if (onWayOut && !action.key) return onWayOut()

  // A status that failed to load or to draw has named no way out: its stack starts anew.
  const first = stack?.routes?.[0]
  if (!stack || !first || first === status) return next(action)
  return next({
    type: RESET,
    routeName: stack.routeName,
    routes: [{ routeName: first.routeName, params: first.params }],
  })
}

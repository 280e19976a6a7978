import { useLayoutEffect, useMemo } from 'react'
import type { Boundary, Tree } from './contexts'
import type { Navigator } from './createNavigator'
import { createFocus } from './focus'
import { storeFocus } from './navigationMiddleware'
import type { Branch } from './types'
import { TreeView } from './views/TreeView'

type Props = {
  navigator: Navigator
  state: Branch
  dispatch: Tree['dispatch']
  /** Stands around every route, for a screen that throws or whose code fails to load. */
  ErrorBoundary: Boundary
}

/** Draws the tree whose state lives in the store. */
export function NavigationRoot({ navigator, state, dispatch, ErrorBoundary }: Props) {
  const tree = useMemo(
    () => ({
      dispatch,
      comingFocus: storeFocus,
      drawnFocus: createFocus(),
      ErrorBoundary,
      rootRouter: navigator.router,
    }),
    [dispatch, ErrorBoundary, navigator],
  )

  // A layout effect runs while the screens that have just gone are still listening.
  useLayoutEffect(() => tree.drawnFocus.moveTo(state), [tree, state])

  return <TreeView navigator={navigator} state={state} tree={tree} />
}

/*
 * Keeps the navigator's state in a store created here and hands on what its router can't handle.
 * The dispatch asks `getNextState` first, then updates the store; the subscription redraws
 * `TreeView`, and layout effects bring both focuses in line with what was drawn. The back button
 * goes through the same dispatch.
 */
import { legacy_createStore as createStore } from '@reduxjs/toolkit'
import { Fragment, use, useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react'
import { backButton } from '@/platform/backButton'
import { BACK, goBack } from './actions'
import { ScopeContext, type Tree } from './contexts'
import type { Navigator } from './createNavigator'
import { createFocus } from './focus'
import { getActiveRoute } from './getCurrentRoute'
import { useIsDrawerOpen, useIsFocused } from './hooks'
import { createNavigationReducer, getNextState } from './router'
import type { Branch } from './types'
import { TreeView } from './views/TreeView'

/**
 * Draws a navigator with a state of its own, which starts anew when `navigator` changes. An action that the navigator
 * can't act on (a name it doesn't know, back from its first route) goes to the navigation of the screen around it.
 */
export function IndependentNavigator({ navigator }: { navigator: Navigator }) {
  const around = use(ScopeContext)

  const { store, tree } = useMemo(() => {
    const store = createStore(createNavigationReducer(navigator))
    const outer = around?.navigation
    const tree: Tree = {
      dispatch(action) {
        const before = store.getState()
        // With no next state, a BACK becomes the outer `goBack()`, which carries the key of the
        // surrounding screen and so leaves that screen.
        if (getNextState(navigator.router, before, action)) {
          store.dispatch(action)
          // Only a tree that already holds the focus moves it ahead of drawing. Otherwise a
          // dispatch inside an unfocused screen would claim the focus.
          if (tree.comingFocus.has(getActiveRoute(before).key)) tree.comingFocus.moveTo(store.getState())
        } else if (action.type === BACK) outer?.goBack()
        else outer?.dispatch(action)
      },
      comingFocus: createFocus(),
      drawnFocus: createFocus(),
      ErrorBoundary: around?.tree.ErrorBoundary ?? Fragment,
      rootRouter: around?.tree.rootRouter ?? navigator.router,
      outer,
    }
    return { store, tree }
  }, [navigator, around])

  const state = useSyncExternalStore(store.subscribe, store.getState)
  const isFocused = useIsFocused()

  useLayoutEffect(() => moveFocus(tree, isFocused ? state : undefined), [tree, isFocused, state])
  // Kept apart from the effect above, so that this cleanup runs on unmount or for a replaced tree,
  // not at each change of state.
  useLayoutEffect(() => () => moveFocus(tree), [tree])

  const isCovered = useIsDrawerOpen()
  // On the first route this is false, so no listener is subscribed here that would swallow the
  // press.
  const takesBackButton = isFocused && !isCovered && getNextState(navigator.router, state, goBack()) !== undefined
  useEffect(() => {
    if (!takesBackButton) return
    return backButton.subscribe(() => {
      tree.dispatch(goBack())
      return true
    })
  }, [tree, takesBackButton])

  return <TreeView navigator={navigator} state={state} tree={tree} />
}

function moveFocus({ comingFocus, drawnFocus }: Tree, state?: Branch) {
  comingFocus.moveTo(state)
  drawnFocus.moveTo(state)
}

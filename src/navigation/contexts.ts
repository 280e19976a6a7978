import { type ComponentType, createContext, type ReactNode } from 'react'
import { carried } from '@/utils/carriedContexts'
import { goBackFrom, type NavigationAction, navigateTo, setParams } from './actions'
import type { Focus } from './focus'
import type { Navigate } from './routes'
import type { Branch, Params, Router } from './types'

export type Boundary = ComponentType<{ children: ReactNode }>

/** What all routes of one navigation tree share. It never changes. */
export type Tree = {
  dispatch: (action: NavigationAction) => unknown
  /** Moves as soon as the state has changed. */
  comingFocus: Focus
  /** Moves once the change is drawn. */
  drawnFocus: Focus
  ErrorBoundary: Boundary
  /** Of the whole application, also in an independent navigator. */
  rootRouter: Router
  outer?: Navigation
}

export type Navigation<OwnParams = Params> = {
  navigate: Navigate<void>
  /** Leaves this route, whatever it holds. Does nothing unless the route is shown. */
  goBack: () => void
  setParams(params: Partial<OwnParams>): void
  dispatch: (action: NavigationAction) => void
  /** In an independent navigator, the navigation of the screen around it. */
  outer?: Navigation
}

export function createScope(tree: Tree, key: string) {
  const { dispatch, outer } = tree
  const navigation: Navigation = {
    navigate: (routeName, ...[params]) => void dispatch(navigateTo({ routeName, params })),
    goBack: () => void dispatch(goBackFrom(key)),
    setParams: params => void dispatch(setParams(key, params)),
    dispatch,
    outer,
  }
  return { tree, key, navigation }
}

// One context per thing that changes, so that a screen is redrawn only for what it reads.
export const ScopeContext = carried(createContext<ReturnType<typeof createScope> | undefined>(undefined))
export const ParamsContext = carried(createContext<Params | undefined>(undefined))
export const StateContext = carried(createContext<Branch | undefined>(undefined))
export const DrawerOpenContext = carried(createContext(false))

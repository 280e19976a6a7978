import { use, useCallback, useEffect, useLayoutEffect, useRef, useSyncExternalStore } from 'react'
import { DrawerOpenContext, type Navigation, ParamsContext, ScopeContext, StateContext } from './contexts'
import type { ParamsOf, RouteName } from './routes'
import type { Params } from './types'

export function useScope() {
  const scope = use(ScopeContext)
  if (!scope) throw new Error('Navigation is only at hand inside a navigator')
  return scope
}

/** The navigation of the nearest route, the same object while the route lives. Its name types `setParams`. */
export function useNavigation(): Navigation
export function useNavigation<Name extends RouteName>(): Navigation<ParamsOf<Name>>
export function useNavigation() {
  return useScope().navigation
}

const noParams: Params = {}

/** For a widget that stands in routes of any name, and so can count on none of their parameters. */
export const useAnyParams = <P extends Params = Params>() => (use(ParamsContext) ?? noParams) as Partial<P>

/** The parameters of the nearest route, which the screen names: `useParams<'ChequeDetails'>()`. */
export const useParams = <Name extends RouteName = never>() => useAnyParams() as ParamsOf<Name>

/** The state of the navigator that the nearest route holds; in a drawer's menu, the drawer's. */
export function useNavigationState() {
  const state = use(StateContext)
  if (!state) throw new Error('This route holds no navigator: does its screen carry the router of the one it draws?')
  return state
}

export const useIsDrawerOpen = () => use(DrawerOpenContext)

type RouteEvent = 'willFocus' | 'didFocus' | 'willBlur' | 'didBlur'

/** Calls the latest `listener` at every such event of the nearest route, the first showing included, until unmount. */
export function useRouteEvent(event: RouteEvent, listener: () => unknown) {
  const { tree, key } = useScope()
  const latest = useRef(listener)
  useLayoutEffect(() => {
    latest.current = listener
  })

  useEffect(() => {
    const focus = event.startsWith('will') ? tree.comingFocus : tree.drawnFocus
    return focus.watch(key, isFocused => {
      if (isFocused === event.endsWith('Focus')) latest.current()
    })
  }, [tree, key, event])
}

/** Whether the nearest route is on show. Outside any navigator, everything is. */
export function useIsFocused() {
  const scope = use(ScopeContext)
  const subscribe = useCallback(
    (onChange: () => void) => scope?.tree.drawnFocus.watch(scope.key, onChange) ?? (() => {}),
    [scope],
  )
  return useSyncExternalStore(subscribe, () => scope?.tree.drawnFocus.has(scope.key) ?? true)
}

import { memo, useMemo } from 'react'
import { createScope, ParamsContext, ScopeContext, StateContext } from '../contexts'
import type { Entry } from '../createNavigator'
import { holdsNavigator } from '../getCurrentRoute'
import { useScope } from '../hooks'

export const RouteView = memo(function RouteView({ route, config }: Pick<Entry, 'route' | 'config'>) {
  const { tree } = useScope()
  const scope = useMemo(() => createScope(tree, route.key), [tree, route.key])

  // The same element at every drawing: a change of the route reaches only those who read it through a hook.
  const content = useMemo(
    () => (
      <tree.ErrorBoundary>
        <config.screen />
      </tree.ErrorBoundary>
    ),
    [tree, config],
  )

  return (
    <ScopeContext value={scope}>
      <ParamsContext value={route.params}>
        <StateContext value={holdsNavigator(route) ? route : undefined}>{content}</StateContext>
      </ParamsContext>
    </ScopeContext>
  )
})

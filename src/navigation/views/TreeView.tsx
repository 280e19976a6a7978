import { useMemo } from 'react'
import { createScope, ScopeContext, StateContext, type Tree } from '../contexts'
import type { Navigator } from '../createNavigator'
import type { Branch } from '../types'

export function TreeView({ navigator: Root, state, tree }: { navigator: Navigator; state: Branch; tree: Tree }) {
  const scope = useMemo(() => createScope(tree, state.key), [tree, state.key])
  return (
    <ScopeContext value={scope}>
      <StateContext value={state}>
        <Root />
      </StateContext>
    </ScopeContext>
  )
}

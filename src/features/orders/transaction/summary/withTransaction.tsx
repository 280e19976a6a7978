import type { ComponentType } from 'react'
import { useConfirm } from './useConfirm'

export type Confirming = { onConfirm: () => void }

/** Hands a summary `useConfirm()` as its prop `onConfirm`. Type its props as `Props & Confirming`. */
export function withTransaction<Own extends object>(Screen: ComponentType<Own & Confirming>) {
  function Transactional(props: Own) {
    return <Screen {...props} onConfirm={useConfirm()} />
  }
  Transactional.displayName = `Transactional.${Screen.displayName || Screen.name || 'TransactionalComponent'}`
  return Transactional
}

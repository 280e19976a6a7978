import { useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useLoad } from '@/ui/screen/useLoad'
import { entityLists } from '../actions'
import { getAskedKinds, getPayees } from '../selectors'
import type { EntityKind } from '../types'

/**
 * The payees on offer, or those of a category once they have come: until then, and when they don't, the list stays as it
 * was. Each reply is kept under what it answers, however late it comes.
 */
export function useSearchedPayees(paymentType: EntityKind, category: string | undefined) {
  const dispatch = useAppDispatch()
  const kinds = useAppSelector(state => getAskedKinds(state, paymentType))
  const payees = useAppSelector(state => getPayees(state, paymentType))
  const [replies, setReplies] = useState<Record<string, Set<string>>>({})
  const keyOf = (kind: EntityKind, name = category) => `${kind} ${name}`
  const [shown, setShown] = useState(category)
  if (shown !== category && (!category || kinds.some(kind => replies[keyOf(kind)]))) setShown(category)

  async function ask(kind: EntityKind) {
    const { value } = await dispatch(entityLists[kind].get(category))
    setReplies(now => ({ ...now, [keyOf(kind)]: new Set(value.result) }))
  }
  const load = useLoad(() => (category ? Promise.all(kinds.map(ask)) : undefined), category)

  return { load, payees: shown ? payees.filter(({ kind, id }) => replies[keyOf(kind, shown)]?.has(id)) : payees }
}

import { useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useLoad } from '@/ui/screen/useLoad'
import { entityLists } from '../actions'
import { getAskedKinds, getPayees } from '../selectors'
import type { EntityKind } from '../types'

/** The payees on offer, or those of a category. Each reply is kept under what it answers, however late it comes. */
export function useSearchedPayees(paymentType: EntityKind, category: string | undefined) {
  const dispatch = useAppDispatch()
  const kinds = useAppSelector(state => getAskedKinds(state, paymentType))
  const payees = useAppSelector(state => getPayees(state, paymentType))
  const [replies, setReplies] = useState<Record<string, Set<string>>>({})
  const replyOf = (kind: EntityKind) => `${kind} ${category}`

  async function ask(kind: EntityKind) {
    const { value } = await dispatch(entityLists[kind].get(category))
    setReplies(now => ({ ...now, [replyOf(kind)]: new Set(value.result) }))
  }
  const load = useLoad(() => (category ? Promise.all(kinds.map(ask)) : undefined), category)

  const isSearched = ({ kind, id }: { kind: EntityKind; id: string }) => replies[replyOf(kind)]?.has(id)
  return { load, payees: category ? payees.filter(isSearched) : payees }
}

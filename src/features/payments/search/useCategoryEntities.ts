import { useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useLoad } from '@/ui/screen/useLoad'
import { entityLists } from '../actions'
import { getOfferedKinds } from '../selectors'
import type { EntityKind } from '../types'

/** The ids of a category among the kinds on offer. Each reply is kept under what it answers, however late it comes. */
export function useCategoryEntities(paymentType: EntityKind, category: string | undefined) {
  const dispatch = useAppDispatch()
  const kinds = useAppSelector(state => getOfferedKinds(state, paymentType))
  const [replies, setReplies] = useState<Record<string, string[]>>({})
  const keyOf = (kind: EntityKind) => `${kind} ${category}`

  async function ask(kind: EntityKind) {
    const { value } = await dispatch(entityLists[kind].get(category))
    setReplies(now => ({ ...now, [keyOf(kind)]: value.result }))
  }
  const load = useLoad(() => (category ? Promise.all(kinds.map(ask)) : undefined), category)

  return { load, ids: [...new Set(kinds.flatMap(kind => replies[keyOf(kind)] ?? []))] }
}

import { useEffect, useEffectEvent, useState } from 'react'
import type { Failure } from '@/api/apiError'
import { refusalText } from '@/i18n/errorMessages'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getServiceEntitiesProducts } from '../actions'

/**
 * The products of an entity that sells some, asked for whenever it is chosen: undefined until they are there.
 * They stand in the order of their table, whole numbers first. Only a failure for the present entity is told.
 */
export function useProducts(entityId: string | undefined, onFailure: (text: string | undefined) => void) {
  const dispatch = useAppDispatch()
  const messages = useAppSelector(state => state.locales.messages)
  const table = useAppSelector(state => entityId && state.payments.entities.products[entityId])
  const [loadedFor, setLoadedFor] = useState<string>()
  const fail = useEffectEvent(({ error = {} }: Partial<Failure>) => onFailure(refusalText(error, messages)))

  useEffect(() => {
    if (!entityId) return
    let isPresent = true
    dispatch(getServiceEntitiesProducts(entityId)).then(
      () => isPresent && setLoadedFor(entityId),
      failure => isPresent && fail(failure),
    )
    return () => {
      isPresent = false
      setLoadedFor(undefined)
    }
  }, [entityId, dispatch])

  if (!entityId) return []
  return loadedFor === entityId ? Object.values(table || {}) : undefined
}

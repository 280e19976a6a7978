import { useRef } from 'react'
import { useIsBarred } from '@/features/access/session/rights'
import { useAppSelector } from '@/reducers/hooks'
import { usePagedList } from '@/ui/lists/usePagedList'
import { nextCardMovements, refreshCardMovements } from '../actions'
import { getCard } from '../selectors'
import type { StoredCard } from '../types'

/** A card that comes into view keeps the pages that it has, unless `renew` was called for them. */
export function useCardMovements(cardNumber: string | undefined) {
  const list = useAppSelector(state => (cardNumber ? getCard(state, cardNumber)?.movements : undefined))
  // By their ids: those of a new first page are another list.
  const outdated = useRef<string[]>(undefined)
  const renew = (movements: StoredCard['movements']) => {
    outdated.current = movements?.result
  }

  const { listProps } = usePagedList({
    list,
    query: cardNumber ? { cardNumber } : undefined,
    getPage(query) {
      if (query.offset) return nextCardMovements(query)
      return list?.key && list.result !== outdated.current ? undefined : refreshCardMovements(query)
    },
    emptyId: 'movements.empty',
    isBarred: useIsBarred('getCardMovements'),
  })

  function onRefresh() {
    renew(list)
    return listProps.onRefresh()
  }

  return { listProps: { ...listProps, onRefresh }, renew }
}

import { useRef } from 'react'
import { useIsBarred } from '@/features/access/session/rights'
import { useAppSelector } from '@/reducers/hooks'
import { usePagedList } from '@/ui/lists/usePagedList'
import { nextCardMovements, refreshCardMovements } from '../actions'
import { getCard } from '../selectors'

/** A card that comes into view keeps the pages that it has, unless `renew` was called and no first page has come since. */
export function useCardMovements(cardNumber: string | undefined) {
  const list = useAppSelector(state => (cardNumber ? getCard(state, cardNumber)?.movements : undefined))
  const isStale = useRef(false)
  const renew = () => {
    isStale.current = true
  }

  const { listProps } = usePagedList({
    list,
    query: cardNumber,
    emptyId: 'movements.empty',
    isBarred: useIsBarred('getCardMovements'),
    getPage(number, page) {
      if (page.offset) return nextCardMovements(number, page)
      if (list?.key === page.key && !isStale.current) return () => Promise.resolve()
      return async dispatch => {
        await dispatch(refreshCardMovements(number, page))
        isStale.current = false
      }
    },
  })

  function onRefresh() {
    renew()
    return listProps.onRefresh()
  }

  return { listProps: { ...listProps, onRefresh }, renew }
}

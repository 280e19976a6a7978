import { type ComponentType, useMemo } from 'react'
import { ParamsContext } from '@/navigation/contexts'
import { useAnyParams, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { getCardDetails } from '../actions'
import { useAvailableOperations } from '../details/useAvailableOperations'
import type { CardOperationParams } from '../params'
import { getCard } from '../selectors'

/**
 * Gives an operation's screen the card among its parameters as it is now, and not as it was when the screen was opened:
 * an order in doubt may have paid or blocked it since. Then its details are loaded again first.
 */
export function withCurrentCard(Screen: ComponentType) {
  return function CurrentCard() {
    const dispatch = useAppDispatch()
    const params = useAnyParams<CardOperationParams>()
    const { card: opened, cardType } = useParams<'CardsOperations'>()
    const stored = useAppSelector(state => getCard(state, opened.number))

    const card = stored?.details ? stored : opened
    const isInStore = Boolean(stored?.details) || !opened.details
    const load = useLoad(
      () => (isInStore ? undefined : dispatch(getCardDetails(opened.number, cardType))),
      opened.number,
      isInStore,
    )
    const current = useMemo(() => ({ ...params, card }), [params, card])

    const { operation } = params
    const isAvailable = useAvailableOperations(card, cardType).some(available => available === operation)
    const isOver = operation && card.details && !isAvailable

    return (
      <Preloader
        load={load}
        empty={isOver && <EmptyState titleId={`cards.${operation}`} messageId="cards.operations.unavailable" />}
      >
        <ParamsContext value={current}>
          <Screen />
        </ParamsContext>
      </Preloader>
    )
  }
}

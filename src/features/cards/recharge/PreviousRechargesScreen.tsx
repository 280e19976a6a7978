/*
 * Lists the earlier recharges of a card, page by page, under the card's banner. The card comes
 * from the route's params, but its recharges are selected from the store by number, so pages that
 * arrive later show up.
 */
import type { PrepaidCharge } from '@/api/records/recharges'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { getPaginationLimit } from '@/reducers/system'
import { usePagedList } from '@/ui/lists/usePagedList'
import BackHeader from '@/ui/screen/BackHeader'
import { getRecharges } from '../actions'
import CardBanner from '../operations/CardBanner'
import { getCard } from '../selectors'
import RechargeListItem from './RechargeListItem'
import RechargesList from './RechargesList'

/**
 * Defined outside the component to stay the same function between renders, so that it gives the
 * list no cause to draw its rows again.
 */
const renderItem = ({ item }: { item: PrepaidCharge }) => <RechargeListItem recharge={item} />

export default function DCardsPreviousRecharges() {
  const { card } = useParams<'CardsRechargesPrevious'>()
  const { listProps } = usePagedList({
    list: useAppSelector(state => getCard(state, card.number)?.recharges),
    query: { cardNumber: card.number, limit: useAppSelector(getPaginationLimit) },
    getPage: ({ cardNumber, limit, offset }) => getRecharges(cardNumber, limit, offset),
    emptyId: 'movements.empty',
  })

  return (
    <>
      <BackHeader titleId="cards.previous-recharges" />
      <CardBanner card={card} />
      <RechargesList {...listProps} renderItem={renderItem} />
    </>
  )
}

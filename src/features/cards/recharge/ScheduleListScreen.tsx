import { useIntl } from 'react-intl'
import type { RechargeSchedule } from '@/api/records/recharges'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getPaginationLimit } from '@/reducers/system'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import { usePagedList } from '@/ui/lists/usePagedList'
import BackHeader from '@/ui/screen/BackHeader'
import { cardsRechargesScheduleTypes } from '@/utils/businessConstants'
import { cancelScheduledRecharge, getScheduledRecharges } from '../actions'
import CardBanner from '../operations/CardBanner'
import { orderRoutes } from '../operations/operationRoutes'
import { getCard } from '../selectors'
import RechargeListItem from './RechargeListItem'
import RechargesList from './RechargesList'

function ScheduleRow({ schedule }: { schedule: RechargeSchedule }) {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { card } = useParams<'CardsRechargesSchedule'>()

  function deleteAction() {
    const summary = { routeName: 'CardsRechargesScheduleCancel', params: { card, schedule } } as const
    const routes = orderRoutes(card, 'recharge-cancel', summary)
    dispatch(cancelScheduledRecharge(card.number, schedule.operationNumber, schedule.sequenceNumber, routes))
  }
  const editAction = () => navigate('CardsRechargesEditSchedule', { card, recharge: schedule })

  return <RechargeListItem recharge={schedule} actions={{ editAction, deleteAction }} />
}

const renderItem = ({ item }: { item: RechargeSchedule }) => <ScheduleRow schedule={item} />

export default function DCardsRechargesScheduleList() {
  const intl = useIntl()
  const { card } = useParams<'CardsRechargesSchedule'>()
  const limit = useAppSelector(getPaginationLimit)
  const { listProps } = usePagedList({
    list: useAppSelector(state => getCard(state, card.number)?.schedules),
    query: { cardNumber: card.number, limit, type: cardsRechargesScheduleTypes.ALL },
    getPage: ({ cardNumber, limit, offset, type }) => getScheduledRecharges(cardNumber, limit, offset, type),
    emptyId: 'movements.empty',
  })
  usePreload('CardsRechargesEditSchedule', 'CardsRechargesScheduleCancel')

  return (
    <>
      <BackHeader titleId="cards.scheduled-recharges" />
      <CardBanner card={card} />
      <Text type="caption" color="dark-light-solid" align="center" numberOfLines={0} style={styles.caption}>
        {intl.formatMessage({ id: 'cards.recharge-schedule.list' })}
      </Text>
      <RechargesList {...listProps} renderItem={renderItem} ListHeaderComponent={<Divider />} />
    </>
  )
}

const styles = StyleSheet.create({ caption: { marginVertical: spacings.sm, marginHorizontal: spacings.md } })

import { useIntl } from 'react-intl'
import type { WithdrawalOrder } from '@/api/records/cardless'
import { useIsBarred } from '@/features/access/session/rights'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Switch from '@/ui/form/Switch'
import EmptyList from '@/ui/lists/EmptyList'
import ListFailure from '@/ui/lists/ListFailure'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'
import { type Load, outcomeOf } from '@/ui/screen/useLoad'

type Props = Omit<ScrollableListProps<WithdrawalOrder>, 'data' | 'keyExtractor'> & {
  orders: readonly WithdrawalOrder[] | undefined
  load: Load
  showAllWithdrawals: boolean
}

export default function DCardlessWithdrawalList({ orders = [], load, showAllWithdrawals, ...list }: Props) {
  const isBarred = useIsBarred('getCardlessWithdrawal')
  const inPlaceOfRows = {
    data: undefined,
    waiting: undefined,
    empty: <EmptyList messageId="cardless.list.empty" />,
    failed: <ListFailure load={{ ...load, isBarred }} />,
  }

  return (
    <ScrollableList
      {...list}
      testID="withdrawals"
      data={showAllWithdrawals ? orders : orders.filter(({ status }) => status === 'active')}
      keyExtractor={({ requestId }) => String(requestId)}
      onRefresh={load.reload}
      showsVerticalScrollIndicator={false}
      decelerationRate="fast"
      ListEmptyComponent={inPlaceOfRows[outcomeOf(load, orders.length === 0)]}
    />
  )
}

type FilterProps = { showAllWithdrawals: boolean; onFilterChange: (showAll: boolean) => void }

function DCardlessWithdrawalListFilter({
  showAllWithdrawals,
  onFilterChange,
  style,
}: Themed<FilterProps, typeof styles>) {
  const intl = useIntl()
  return (
    <Switch
      testID="showAll"
      label={intl.formatMessage({ id: 'cardless.list.filter' })}
      active={showAllWithdrawals}
      onChange={onFilterChange}
      style={[style.filter, style.parent]}
    />
  )
}
DCardlessWithdrawalListFilter.displayName = 'CardlessWithdrawal.List.Filter'

const styles = () => StyleSheet.create({ filter: { alignSelf: 'flex-end', marginHorizontal: spacings.sm } })

export const OrderFilter = inject(DCardlessWithdrawalListFilter, styles)

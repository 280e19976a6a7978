import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsBarred } from '@/features/access/session/rights'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Filter from '@/ui/dates/Filter'
import { useToday } from '@/ui/dates/useToday'
import { usePagedList } from '@/ui/lists/usePagedList'
import EmptyState from '@/ui/screen/EmptyState'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getMaturities, getScheduledPaymentsFilters } from './actions'
import { defaultFilter, type FilterValues, queryOf } from './filterValues'
import DScheduledPaymentFilterModal from './ScheduledPaymentFilterModal'
import ScheduledPaymentHeader from './ScheduledPaymentHeader'
import DScheduledPaymentList from './ScheduledPaymentList'
import ScheduledPaymentWrapper from './ScheduledPaymentWrapper'
import { getClients, getGroups } from './selectors'
import { clearMaturities } from './types'

const unavailable = {
  titleId: 'paymentSchedule.title',
  messageId: 'empty.paymentSchedule',
  icon: 'schedule-2',
} as const

export default function DScheduledPaymentContainer() {
  const dispatch = useAppDispatch()
  const hasClient = useAppSelector(state => state.scheduledPayments.result.defaultClient !== '')
  const load = useLoadOnce(() => dispatch(getScheduledPaymentsFilters()))
  const isBarred = useIsBarred('scheduledPaymentsFilters')

  return (
    <Preloader
      load={{ ...load, isBarred }}
      isRoot
      unavailable={unavailable}
      empty={!hasClient && <EmptyState {...unavailable} />}
    >
      {load.hasLoaded && hasClient && <Agenda />}
    </Preloader>
  )
}

function Agenda() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { defaultClient, scheduledPayments: list } = useAppSelector(state => state.scheduledPayments.result)
  const clients = useAppSelector(getClients)
  const groups = useAppSelector(getGroups)
  const { paginationLimit: limit, scheduledPaymentLimit } = useAppSelector(state => state.system.config)
  const marginTop = useHeaderHeight()
  const defaults = defaultFilter({ defaultClient, groups }, scheduledPaymentLimit)
  // Only what the customer has chosen: the days that they haven't follow from today.
  const [filter, setFilter] = useState<Partial<FilterValues>>()
  useToday()
  const query = { limit, ...queryOf({ ...defaults, ...filter }) }
  const { rows, listProps } = usePagedList({
    list,
    query,
    getPage(query) {
      if (!query.offset) dispatch(clearMaturities())
      return getMaturities(query)
    },
    emptyId: 'paymentSchedule.list.empty',
    isBarred: useIsBarred('scheduledPayments'),
  })

  const header = (
    <ScheduledPaymentHeader
      isFilterVisible={rows.length > 0 && !filter}
      onPress={() => navigate('ScheduledPaymentFilter')}
    />
  )

  return (
    <ScheduledPaymentWrapper header={header}>
      {backgroundColor => (
        <View style={[styles.body, { marginTop, backgroundColor }]}>
          <Filter<Partial<FilterValues>> initialValues={{}} onFilter={setFilter} onReset={() => setFilter(undefined)}>
            {({ values, setFieldValue }) => (
              <DScheduledPaymentFilterModal
                {...{ clients, groups, setFieldValue }}
                values={{ ...defaults, ...values }}
              />
            )}
          </Filter>
          <DScheduledPaymentList {...listProps} testID="agenda" />
        </View>
      )}
    </ScheduledPaymentWrapper>
  )
}

const styles = StyleSheet.create({ body: { flex: 1 } })

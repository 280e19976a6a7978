import { useState } from 'react'
import { Animated } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { getPaginationLimit } from '@/reducers/system'
import { useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import Calendar from '@/ui/dates/Calendar'
import { today } from '@/ui/dates/days'
import type { CalendarProps } from '@/ui/dates/MonthCalendar'
import ParallaxList from '@/ui/lists/ParallaxList'
import { usePagedList } from '@/ui/lists/usePagedList'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import { getMaturities } from './actions'
import ScheduledPaymentHeader from './ScheduledPaymentHeader'
import DScheduledPaymentList from './ScheduledPaymentList'
import ScheduledPaymentWrapper from './ScheduledPaymentWrapper'
import { getMarkedDates } from './selectors'

/** The default client's maturities of one day. */
export default function DScheduledPaymentFilter() {
  const { goBack } = useNavigation()
  const markedDates = useAppSelector(getMarkedDates)
  const [selectedDate, selectDate] = useState(markedDates[0] ?? today())
  const { defaultClient: client, searchResults } = useAppSelector(state => state.scheduledPayments.result)
  const limit = useAppSelector(getPaginationLimit)
  const { listProps } = usePagedList({
    list: searchResults[selectedDate],
    query: { limit, client, startDate: selectedDate, endDate: selectedDate, filtered: true },
    getPage: getMaturities,
    emptyId: 'paymentSchedule.list.empty',
  })

  const renderCalendar = (scrollY: Animated.Value) => (
    <DScheduledPaymentCalendar
      {...{ scrollY, markedDates, selectedDate }}
      onDayPress={({ dateString }) => selectDate(dateString)}
    />
  )

  return (
    <ScheduledPaymentWrapper header={<ScheduledPaymentHeader isFilter onPress={goBack} />}>
      {backgroundColor => (
        <ParallaxList
          scrollViewComponent={DScheduledPaymentList}
          snapToInterval
          scrollViewBackgroundColor={backgroundColor}
          renderForeground={renderCalendar}
          {...listProps}
          testID="agendaOfDay"
          decelerationRate="fast"
        />
      )}
    </ScheduledPaymentWrapper>
  )
}

/** Tips over as the list scrolls up. */
function DScheduledPaymentCalendar({ scrollY, ...calendar }: CalendarProps & { scrollY: Animated.Value }) {
  const isOnLight = useTheme().inkOnGradient === 'dark'
  const frame = { paddingTop: useHeaderHeight(), paddingBottom: spacings.md }
  const rotateX = scrollY.interpolate({ inputRange: [0, 200], outputRange: ['0deg', '90deg'], extrapolate: 'clamp' })

  return (
    <Animated.View style={[frame, { transform: [{ rotateX }] }]}>
      <Calendar {...calendar} calendarTheme={isOnLight ? 'white' : 'default'} disablePast disableWeekends />
    </Animated.View>
  )
}
DScheduledPaymentCalendar.displayName = 'PaymentSchedule.Calendar'

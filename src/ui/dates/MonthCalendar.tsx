import dayjs from 'dayjs'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import { dayText, getMonthDiff, getPeriod, getWeekends } from '@/utils/dateUtils'
import { capitalizeWord } from '@/utils/formatters'
import { type CalendarTheme, THEMES } from './calendarThemes'
import DayCell, { dayWidth } from './DayCell'
import { today } from './days'

/** Which days can't be chosen. All days are "YYYY-MM-DD". */
export type DayRules = {
  disablePast?: boolean
  /** Closes today too. */
  disableFuture?: boolean
  disableWeekends?: boolean
  unavailableDates?: readonly string[]
  minDate?: string
  maxDate?: string
  /** Leaves today open, whatever the other rules say. */
  allowToday?: boolean
}

export type CalendarProps = DayRules & {
  calendarTheme?: CalendarTheme
  /** Followed whenever it changes; in between, the pressed day is the selected one. */
  selectedDate?: string
  /** A day of the month shown at first. */
  current?: string
  /** Drawn with a dot. */
  markedDates?: readonly string[]
  /** Draws a band from `startDay` to `endDay`. */
  period?: boolean
  startDay?: string
  endDay?: string
  /** Where the band runs from the selected day, which is its start or its end unless `selectedDate` says otherwise. */
  direction?: 'left' | 'right'
  onDayPress?: (day: { dateString: string }) => void
  /** Gets a day of the month that an arrow or a press has brought into view. */
  onMonthChange?: (day: { dateString: string }) => void
  onPressArrowLeft?: () => void
  onPressArrowRight?: () => void
  style?: StyleProp<ViewStyle>
}

/** What a widget that keeps the chosen days itself leaves to its caller. */
export type CalendarOptions = Omit<
  CalendarProps,
  'selectedDate' | 'period' | 'startDay' | 'endDay' | 'direction' | 'onDayPress'
>

/** The whole weeks, from Sunday on, that the month of a day touches. */
function gridOf(day: string) {
  const month = dayjs(day)
  return getPeriod(dayText(month.startOf('month').day(0)), dayText(month.endOf('month').day(6)))
}

export function DCalendar({
  calendarTheme = 'default',
  current,
  markedDates = [],
  period,
  startDay,
  endDay,
  direction = 'right',
  selectedDate = period ? { right: startDay, left: endDay }[direction] : undefined,
  disablePast,
  disableFuture,
  disableWeekends,
  unavailableDates = [],
  minDate,
  maxDate,
  allowToday,
  onDayPress,
  onMonthChange,
  onPressArrowLeft,
  onPressArrowRight,
  theme,
  style,
}: Themed<CalendarProps, typeof styles>) {
  const intl = useIntl()
  const now = today()
  const [state, setState] = useState({
    given: selectedDate,
    selected: selectedDate,
    month: current ?? selectedDate ?? now,
  })
  if (state.given !== selectedDate) {
    setState({ given: selectedDate, selected: selectedDate, month: selectedDate ?? state.month })
  }
  const { selected, month } = state
  const { ink } = THEMES[calendarTheme](theme)
  const days = gridOf(month)

  const shut = new Set([...unavailableDates, ...(disableWeekends ? getWeekends(month) : [])])
  // Either may come with a time, which closes no part of its day.
  const [from, to] = [minDate, maxDate].map(date => date && dayText(dayjs(date)))
  const isTooEarly = (day: string) => Boolean((disablePast && day < now) || (from && day < from))
  const isTooLate = (day: string) => Boolean((disableFuture && day >= now) || (to && day > to))

  const [first, last] = direction === 'right' ? [selected, endDay] : [startDay, selected]
  const bandAt = (day: string) =>
    period && first && last && first <= day && day <= last && !shut.has(day)
      ? { starts: day === first, ends: day === last }
      : undefined

  function show(day: string, chosen = selected) {
    setState({ ...state, selected: chosen, month: day })
    if (!dayjs(day).isSame(month, 'month')) onMonthChange?.({ dateString: day })
  }

  function press(day: string) {
    show(day, day)
    onDayPress?.({ dateString: day })
  }

  const write = (day: string, format: Intl.DateTimeFormatOptions) => intl.formatDate(dayjs(day).toDate(), format)
  const arrow = (months: number, onPress?: () => void) => ({
    noBackground: true,
    size: 'xs' as const,
    color: ink,
    debouncePress: false,
    onPress: () => {
      show(dayText(dayjs(month).add(months, 'month')))
      onPress?.()
    },
  })

  return (
    <View testID="calendar" style={[style.calendar, style.parent]}>
      <View style={style.header}>
        <IconButton
          {...arrow(-1, onPressArrowLeft)}
          testID="previousMonth"
          name="chevron-left"
          aria-label={intl.formatMessage({ id: 'form.previousMonth' })}
          disabled={disablePast && getMonthDiff(month) <= 0}
        />
        <View aria-live="polite">
          <Text role="heading" type="callout" color={ink}>
            {capitalizeWord(write(month, { month: 'long', year: 'numeric' }))}
          </Text>
        </View>
        <IconButton
          {...arrow(1, onPressArrowRight)}
          testID="nextMonth"
          name="chevron-right"
          aria-label={intl.formatMessage({ id: 'form.nextMonth' })}
          disabled={disableFuture && getMonthDiff(month) >= 0}
        />
      </View>
      <View aria-hidden style={style.grid}>
        {days.slice(0, 7).map(day => (
          <Text key={day} type="caption" color={ink} align="center" maxGrowth={1.2} style={style.weekday}>
            {/* The short weekdays of European Portuguese are whole words. */}
            {capitalizeWord(write(day, { weekday: 'short' }).slice(0, 3))}
          </Text>
        ))}
      </View>
      <View style={style.grid}>
        {days.map(day => {
          const dot = markedDates.includes(day) && !shut.has(day)
          const name = write(day, { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' })
          return (
            <DayCell
              key={day}
              testID={`day-${day}`}
              number={dayjs(day).date()}
              label={dot ? intl.formatMessage({ id: 'form.markedDay' }, { day: name }) : name}
              calendarTheme={calendarTheme}
              selected={day === selected}
              closed={!(allowToday && day === now) && (shut.has(day) || isTooEarly(day) || isTooLate(day))}
              isToday={day === now}
              dot={dot}
              band={bandAt(day)}
              onPress={() => press(day)}
            />
          )
        })}
      </View>
    </View>
  )
}
DCalendar.displayName = 'Calendar'

const styles = (_: unknown, { calendarTheme = 'default' }: CalendarProps) =>
  StyleSheet.create({
    calendar: { paddingHorizontal: calendarTheme === 'default' ? spacings.md : 0 },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    weekday: { width: dayWidth, marginVertical: spacings.xs },
  })

export default inject(DCalendar, styles)

import { type ReactNode, use, useEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { View, type ViewInstance } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import { Reveal } from '@/ui/base/reveal'
import Text from '@/ui/base/Text'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Collapse from '@/ui/lists/Collapse'
import Calendar from './Calendar'
import type { CalendarOptions } from './MonthCalendar'

type Props = CalendarOptions & {
  startDate: string | undefined
  endDate: string | undefined
  onStartDayPress: (day: string) => void
  /** Also called with the start, when that has passed the end. */
  onEndDayPress: (day: string) => void
}

/** A start and an end, each with a calendar that folds out. For white pages, unless `calendarTheme` says otherwise. */
export function DPeriodCalendar({
  startDate,
  endDate,
  onStartDayPress,
  onEndDayPress,
  theme: _theme,
  style,
  ...options
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const [open, setOpen] = useState<'start' | 'end'>()
  const moveEnd = useSteadyCallback(onEndDayPress)

  useEffect(() => {
    if (startDate && endDate && endDate < startDate) moveEnd(startDate)
  }, [startDate, endDate, moveEnd])

  const both = { calendarTheme: 'white', ...options, period: true, startDay: startDate, endDay: endDate } as const

  return (
    <View style={[style.frame, style.parent]}>
      <CollapseItem
        testID="startDate"
        text={intl.formatMessage({ id: 'form.schedule.begin' })}
        day={startDate}
        collapsed={open !== 'start'}
        setCollapsed={collapsed => setOpen(collapsed ? undefined : 'start')}
        content={<Calendar {...both} direction="right" onDayPress={({ dateString }) => onStartDayPress(dateString)} />}
      />
      <CollapseItem
        testID="endDate"
        text={intl.formatMessage({ id: 'form.schedule.end' })}
        day={endDate}
        collapsed={open !== 'end'}
        setCollapsed={collapsed => setOpen(collapsed ? undefined : 'end')}
        content={
          <Calendar
            {...both}
            direction="left"
            minDate={startDate}
            onDayPress={({ dateString }) => onEndDayPress(dateString)}
          />
        }
      />
    </View>
  )
}
DPeriodCalendar.displayName = 'PeriodCalendar'

const styles = (theme: Theme) =>
  StyleSheet.create({ frame: { borderTopWidth: 1, borderColor: theme.color('dark', 'lightest') } })

type ItemProps = {
  text: string
  day: string | undefined
  content: ReactNode
  collapsed: boolean
  setCollapsed: (collapsed: boolean) => void
  testID: string
}

export function DPeriodCalendarCollapseItem({
  text,
  day,
  content,
  collapsed,
  setCollapsed,
  testID,
  style,
}: Themed<ItemProps, typeof itemStyles>) {
  const item = useRef<ViewInstance>(null)
  const reveal = use(Reveal)

  return (
    <View ref={item} collapsable={false}>
      <Collapse
        testID={testID}
        collapsed={collapsed}
        callback={setCollapsed}
        openIcon={<Icon name="chevron-down" size="xxs" color="primary" />}
        closeIcon={<Icon name="chevron-up" size="xxs" color="primary" />}
        style={style.item}
        header={
          <View style={style.header}>
            <Text type="captionsmall" color="dark-light">
              {text.toUpperCase()}
            </Text>
            <Text type="callout">{day ?? '-'}</Text>
          </View>
        }
        content={<View onLayout={() => item.current && reveal(item.current)}>{content}</View>}
      />
    </View>
  )
}
DPeriodCalendarCollapseItem.displayName = 'PeriodCalendar.CollapseItem'

const itemStyles = (theme: Theme) =>
  StyleSheet.create({
    item: { borderBottomWidth: 1, borderColor: theme.color('dark', 'lightest') },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacings.sm,
    },
  })

const CollapseItem = inject(DPeriodCalendarCollapseItem, itemStyles)

export default inject(DPeriodCalendar, styles)

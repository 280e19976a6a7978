import dayjs from 'dayjs'
import { type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import Text from '@/ui/base/Text'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import { dayText } from '@/utils/dateUtils'
import { capitalizeWords, formatDay } from '@/utils/formatters'
import Calendar from './Calendar'
import { DatePanel } from './DatePanel'
import { today } from './days'
import PeriodCalendar from './PeriodCalendar'
import { type Period, type Schedule, UNIQUE } from './schedule'

export type SchedulePeriodProps = {
  /** Without any, nothing is drawn. */
  periods: readonly Period[]
  /** Where the choice starts; otherwise at the first period, from today for a month. */
  schedule?: Partial<Schedule>
  unavailableDates?: readonly string[]
  /** For an order that can't be dated: "once" has no calendar and means today. */
  uniqueIsToday?: boolean
  renderButton: (getSchedule: () => Schedule) => ReactNode
  /** Stands above the choice and scrolls with it. */
  children?: ReactNode
}

const aMonthAfter = (day: string) => dayText(dayjs(day).add(1, 'month'))

/** What has ended starts anew, from today: no order is for days that have passed. */
function startingDays({ startDate = today(), endDate = aMonthAfter(startDate) }: Partial<Schedule> = {}) {
  return endDate < today() ? { startDate: today(), endDate: aMonthAfter(today()) } : { startDate, endDate }
}

export default function SchedulePeriod({
  periods: offered,
  schedule,
  unavailableDates,
  uniqueIsToday,
  renderButton,
  children,
}: SchedulePeriodProps) {
  const intl = useIntl()
  const [periodId, setPeriodId] = useState(schedule?.periodId)
  const [openedOn] = useState(today)
  const [starting] = useState(() => startingDays(schedule))
  const [startDate, setStartDate] = useState(starting.startDate)
  const [endDate, setEndDate] = useState(starting.endDate)
  // The bank may leave a period without a name, and its pill needs one.
  const periods = offered.map(({ id, description }) => ({ id, description: description || id }))
  const period = periods.find(({ id }) => id === periodId) ?? periods[0]
  if (!period) return null

  const periodicity = intl.formatMessage({ id: 'form.schedule.periodicity' })
  const isUnique = period.id === UNIQUE
  // A period may start in the past; a single execution can't.
  const uniqueDay = () => (uniqueIsToday || startDate < today() ? today() : startDate)
  // From today on, also when midnight has passed since.
  const firstDay = () => (startDate === openedOn ? today() : startDate)
  const getSchedule = () => ({
    periodId: period.id,
    periodicity: period.description,
    ...(isUnique ? { startDate: uniqueDay() } : { startDate: firstDay(), endDate }),
  })

  return (
    <>
      <DatePanel>
        {children}
        <Text type="captionsmall" color="dark-light">
          {periodicity.toUpperCase()}
        </Text>
        <PillGroup
          aria-label={periodicity}
          data={periods}
          selectedIndex={periods.indexOf(period)}
          onChange={({ id }) => setPeriodId(id)}
          renderItem={({ description }, active, onPress) => (
            <Pill testID={description} label={capitalizeWords(description)} active={active} onPress={onPress} />
          )}
        />
        {isUnique && !uniqueIsToday && (
          <Calendar
            calendarTheme="white"
            disableWeekends
            disablePast
            allowToday
            unavailableDates={unavailableDates}
            selectedDate={uniqueDay()}
            onDayPress={({ dateString }) => setStartDate(dateString)}
          />
        )}
        {!isUnique && (
          <>
            <PeriodCalendar
              disableWeekends
              unavailableDates={unavailableDates}
              startDate={startDate}
              endDate={endDate}
              onStartDayPress={setStartDate}
              onEndDayPress={setEndDate}
            />
            <Text type="caption" color="dark-light" align="center" numberOfLines={0} style={{ marginTop: 'auto' }}>
              {intl.formatMessage(
                { id: 'form.schedule.periodMessage' },
                { period: period.description, start: formatDay(firstDay(), intl), end: formatDay(endDate, intl) },
              )}
            </Text>
          </>
        )}
      </DatePanel>
      {renderButton(getSchedule)}
    </>
  )
}

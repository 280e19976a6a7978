import dayjs from 'dayjs'
import { useState } from 'react'
import { useTheme } from '@/theme/Provider'
import Calendar from '@/ui/dates/Calendar'
import DatePicker from '@/ui/dates/DatePicker'
import Filter from '@/ui/dates/Filter'
import FormattedDate from '@/ui/dates/FormattedDate'
import FormCalendar from '@/ui/dates/FormCalendar'
import FormSchedule from '@/ui/dates/FormSchedule'
import PeriodCalendar from '@/ui/dates/PeriodCalendar'
import { defaultSchedule } from '@/ui/dates/schedule'
import { dayText } from '@/utils/dateUtils'
import { doNothing } from '../doNothing'
import Specimen from '../Specimen'

const inDays = (days: number) => dayText(dayjs().add(days, 'day'))
const periods = ['Weekly', 'Monthly', 'Yearly'].map(description => ({ id: description, description }))

export default function Dates() {
  const calendarTheme = useTheme().inkOnGradient === 'dark' ? 'white' : 'default'
  const [schedule, setSchedule] = useState(defaultSchedule)
  const [dayOfMonth, setDayOfMonth] = useState(8)
  return (
    <>
      <Specimen label="Date field and schedule">
        <FormCalendar title="Date" selectedDate={inDays(5)} onDateSelection={doNothing} />
        <FormSchedule headerTitle="Schedule" periods={periods} schedule={schedule} onScheduleChange={setSchedule} />
      </Specimen>
      <Specimen label="Filter" flush>
        <Filter initialValues={{ start: inDays(-17), end: inDays(0) }} onFilter={doNothing} onReset={doNothing}>
          {({ values, setFieldValue }) => (
            <PeriodCalendar
              disableWeekends
              startDate={values.start}
              endDate={values.end}
              onStartDayPress={day => setFieldValue('start', day)}
              onEndDayPress={day => setFieldValue('end', day)}
            />
          )}
        </Filter>
      </Specimen>
      <Specimen label="Workdays from today, with marks" gradient flush>
        <Calendar
          calendarTheme={calendarTheme}
          disablePast
          disableWeekends
          selectedDate={inDays(2)}
          markedDates={[inDays(3), inDays(4)]}
        />
      </Specimen>
      <Specimen label="Day of the month">
        <Calendar.DayPicker
          label="Day of the month"
          selected={dayOfMonth}
          disabledDays={[1, 2, 3]}
          onPress={setDayOfMonth}
        />
      </Specimen>
      <Specimen label="Range" gradient>
        <DatePicker />
      </Specimen>
      <Specimen label="Relative dates" row>
        {[0, -1, -3, -30].map(days => (
          <FormattedDate key={days} relative date={dayjs().add(days, 'day').toDate()} />
        ))}
      </Specimen>
    </>
  )
}

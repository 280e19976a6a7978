import { lazy } from '@/utils/lazy'
import DayPicker from './CalendarDayPicker'
import { THEMES } from './calendarThemes'

export default Object.assign(
  lazy(() => import('./MonthCalendar')),
  { displayName: 'Calendar', THEMES, DayPicker },
)

// The fields of a step, under their public names. The application takes each from its own file.
import Calendar from './dates/FormCalendar'
import Schedule from './dates/FormSchedule'
import PeriodCalendar from './dates/PeriodCalendar'
import SchedulePeriod from './dates/SchedulePeriod'
import AccountBanner from './form/AccountBanner'
import InputAccountSelection from './form/InputAccountSelection'
import InputAmountField from './form/InputAmountField'
import InputField from './form/InputField'
import Optional from './form/Optional'

export const FormFields = {
  Optional,
  AccountBanner,
  InputField,
  InputAmountField,
  Calendar,
  InputAccountSelection,
  Schedule,
  SchedulePeriod,
  PeriodCalendar,
}

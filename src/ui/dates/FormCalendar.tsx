import dayjs from 'dayjs'
import { useState } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Button from '@/ui/buttons/Button'
import { dayCount, dayText } from '@/utils/dateUtils'
import { capitalizeWord, formatDay } from '@/utils/formatters'
import CalendarModal from './CalendarModal'

type Props = {
  title: string
  /** What stands above the line, where that isn't the calendar's title. */
  label?: string
  onDateSelection: (day: string) => void
  /** The day shown at first, and whenever it changes. */
  selectedDate?: string
  confirmLabel?: string
  style?: StyleProp<ViewStyle>
}

// From the catalogue, because Hermes has no Intl.RelativeTimeFormat.
function relativeDay(day: string, intl: IntlShape) {
  const days = dayCount(dayjs(day)) - dayCount(dayjs())
  if (days < 0) return ''
  if (days > 1) return intl.formatMessage({ id: 'form.inDays' }, { days })
  return intl.formatMessage({ id: days === 0 ? 'app.today' : 'app.tomorrow' })
}

/** A line that names a day and opens a calendar. */
export function DFormCalendar({ title, label = title, onDateSelection, selectedDate, confirmLabel, style }: Props) {
  const intl = useIntl()
  const [date, setDate] = useState(() => dayText(dayjs(selectedDate)))
  const [given, setGiven] = useState(selectedDate)
  if (given !== selectedDate) {
    setGiven(selectedDate)
    setDate(dayText(dayjs(selectedDate)))
  }
  const [isOpen, setOpen] = useState(false)

  function select(day: string) {
    setDate(day)
    onDateSelection(day)
  }

  return (
    <View style={style}>
      <Button.SelectLink testID="openCalendarModal" label={label} onPress={() => setOpen(true)}>
        {[capitalizeWord(relativeDay(date, intl)), formatDay(date, intl)].filter(Boolean).join(', ')}
      </Button.SelectLink>
      <CalendarModal
        title={title}
        date={date}
        confirmLabel={confirmLabel}
        allowToday
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onDateSelection={select}
      />
    </View>
  )
}
DFormCalendar.displayName = 'Form.Calendar'

export default DFormCalendar

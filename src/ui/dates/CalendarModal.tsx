import { useState } from 'react'
import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Text from '@/ui/base/Text'
import Modal from '@/ui/layers/Modal'
import Calendar from './Calendar'
import { DatePanel, DatePanelButton } from './DatePanel'
import type { CalendarOptions } from './MonthCalendar'

/** Weekends and past days are closed unless the rules say otherwise. */
type ChoiceProps = CalendarOptions & {
  date: string
  onDateSelection: (day: string) => void
  onModalClose: () => void
  footnote?: string
  confirmLabel?: string
}

type Props = ChoiceProps & { title: string; isModalVisible: boolean }

export function DCalendarModal({ title, isModalVisible, theme: _theme, ...choice }: Themed<Props>) {
  return (
    <Modal isMereChoice modalVisible={isModalVisible} onModalClose={choice.onModalClose} aria-label={title}>
      <Modal.Header label={title} closeTestID="closeCalendarModal" onModalClose={choice.onModalClose} />
      <Choice {...choice} />
    </Modal>
  )
}
DCalendarModal.displayName = 'CalendarModal'

function Choice({ date, onDateSelection, onModalClose, footnote, confirmLabel, ...options }: ChoiceProps) {
  const intl = useIntl()
  const [day, setDay] = useState(date)

  function confirm() {
    onDateSelection(day)
    onModalClose()
  }

  return (
    <>
      <DatePanel>
        <Calendar
          calendarTheme="white"
          disableWeekends
          disablePast
          {...options}
          selectedDate={day}
          onDayPress={({ dateString }) => setDay(dateString)}
        />
        {footnote ? (
          <Text type="caption" color="dark-light" align="center" numberOfLines={0} style={{ marginTop: 'auto' }}>
            {footnote}
          </Text>
        ) : null}
      </DatePanel>
      <DatePanelButton testID="schedule" onPress={confirm}>
        {confirmLabel || intl.formatMessage({ id: 'app.calendar.schedule' })}
      </DatePanelButton>
    </>
  )
}

export default inject(DCalendarModal)

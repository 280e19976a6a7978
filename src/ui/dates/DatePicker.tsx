import dayjs from 'dayjs'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Modal from '@/ui/layers/Modal'
import { dayText } from '@/utils/dateUtils'
import Calendar from './Calendar'
import DateFilters, { type Half, POSITIONS } from './DateFilters'
import { DatePanel, DatePanelButton } from './DatePanel'

type Filters = { startDate: Date; endDate: Date; selected?: Half }

type Props = {
  /** The range at first: from now for a month, unless given. */
  startDate?: Date
  endDate?: Date
  pickDate?: (change: { filters: Filters }) => void
}

export function DDatePicker({
  startDate = new Date(),
  endDate = dayjs().add(1, 'month').toDate(),
  pickDate,
}: Themed<Props>) {
  const intl = useIntl()
  const [filters, setFilters] = useState<Filters>({ startDate, endDate })
  const isStart = filters.selected === POSITIONS.LEFT
  const edited = isStart ? 'startDate' : 'endDate'
  const [from, to] = [intl.formatMessage({ id: 'movements.from' }), intl.formatMessage({ id: 'movements.to' })]
  const title = isStart ? from : to
  const select = (selected?: Half) => setFilters({ ...filters, selected })

  function report(change: Partial<Filters>) {
    const changed = { ...filters, ...change }
    setFilters(changed)
    pickDate?.({ filters: changed })
  }

  return (
    <>
      <DateFilters
        startDate={intl.formatDate(filters.startDate)}
        endDate={intl.formatDate(filters.endDate)}
        leftLabel={from}
        rightLabel={to}
        selected={filters.selected}
        onPress={select}
      />
      <Modal modalVisible={filters.selected !== undefined} onModalClose={() => select()} aria-label={title}>
        <Modal.Header label={title} onModalClose={() => select()} />
        <DatePanel>
          <Calendar
            calendarTheme="white"
            selectedDate={dayText(dayjs(filters[edited]))}
            onDayPress={({ dateString }) => report({ [edited]: dayjs(dateString).toDate() })}
          />
        </DatePanel>
        <DatePanelButton
          key={edited}
          testID="setDate"
          onPress={() => report({ selected: isStart ? POSITIONS.RIGHT : undefined })}
        >
          {intl.formatMessage({ id: 'movements.done' })}
        </DatePanelButton>
      </Modal>
    </>
  )
}
DDatePicker.displayName = 'DatePicker'

export default inject(DDatePicker)

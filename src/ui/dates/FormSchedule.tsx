import { useState } from 'react'
import { useIntl } from 'react-intl'
import Button from '@/ui/buttons/Button'
import { capitalizeWord, formatDay } from '@/utils/formatters'
import ScheduleModal from './ScheduleModal'
import type { SchedulePeriodProps } from './SchedulePeriod'
import { asOfToday, type Period, type Schedule, UNIQUE } from './schedule'

type Props = Pick<SchedulePeriodProps, 'uniqueIsToday'> & {
  headerTitle: string
  /** The form's own value: what is seen is what is sent. */
  schedule: Schedule
  onScheduleChange: (schedule: Schedule) => void
  /** Offered after "once". */
  periods?: readonly Period[]
}

/** A line that says when an order runs, and opens the picker. */
export function DFormSchedule({ schedule: held, onScheduleChange, periods = [], ...picker }: Props) {
  const intl = useIntl()
  const schedule = asOfToday(held)
  const [isOpen, setOpen] = useState(false)
  const once = { id: UNIQUE, description: intl.formatMessage({ id: 'form.schedule.unique' }) }
  const prefix = schedule.periodId === UNIQUE ? '' : `${capitalizeWord(schedule.periodicity)}, `
  const dates = [schedule.startDate, schedule.endDate].flatMap(day => formatDay(day, intl) ?? [])

  return (
    <>
      <Button.SelectLink testID="openModal" label={picker.headerTitle} onPress={() => setOpen(true)}>
        {prefix + dates.join(' - ')}
      </Button.SelectLink>
      <ScheduleModal
        {...picker}
        schedule={schedule}
        periods={[once, ...periods.filter(({ id }) => id !== UNIQUE)]}
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onScheduleClick={onScheduleChange}
      />
    </>
  )
}
DFormSchedule.displayName = 'Form.Schedule'

export default DFormSchedule

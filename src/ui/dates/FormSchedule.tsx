import { useState } from 'react'
import { useIntl } from 'react-intl'
import Button from '@/ui/buttons/Button'
import { capitalizeWord, formatDay } from '@/utils/formatters'
import ScheduleModal from './ScheduleModal'
import type { SchedulePeriodProps } from './SchedulePeriod'
import { asOfToday, defaultSchedule, type Period, type Schedule, UNIQUE } from './schedule'

type Props = Pick<SchedulePeriodProps, 'uniqueIsToday'> & {
  headerTitle: string
  /** The form's own value: what is seen is what is sent. Without it, the line keeps what was chosen last. */
  schedule?: Schedule
  onScheduleChange: (schedule: Schedule) => void
  /** Offered after "once". */
  periods?: readonly Period[]
}

/** A line that says when an order runs, and opens the picker. */
export function DFormSchedule({ schedule: given, onScheduleChange, periods = [], ...picker }: Props) {
  const intl = useIntl()
  const [own, setOwn] = useState(defaultSchedule)
  const schedule = asOfToday(given ?? own)
  const [isOpen, setOpen] = useState(false)
  const once = { id: UNIQUE, description: intl.formatMessage({ id: 'form.schedule.unique' }) }
  const prefix = schedule.periodId === UNIQUE ? '' : `${capitalizeWord(schedule.periodicity)}, `
  const dates = [schedule.startDate, schedule.endDate].flatMap(day => formatDay(day, intl) ?? [])

  function change(chosen: Schedule) {
    setOwn(chosen)
    onScheduleChange(chosen)
  }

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
        onScheduleClick={change}
      />
    </>
  )
}
DFormSchedule.displayName = 'Form.Schedule'

export default DFormSchedule

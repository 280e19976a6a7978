import type { ComponentProps } from 'react'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import { withField } from '@/ui/form/withField'
import { today } from './days'
import FormSchedule from './FormSchedule'
import type { Schedule } from './schedule'

type Props = Omit<ComponentProps<typeof FormSchedule>, 'schedule' | 'onScheduleChange'> & {
  value: Schedule
  error?: string
  onValueChange: (schedule: Schedule) => void
}

const asHeld = (chosen: Schedule) => (chosen.startDate === today() ? { ...chosen, startDate: '' } : chosen)

/** Its entry usually starts as `defaultSchedule()`. Show and send it by `asOfToday`. */
export default withField<Props, Schedule>(({ value, error, onValueChange, ...props }) => (
  <>
    <FormSchedule {...props} schedule={value} onScheduleChange={chosen => onValueChange(asHeld(chosen))} />
    <FormErrorMessage errorMessage={error} />
  </>
))

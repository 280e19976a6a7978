import type { ComponentProps } from 'react'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import { withField } from '@/ui/form/withField'
import FormSchedule from './FormSchedule'
import type { Schedule } from './schedule'

type Props = Omit<ComponentProps<typeof FormSchedule>, 'schedule' | 'onScheduleChange'> & {
  value: Schedule
  error?: string
  onValueChange: (schedule: Schedule) => void
}

/** Its entry usually starts as `defaultSchedule()`. */
export default withField<Props, Schedule>(({ value, error, onValueChange, ...props }) => (
  <>
    <FormSchedule {...props} schedule={value} onScheduleChange={onValueChange} />
    <FormErrorMessage errorMessage={error} />
  </>
))

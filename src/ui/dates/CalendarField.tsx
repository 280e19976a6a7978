import type { ComponentProps } from 'react'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import { withField } from '@/ui/form/withField'
import { todayAtEarliest } from './days'
import FormCalendar from './FormCalendar'

type Props = Omit<ComponentProps<typeof FormCalendar>, 'selectedDate' | 'onDateSelection'> & {
  value: string
  error?: string
  onValueChange: (day: string) => void
}

/** Its entry is a day, "YYYY-MM-DD", or empty for today. Send it by `todayAtEarliest`. */
export default withField<Props>(({ value, error, onValueChange, ...props }) => (
  <>
    <FormCalendar {...props} selectedDate={todayAtEarliest(value)} onDateSelection={onValueChange} />
    <FormErrorMessage errorMessage={error} />
  </>
))

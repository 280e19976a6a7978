import type { ComponentProps } from 'react'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import { withField } from '@/ui/form/withField'
import FormCalendar from './FormCalendar'

type Props = Omit<ComponentProps<typeof FormCalendar>, 'selectedDate' | 'onDateSelection'> & {
  value: string
  error?: string
  onValueChange: (day: string) => void
}

/** Its entry is a day, "YYYY-MM-DD", from the start. */
export default withField<Props>(({ value, error, onValueChange, ...props }) => (
  <>
    <FormCalendar {...props} selectedDate={value} onDateSelection={onValueChange} />
    <FormErrorMessage errorMessage={error} />
  </>
))

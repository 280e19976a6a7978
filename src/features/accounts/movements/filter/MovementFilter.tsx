import { useIntl } from 'react-intl'
import { getMovementSearchPeriod } from '@/features/access/profiles/selectors'
import { useAppSelector } from '@/reducers/hooks'
import Filter from '@/ui/dates/Filter'
import { useToday } from '@/ui/dates/useToday'
import { type FilterValues, initialFilter, withDays } from './filterValues'
import MovementFilterForm from './MovementFilterForm'

/** The bar above the movements. It reports what the list is to be narrowed by, and nothing when that is removed. */
export default function MovementFilter({ onChange }: { onChange: (filter?: FilterValues) => void }) {
  const intl = useIntl()
  const period = useAppSelector(getMovementSearchPeriod) ?? undefined
  useToday()

  return (
    <Filter
      modalTitle={intl.formatMessage({ id: 'movements.filter.title' })}
      initialValues={initialFilter}
      onFilter={onChange}
      onReset={() => onChange(undefined)}
    >
      {form => <MovementFilterForm {...form} values={withDays(form.values, period)} movementSearchPeriod={period} />}
    </Filter>
  )
}

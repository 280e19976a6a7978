import { useIntl } from 'react-intl'
import { getMovementSearchPeriod } from '@/features/access/profiles/selectors'
import { useAppSelector } from '@/reducers/hooks'
import Filter from '@/ui/dates/Filter'
import type { MovementConditions } from '../types'
import { conditionsOf, initialFilter } from './filterValues'
import MovementFilterForm from './MovementFilterForm'

/** The bar above the movements. It reports what the list is to be narrowed by, and nothing when that is removed. */
export default function MovementFilter({ onChange }: { onChange: (conditions?: MovementConditions) => void }) {
  const intl = useIntl()
  const period = useAppSelector(getMovementSearchPeriod) ?? undefined

  return (
    <Filter
      modalTitle={intl.formatMessage({ id: 'movements.filter.title' })}
      initialValues={initialFilter(period)}
      onFilter={values => onChange(conditionsOf(values))}
      onReset={() => onChange(undefined)}
    >
      {form => <MovementFilterForm {...form} movementSearchPeriod={period} />}
    </Filter>
  )
}

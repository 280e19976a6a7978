import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MaturityFilters } from '@/api/records/scheduledPayments'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import PillChoice from '@/ui/buttons/PillChoice'
import type { FilterFormProps } from '@/ui/dates/Filter'
import PeriodCalendar from '@/ui/dates/PeriodCalendar'
import FormGroup from '@/ui/form/FormGroup'
import LabelledPicker from '@/ui/form/LabelledPicker'
import { scheduledPaymentsFilterTypes } from '@/utils/businessConstants'
import type { FilterValues } from './filterValues'

type Props = FilterFormProps<FilterValues> & Pick<MaturityFilters, 'clients' | 'groups'>

export default function DScheduledPaymentFilterModal({ clients, groups, values, setFieldValue }: Props) {
  const intl = useIntl()
  const byClient = {
    type: scheduledPaymentsFilterTypes.CLIENT,
    field: 'client',
    label: intl.formatMessage({ id: 'paymentSchedule.filter.client' }),
    data: clients.map(({ id, name }) => ({ value: id, label: name || id })),
  } as const
  const byGroup = {
    type: scheduledPaymentsFilterTypes.ACCOUNT_GROUP,
    field: 'group',
    label: intl.formatMessage({ id: 'paymentSchedule.filter.accountGroup' }),
    data: groups.map(name => ({ value: name, label: name })),
  } as const
  const ways = groups.length > 0 ? [byClient, byGroup] : [byClient]
  const way = values.filterType === byClient.type ? byClient : byGroup

  function pickEnd(day: string) {
    // It holds the start, which would otherwise pass it by at midnight.
    setFieldValue('startDate', values.startDate)
    setFieldValue('endDate', day)
  }

  return (
    <View style={styles.form}>
      <FormGroup label={intl.formatMessage({ id: 'paymentSchedule.filter.type' })} last>
        <PillChoice
          options={ways}
          selectedIndex={way === byClient ? 0 : 1}
          onChange={({ type }) => setFieldValue('filterType', type)}
        />
      </FormGroup>
      <LabelledPicker
        testID={`${way.field}s`}
        label={way.label}
        data={way.data}
        value={values[way.field] ?? ''}
        onValueChange={choice => setFieldValue(way.field, choice)}
      />
      <PeriodCalendar
        disablePast
        disableWeekends
        startDate={values.startDate}
        endDate={values.endDate}
        onStartDayPress={day => setFieldValue('startDate', day)}
        onEndDayPress={pickEnd}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { rowGap: spacings.sm, paddingHorizontal: spacings.xs } })

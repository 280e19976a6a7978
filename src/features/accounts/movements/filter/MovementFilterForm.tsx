import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import type { FilterFormProps } from '@/ui/dates/Filter'
import PeriodCalendar from '@/ui/dates/PeriodCalendar'
import FormGroup from '@/ui/form/FormGroup'
import InputField from '@/ui/form/InputField'
import Switch from '@/ui/form/Switch'
import { movementTypes } from '@/utils/businessConstants'
import { addDays, endForStart, type FilterValues } from './filterValues'

type Props = FilterFormProps<FilterValues> & {
  /** The most days that a search may span. */
  movementSearchPeriod?: number
}

const directions = Object.values(movementTypes)
const advancedFields = ['minAmount', 'maxAmount', 'description'] as const

export default function MovementFilterForm({ values, setFieldValue, movementSearchPeriod: days }: Props) {
  const intl = useIntl()
  const [isAdvanced, setAdvanced] = useState(() => advancedFields.some(name => values[name] !== ''))

  function pickStart(day: string) {
    setFieldValue('startDate', day)
    const end = endForStart(day, values.endDate, days)
    // One that stays has not been picked, and may still follow from today.
    if (end !== values.endDate) setFieldValue('endDate', end)
  }

  function pickEnd(day: string) {
    // It holds the start, too: a period that ends in the past doesn't move on with today.
    setFieldValue('startDate', values.startDate)
    setFieldValue('endDate', day)
  }

  function switchAdvanced(isOn: boolean) {
    setAdvanced(isOn)
    if (!isOn) for (const name of advancedFields) setFieldValue(name, '')
  }

  return (
    <View style={styles.form}>
      <FormGroup label={intl.formatMessage({ id: 'movements.filter.type' })}>
        <PillGroup
          data={directions}
          selectedIndex={directions.indexOf(values.transactionType)}
          onChange={direction => setFieldValue('transactionType', direction)}
          renderItem={(direction, active, onPress) => {
            const label = intl.formatMessage({ id: `movements.type.${direction}` })
            return <Pill testID={label} label={label} active={active} onPress={onPress} />
          }}
        />
      </FormGroup>
      {days !== undefined && (
        <Text type="caption" color="dark-light-solid" align="center" numberOfLines={0} style={styles.gap}>
          {intl.formatMessage({ id: 'movements.filter.message' }, { days })}
        </Text>
      )}
      <PeriodCalendar
        disableWeekends
        startDate={values.startDate}
        endDate={values.endDate}
        maxDate={days !== undefined && values.startDate ? addDays(values.startDate, days) : undefined}
        onStartDayPress={pickStart}
        onEndDayPress={pickEnd}
        style={styles.gap}
      />
      <Switch
        testID="advancedSearch"
        leftLabel={intl.formatMessage({ id: 'movements.filter.advancedSearch' })}
        active={isAdvanced}
        onChange={switchAdvanced}
      />
      {isAdvanced &&
        advancedFields.map(name => (
          <InputField
            key={name}
            name={name}
            label={intl.formatMessage({ id: `movements.filter.${name}` })}
            keyboardType={name === 'description' ? 'default' : 'decimal-pad'}
          />
        ))}
    </View>
  )
}

const styles = StyleSheet.create({ form: { paddingHorizontal: spacings.xs }, gap: { marginBottom: spacings.sm } })
